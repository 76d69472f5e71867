import { PRIVILEGE } from '#data/commondefine';
import type { ServerModule } from '#server/module';
import { progress } from '#server/modules/MainLine';
import { Refusal } from '#server/refusal';
import { EXP, GOLD, type Goods, HP, perRole, type Role } from '#server/role';
import { rows, setting } from '#server/tables';
import { privilegeOf, vipRights } from '#server/vip';

const MINUTE = 60;
/** What a quick journey brings: the yield of so many minutes. */
export const QUICK_MINUTES = 120;

const clock = perRole((role) => ({
  startTime: role.world.now(),
  boxTime: 0,
  boxStatus: 0,
  speedNum: 0,
  freeNum: 0,
}));

/** What the newest cleared stage yields in so many minutes; before the first victory the first stage counts. */
function yieldOf(role: Role, minutes: number): Goods[] {
  const stages = rows('map');
  const stage = stages.find((row) => row.ID === progress(role).last) ?? stages[0];
  if (!stage) return [];
  const finds = rows('onhookreward').find((row) => row.ID === stage.chapter);
  const raised = (count: number, kind: number) => Math.floor(count * minutes * (1 + privilegeOf(role, kind) / 10_000));
  return [
    [EXP, raised(stage.expRewardPerMin, PRIVILEGE.IDLE_EXP)],
    [GOLD, raised(stage.goldRewardPerMin, PRIVILEGE.IDLE_GOLD)],
    ...(finds?.itemId.map((id, i): Goods => [id, Math.floor((finds.itemNum[i] * minutes) / 60)]) ?? []),
  ];
}

function idleMinutes(role: Role): number {
  const most = vipRights(role).mapdataOutTime * 60;
  return Math.min(Math.floor((role.world.now() - clock(role).startTime) / MINUTE), most);
}

export default {
  load: { onSyncHookDB: clock },

  newDay(role) {
    Object.assign(clock(role), { speedNum: 0, freeNum: 0 });
  },

  adverts: { 1: (role) => role.give(yieldOf(role, QUICK_MINUTES)) },

  requests: {
    hookAwardPreview(role) {
      const goods = yieldOf(role, idleMinutes(role)).filter(([, count]) => count > 0);
      return { dropData: goods.map(([objectID, objectCount]) => ({ objectID, objectCount })) };
    },

    hookAward(role) {
      const minutes = idleMinutes(role);
      if (minutes < 1) throw new Refusal('onhook_less_time');
      clock(role).startTime = role.world.now();
      return { dropData: role.give(yieldOf(role, minutes)), startTime: clock(role).startTime };
    },

    speedAward(role) {
      const record = clock(role);
      if (record.speedNum >= vipRights(role).mapdataBuyTimes) throw new Refusal('mall_buy_discount_daily');
      role.pay([[HP, setting('travel_quickly_stamina')]]);
      record.speedNum += 1;
      return { speedNum: record.speedNum, freeNum: 0, dropData: role.give(yieldOf(role, QUICK_MINUTES)) };
    },
  },
} satisfies ServerModule<'Onhook'>;
