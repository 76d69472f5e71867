import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { podiumplace } from '#main/ranking/podiumplace';
import { Server } from '#net/link/csdefmanager';
import type { FirstClear } from '#net/link/protocol';
import { threesomemanager } from '#social/coop/threesomemanager';
import { playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';
import { goodsIn } from '#ui/rewards/columns';
import { emblem } from '#ui/rewards/leads';
import { progressrow } from '#ui/rewards/progressrow';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/threesome/threesomeranktip': threesomeranktip;
  }
}

const levels = threesomemanager.instance;
/** Rewards: for all players, and for those who have cleared the level themselves. */
const [COLLECTIVE, INDIVIDUAL] = [1, 2];

/** Who was the first to clear a level for three, and what its clearings bring. */
export class threesomeranktip extends basetip {
  node_podium!: Node;
  node_collective!: Node;
  node_individual!: Node;
  #mapID = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.THREE_SOME_GET_RANK, (answer) => answer.mapID === this.#mapID && this.#rank(answer));
    this.redrawSoon();
  }

  override receive({ mapid }: { mapid: number }): void {
    this.#mapID = mapid;
    // The number that is known may belong to another level.
    levels.setAllCompleteCount(0);
    this.renew();
    this.redraw();
  }

  override renew(): void {
    Server.Threesome.callGetStateOfReward(this.#mapID);
    const known = levels.getLevelRankInfo(this.#mapID);
    if (known) this.#rank(known);
    else Server.Threesome.callGetLeaderboards(this.#mapID);
  }

  #rank({ firstClear, roleInfo }: FirstClear): void {
    for (const [i, place] of this.node_podium.parts(podiumplace).entries()) {
      const role = roleInfo[firstClear[i]];
      const { baseInfo, equipType, fashion } = role ?? {};
      place.setData(baseInfo && playerOf({ ...baseInfo, equipType, fashion }));
    }
  }

  override redraw(): void {
    const level = levels.getMapCfgData(this.#mapID);
    if (!level) return;
    const { collective, individual } = levels.getLevelRewardInfo(this.#mapID) ?? {};
    const isCleared = levels.getClear().includes(this.#mapID);
    const count = levels.getAllCompleteCount();
    this.#show(this.node_collective, level.rewardName1, count, collective, COLLECTIVE);
    this.#show(this.node_individual, level.rewardName2, Number(isCleared), individual, INDIVIDUAL);
  }

  #show(row: Node, rewardID: number, count: number, taken: number | undefined, kind: number): void {
    const reward = clientdb.instance.getData('threesomereward')?.[rewardID];
    if (!reward) return;
    const { desc, needNumber } = reward;
    const need = needNumber || 1;
    row.getComponent(progressrow)!.setData({
      lead:
        kind === COLLECTIVE ? emblem('icon/earth-asia-oceania', 3, '全服奖励') : emblem('icon/laurels', 5, '个人奖励'),
      title: commontool.instance.format(desc, [need, count, need]),
      goods: goodsIn(reward, 'reward#', 'rewardNum#'),
      progress: [count, need],
      taken: taken === 1,
      claim: () => Server.Threesome.callTakeReward(this.#mapID, kind),
    });
  }
}
