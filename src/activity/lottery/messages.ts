import { lottery } from '#activity/lottery/lottery';
import { NET_EVT } from '#data/events/eventdef';
import { handle } from '#net/link/csdefmanager';
import type { LotteryPlace } from '#net/link/protocol';
import { showDraws } from '#shop/draws/drawer';
import { rewards, tells } from '#ui/popups/passon';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    ACTIVITY_LOTTERY_RANK: [{ myInfo: LotteryPlace; rankList: LotteryPlace[] }];
  }
}

const draws = tells(NET_EVT.ACTIVITY_LOTTERY_DRAW);

handle({
  ActivityDraw: {
    /** Shows the results on any screen, because the player has paid for them. */
    onDrawDropData(message) {
      draws(message);
      if (lottery.drawn) showDraws(message.data.dropData, lottery.drawn);
    },
    onTakeScoreReward: rewards(NET_EVT.ACTIVITY_LOTTERY_REWARD),
    onGetRank: tells(NET_EVT.ACTIVITY_LOTTERY_RANK),
  },
});
