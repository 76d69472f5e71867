import {
  CHEST_KEY,
  CULTIVATION,
  DIAMOND,
  FORGE_STONE,
  GEAR_KEY,
  GOLD,
  GRADE_STONE,
  HONOUR,
  KNIGHT_COIN,
  REMAINS,
  STAR_STONE,
  TRAINING_PILL,
} from '#data/goods';
import { grid } from '#engine/build';
import { instantiate } from '#engine/prefab';
import { type Offer, SHOP_KIND } from '#shop/goods/shopmanager';
import { dealOf } from '#shop/shops/deals';
import { shopCell, shopcell } from '#shop/shops/shopcell';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { layOut, type Samples } from '#ui/sampling';

const offered = { goodsID: 1, shopType: 101, alreadyTimes: 0 };
const drawn = { objNum: 1, curType: GOLD, curValue: 8000, pos: 1 };
const exchanged = {
  objID: FORGE_STONE,
  objNum: 40,
  needLevel: 0,
  condType: 0,
  condValue: 0,
  showTips: 0,
  sort: 1,
  code: '',
};

/** Goods of each kind of shop. */
const goods: [SHOP_KIND, object][] = [
  [
    SHOP_KIND.STEPPED,
    {
      ...{ itemId: CHEST_KEY, itemNum: 1, title: '宝箱钥匙', desc: '', maxTime: 10, once: 0, needLevel: 0, sort: 1 },
      ...{ discount: 85, prices: [{ timeMin: 1, timeMax: 0, diamond: 102 }] },
    },
  ],
  [SHOP_KIND.DRAWN, { ...drawn, objID: STAR_STONE, buy: 1 }],
  [SHOP_KIND.DRAWN, { ...drawn, objID: 170001, buy: 0 }],
  [SHOP_KIND.CURRENCY, { ...exchanged, currencyType: [REMAINS, DIAMOND], currencyValue: [40, 20], limit: 5, reset: 2 }],
  [
    SHOP_KIND.CURRENCY,
    { ...exchanged, currencyType: [KNIGHT_COIN], currencyValue: [40], limit: 1, reset: 1, needLevel: 99 },
  ],
  [SHOP_KIND.PACKS, { title: '贵族礼包', itemId: 42102, itemNum: 1, needVip: 9, diamond: 300, diamondOrig: 980 }],
];

const order = (objID: number, objNum: number, needNum: number, coin: number, price: number) => ({
  ...{ ID: 1, objID, objNum, needNum },
  ...{ currencyType: [coin], currencyValue: [price] },
});

export default {
  'prefab/equip/equiponebuytip': () =>
    tipsmanager.instance.showEquipOneBuyTip(301, [
      ...[GRADE_STONE, CULTIVATION, FORGE_STONE, GEAR_KEY, TRAINING_PILL, 47005].map((id, i) =>
        order(id, 10, 1 + i, REMAINS, 50),
      ),
      order(47009, 3, 2, HONOUR, 400),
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
