import { PRIVILEGE } from '#data/commondefine';
import { EXPERIENCE, GOLD, STAMINA } from '#data/goods';
import { MINUTE } from '#data/tools/calendar';
import type { IdleRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import { Refusal } from '#server/base/refusal';
import type { Goods, Role } from '#server/base/role';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { privilegeOf, vipRights } from '#server/player/vip';

/** A quick journey brings the yield of this many minutes. */
export const QUICK_MINUTES = 120;

const clock = new Progress<IdleRecord>(
  (role) => ({ startTime: role.world.now(), boxTime: 0, boxStatus: 0, speedNum: 0, freeNum: 0 }),
  (role, record) => role.push('Onhook', 'onSyncHookDB', record),
);
const journeys = new Tries(clock, {
  used: 'speedNum',
  limit: (role) => vipRights(role).mapdataBuyTimes,
  price: () => [STAMINA, setting('travel_quickly_stamina')],
});

/** What the newest cleared stage yields in so many minutes; before the first victory the first stage counts. */
function yieldOf(role: Role, minutes: number): Goods[] {
  const stages = rows('map');
  const stage = stages.find((row) => row.ID === progress(role).last) ?? stages[0];
  if (!stage) return [];
  const finds = rows('onhookreward').find((row) => row.ID === stage.chapter);
  const raised = (count: number, kind: number) => Math.floor(count * minutes * (1 + privilegeOf(role, kind) / 10_000));
  return [
    [EXPERIENCE, raised(stage.expRewardPerMin, PRIVILEGE.IDLE_EXP)],
    [GOLD, raised(stage.goldRewardPerMin, PRIVILEGE.IDLE_GOLD)],
    ...(finds?.itemId.map((id, i): Goods => [id, Math.floor((finds.itemNum[i] * minutes) / 60)]) ?? []),
  ];
}

function idleMinutes(role: Role): number {
  const most = vipRights(role).mapdataOutTime * 60;
  return Math.min(Math.floor((role.world.now() - clock.of(role).startTime) / MINUTE), most);
}

export default {
  load: { onSyncHookDB: clock.of },

  newDay: (role) => journeys.renew(role),

  adverts: { 1: (role) => role.give(yieldOf(role, QUICK_MINUTES)) },

  requests: {
    hookAwardPreview(role) {
      const goods = yieldOf(role, idleMinutes(role)).filter(([, count]) => count > 0);
      return { dropData: goods.map(([objectID, objectCount]) => ({ objectID, objectCount })) };
    },

    hookAward(role) {
      const minutes = idleMinutes(role);
      if (minutes < 1) throw new Refusal('onhook_less_time');
      const startTime = role.world.now();
      clock.change(role, { startTime });
      return { dropData: role.give(yieldOf(role, minutes)), startTime };
    },

    speedAward(role) {
      journeys.takeOrBuy(role);
      return { speedNum: clock.of(role).speedNum, freeNum: 0, dropData: role.give(yieldOf(role, QUICK_MINUTES)) };
    },
  },
} satisfies ServerModule<'Onhook'>;
