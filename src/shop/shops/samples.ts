import { grid } from '#engine/build';
import { instantiate } from '#engine/prefab';
import { type Offer, SHOP_KIND } from '#shop/goods/shopmanager';
import { dealOf } from '#shop/shops/deals';
import { shopCell, shopcell } from '#shop/shops/shopcell';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { layOut, type Samples } from '#ui/sampling';

const offered = { goodsID: 1, shopType: 101, alreadyTimes: 0 };
const drawn = { objNum: 1, curType: 43001, curValue: 8000, pos: 1 };
const exchanged = { objID: 40102, objNum: 40, needLevel: 0, condType: 0, condValue: 0, showTips: 0, sort: 1, code: '' };

/** Goods of each kind of shop. */
const goods: [SHOP_KIND, object][] = [
  [
    SHOP_KIND.STEPPED,
    {
      ...{ itemId: 41002, itemNum: 1, title: '宝箱钥匙', desc: '', maxTime: 10, once: 0, needLevel: 0, sort: 1 },
      ...{ discount: 85, prices: [{ timeMin: 1, timeMax: 0, diamond: 102 }] },
    },
  ],
  [SHOP_KIND.DRAWN, { ...drawn, objID: 40103, buy: 1 }],
  [SHOP_KIND.DRAWN, { ...drawn, objID: 170001, buy: 0 }],
  [SHOP_KIND.CURRENCY, { ...exchanged, currencyType: [40110, 43002], currencyValue: [40, 20], limit: 5, reset: 2 }],
  [SHOP_KIND.CURRENCY, { ...exchanged, currencyType: [43005], currencyValue: [40], limit: 1, reset: 1, needLevel: 99 }],
  [SHOP_KIND.PACKS, { title: '贵族礼包', itemId: 42102, itemNum: 1, needVip: 9, diamond: 300, diamondOrig: 980 }],
];

const order = (objID: number, objNum: number, needNum: number, coin: number, price: number) => ({
  ...{ ID: 1, objID, objNum, needNum },
  ...{ currencyType: [coin], currencyValue: [price] },
});

export default {
  'prefab/equip/equiponebuytip': () =>
    tipsmanager.instance.showEquipOneBuyTip(301, [
      ...[40101, 43201, 40102, 41003, 40531, 47005].map((id, i) => order(id, 10, 1 + i, 40110, 50)),
      order(47009, 3, 2, 44501, 400),
    ]),
  shopcell: () =>
    layOut(
      grid(
        '',
        { size: [672, 0], count: 2, spacingX: 8, spacingY: 8 },
        ...goods.map(([kind, offer]) => {
          const cell = instantiate(shopCell);
          cell.getComponent(shopcell)!.setData(dealOf(kind, { ...offer, ...offered } as Offer));
          return cell;
        }),
      ),
    ),
} satisfies Samples;
