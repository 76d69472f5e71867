import { PRIVILEGE } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import type { Rows } from '#data/tables/rows';
import { weekdayOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { stationsOf } from '#modes/formation/fight/teams';
import type { DailyCopyRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand, listed, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { foes, fought, isToday } from '#server/battles/formations';
import type { ServerModule } from '#server/modules/module';
import { privilegeOf, vipRights } from '#server/player/vip';

/** Uses of today, and the difficulties won. */
const copies = new Belongings<{ uses: number; passed: readonly number[] }>(
  () => Object.fromEntries(rows('dailymap').map(({ id }) => [id, { uses: 0, passed: [] }])),
  (role) => role.push('DailyCopy', 'onUpdateDailyCopyDB', recordOf(role)),
);

function recordOf(role: Role): DailyCopyRecord {
  const all = Object.entries(copies.of(role));
  return {
    dc_time: weekdayOf(role.world.now()),
    dc_record: Object.fromEntries(all.map(([id, { uses }]) => [id, uses])),
    record: Object.fromEntries(all.map(([id, { passed }]) => [id, [...passed]])),
  };
}

const triesOf = (copy: number) =>
  new Tries(copies.at(copy), {
    used: 'uses',
    free: (role) => 1 + privilegeOf(role, PRIVILEGE.DAILY_COPY),
    limit: (role) => vipRights(role).dailyMapBuyTimes,
    price: () => [DIAMOND, setting('dailyMap_buy_cost')],
  });

/** A difficulty that the role may play today. `isPassed`: whether the role must have won it before, or must not. */
function rowFor(role: Role, id: number, isPassed: boolean, now = role.world.now()): Rows['dailymapdata'] {
  const row = rowOf('dailymapdata', { id }, 'common_game_praram');
  const { weekday } = rowOf('dailymap', { id: row.groupId }, 'common_game_config');
  demand(weekday.includes(weekdayOf(now)), 'copyscene_challenge_active');
  demand(role.record.level >= row.needLevel, 'daily_copy_role_level');
  demand(copies.get(role, row.groupId).passed.includes(id) === isPassed, 'insufficient_conditions');
  return row;
}

const prizeOf = ({ rewardId, rewardCount }: Rows['dailymapdata']) => listed(rewardId, rewardCount);

export default {
  load: { onSetDailyCopyDB: recordOf },

  newDay(role) {
    for (const id in copies.of(role)) triesOf(Number(id)).renew(role);
  },

  /** All but the highest difficulty that it could play, in the first copies. */
  outfit(role) {
    for (const id of Object.keys(copies.of(role)).map(Number).slice(0, 4)) {
      const open = rows('dailymapdata').filter((row) => row.groupId === id && row.needLevel <= role.record.level);
      copies.change(role, id, { uses: 0, passed: open.slice(0, -1).map((row) => row.id) });
    }
  },

  requests: {
    /** Takes no try: only a victory does. */
    startChallenge(role, id: number) {
      triesOf(rowFor(role, id, false).groupId).demandOne(role);
      return {};
    },

    challenge(role, id: number) {
      const row = rowOf('dailymapdata', { id }, 'common_game_praram');
      const team = foes(stationsOf(row, 'station#'));
      const { won, since } = fought(role, G_BATTLE_TYPE_TAB.BattleDailyCopy, [team], id);
      rowFor(role, id, false, since);
      if (!won) return { battleResult: 0, dropData: [] };
      if (isToday(role, since)) triesOf(row.groupId).takeOrBuy(role);
      copies.change(role, row.groupId, { passed: [...copies.get(role, row.groupId).passed, id] });
      return { battleResult: 1, dropData: role.give(prizeOf(row)) };
    },

    /** A difficulty won before pays without a fight. */
    reward(role, id: number) {
      const row = rowFor(role, id, true);
      triesOf(row.groupId).takeOrBuy(role);
      return { dropData: role.give(prizeOf(row)) };
    },
  },
} satisfies ServerModule<'DailyCopy'>;
