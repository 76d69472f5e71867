import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { STAMINA } from '#data/goods';
import { did } from '#server/base/happenings';
import { Refusal } from '#server/base/refusal';
import type { Goods, Role } from '#server/base/role';
import { listed, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { double, keepSpoils, playedOf, settle, shareOf } from '#server/battles/battles';
import { beginTogether, earnChivalry } from '#server/battles/sharedbattles';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import type { Drop } from '#ui/goods/goods';

const { 主线关卡 } = GATHER_BATTLE_TYPE;
const TEAM = 2;

/** Sends the chivalry points: `role.note(chivalry, 0)`. */
const chivalry = {
  send(role: Role): void {
    const { ks, ksr } = progress(role);
    role.push('MainLine', 'onUpdate', { ks, ksr });
  },
};

export default {
  load: { onLoad: progress },

  outfit(role, stage) {
    const team = rows('map').findLast(({ type, mapIdNeed }) => type === TEAM && mapIdNeed < stage);
    Object.assign(progress(role), { last: stage, lastElite: team?.ID ?? 0 });
  },

  newDay(role) {
    Object.assign(progress(role), { ks: 0, ksr: [] });
    role.note(chivalry, 0);
  },

  adverts: { 3: double },

  requests: {
    callStart(role, id: number) {
      const stage = rows('map').find((row) => row.ID === id);
      if (!stage || stage.mapIdNeed > progress(role).last) throw new Refusal('copyscene_challenge_active');
      // Team battles for chivalry points alone cost no stamina and pay nothing else.
      const isForChivalry = stage.type === TEAM && progress(role).setting.ks === 1;
      const price: Goods[] = isForChivalry ? [] : [[STAMINA, stage.stamina]];
      return beginTogether(role, 'MainLine', { type: 主线关卡, id }, price, 'copyscene_challenge_hp');
    },

    callSettlement(role, id: number, pro: number, won: number) {
      const stage = rowOf('map', { ID: id }, 'copyscene_challenge_sign');
      const { paid } = settle(role, 主线关卡, stage.time * playedOf(won === 1, pro), id);
      if (won === 1) did(role, 'victory');
      const record = progress(role);
      if (stage.type === TEAM && won === 1) earnChivalry(role);
      if (!paid.length) return { dropData: [] };
      const last = stage.type === TEAM ? 'lastElite' : 'last';
      const isFirst = won === 1 && id > record[last];
      const dropData: Drop[] = [];
      if (isFirst) {
        record[last] = id;
        role.push('MainLine', 'onUpdate', { last: record.last, lastElite: record.lastElite });
        const first = role.give(listed(stage.firstRewardId, stage.firstRewardNum));
        dropData.push(...first.map((drop) => ({ ...drop, isFirst: 1 })));
      }
      dropData.push(...role.give(listed(stage.rewardPreview, stage.rewardPreviewNum, shareOf(won === 1, pro))));
      return { dropData: keepSpoils(role, dropData) };
    },

    callTakeKnightReward(role, id: number) {
      const row = rows('knightreward').find((one) => one.ID === id);
      const record = progress(role);
      if (!row || record.ks < row.knightNum) throw new Refusal('insufficient_conditions');
      if (record.ksr.includes(id)) throw new Refusal('condmapfund_can_not_take');
      record.ksr.push(id);
      const dropData = role.give(([1, 2, 3, 4, 5, 6] as const).map((i) => [row[`reward${i}`], row[`rewardNum${i}`]]));
      role.push('MainLine', 'onUpdate', { ksr: record.ksr });
      return { dropData };
    },

    callModifySetting(role, change: { ks?: unknown }) {
      const record = progress(role);
      record.setting = { ks: change.ks === 1 ? 1 : 0 };
      role.push('MainLine', 'onUpdate', { setting: record.setting });
      return {};
    },
  },
} satisfies ServerModule<'MainLine'>;
