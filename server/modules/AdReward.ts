import type { AdsRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, listed, rowOf } from '#server/base/rules';
import type { ServerModule } from '#server/modules/module';
import { isSparedAdverts } from '#server/player/vip';
import type { Drop } from '#ui/goods/goods';

/** Rewards of adverts that replace the goods of their row, by ad point; the modules fill this register. */
export const prizes = new Map<number, (role: Role) => Drop[]>();

const fresh = (): AdsRecord => ({ ads: [], progress: { rewarded: [] } });
const record = new Progress<AdsRecord>(fresh, (role, changed) => role.push('AdReward', 'onUpdate', changed));

const timesOf = (role: Role, point: number) => record.of(role).ads.find(({ id }) => id === point)?.num ?? 0;

function credit(role: Role, point: number): { dropData: Drop[] } {
  const { rewardNum, itemId, itemNum } = rowOf('adreward', { ID: point }, 'common_game_praram');
  const num = timesOf(role, point) + 1;
  demand(num <= rewardNum, 'mall_buy_object_max');
  const dropData = prizes.get(point)?.(role) ?? role.give(listed(itemId, itemNum));
  const others = record.of(role).ads.filter(({ id }) => id !== point);
  record.change(role, { ads: [...others, { id: point, num }] });
  return { dropData };
}

export default {
  load: { onLoad: record.of },

  newDay: (role) => record.change(role, fresh()),

  requests: {
    /** The client reports watched adverts only in development; real ad networks tell the servers directly. */
    callAfter: credit,

    callSkip(role, point: number) {
      demand(isSparedAdverts(role), 'insufficient_conditions');
      return credit(role, point);
    },

    callProgressReward(role, id: number) {
      const { progress, item1, itemNum1 } = rowOf('adprogress', { ID: id }, 'common_game_praram');
      const { ads, progress: boxes } = record.of(role);
      demand(ads.reduce((sum, { num }) => sum + num, 0) >= progress, 'insufficient_conditions');
      demand(!boxes.rewarded.includes(id), 'condmapfund_can_not_take');
      record.change(role, { progress: { rewarded: [...boxes.rewarded, id] } });
      return { dropData: role.give([[item1, itemNum1]]) };
    },
  },
} satisfies ServerModule<'AdReward'>;
