import { DIAMOND, HONOUR } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const prize = (diamonds: number, coins: number) => [
  { id: DIAMOND, count: diamonds },
  { id: HONOUR, count: coins },
];

export default {
  'prefab/arena/arenarewardtip': () =>
    tipsmanager.instance.showArenaRewardTip(
      '当前排名奖励(301~1000)',
      '下一阶段奖励(101~300)',
      prize(8, 300),
      prize(10, 400),
    ),
} satisfies Samples;
