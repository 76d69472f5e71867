import { GOLD, SENIOR_ORDER } from '#data/goods';
import { type Drawer, showDraws } from '#shop/draws/drawer';
import bustIcon from '#shop/draws/s_bustIcon.prefab';
import { s_busticon } from '#shop/draws/s_busticon';
import type { Drop } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { board, type Samples } from '#ui/sampling';

const drawer: Drawer = {
  price: (isTen) => [{ itemId: SENIOR_ORDER, need: isTen ? 10 : 1 }],
  drawAgain: () => false,
};
const TEN = [47001, 47005, 47012, 47003, 47006, 47011, 180004, 64003, 47002, GOLD];
const drops = TEN.map((objectID, i): Drop => ({ objectID, objectCount: [5, 10, 20, 1, 5][i % 5] }));

export default {
  'prefab/summon/s_bustIcon': board(
    bustIcon,
    s_busticon,
    2,
    [10039, 47006, 180004, 64010].map((id, i) => (card) => {
      card.setItem(recordOf(id), 1 + 29 * (i % 2));
      card.showCard();
      card.showLock(i === 0);
    }),
  ),
  'prefab/summon/s_drawten': () => showDraws(drops, drawer),
  'prefab/summon/s_petshow': () => showDraws(drops.slice(2, 3), drawer),
  'prefab/summon/s_tenpetshow': () => tipsmanager.instance.showTip('prefab/summon/s_tenpetshow', 10039),
} satisfies Samples;
