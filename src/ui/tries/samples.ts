import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { instantiate } from '#engine/prefab';
import { gameTime } from '#engine/time/scheduler';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { layOut, type Samples } from '#ui/sampling';
import type { Tries } from '#ui/tries/tries';
import { triesLeft, triesleft } from '#ui/tries/triesleft';

/** A mode that sells three sweeps a day, at rising prices, without a server. */
function sweeps(left: number, bought: number) {
  const answer = NET_EVT.TOWER_BUY_SWEEPS_COUNT;
  return {
    left: () => left,
    sale: {
      left: () => 3 - bought,
      cost: () => ({
        itemId: DIAMOND,
        need: clientdb.instance.getCostCountByTypeAndTime(1001, bought + 1),
      }),
      send: () => {
        gameTime.after(0.2, () => {
          left++;
          bought++;
          eventmanager.getInstance().emit(answer);
        });
        return true;
      },
      answer,
    },
  } satisfies Tries;
}

const points: Tries = {
  left: () => 188,
  most: () => 200,
  sale: { ...sweeps(188, 0).sale, left: () => 30, several: true },
};

export default {
  triesleft: () => {
    const cases: [string, Tries][] = [
      ['剩余扫荡次数：', sweeps(2, 0)],
      ['剩余扫荡次数：', sweeps(0, 3)],
      ['巡游次数：', points],
      ['剩余挑战次数：', { left: () => 3, most: () => 5 }],
    ];
    const shown = cases.map(([words, tries], i) => {
      const made = instantiate(() => triesLeft('tries_sample', words, { at: [0, 150 - 100 * i] }));
      made.getComponent(triesleft)!.show(tries);
      return made;
    });
    layOut(...shown);
  },
  'prefab/tips/buytip': () => tipsmanager.instance.showBuyTip(sweeps(0, 0).sale),
} satisfies Samples;
