import { DIAMOND } from '#data/goods';
import { openFor, weekOf } from '#data/tools/calendar';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { bossStations, counted } from '#modes/zhenfacopy/boss';
import type { FormationCopy } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand, demandLevel, demandOpen, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { Tries } from '#server/base/tries';
import { foes, fought } from '#server/battles/formations';
import type { ServerModule } from '#server/modules/module';
import { vipRights } from '#server/player/vip';

const copies = new Belongings<FormationCopy>(
  () => Object.fromEntries(rows('zhenfamap').map(({ id }) => [id, { stageID: 0, challenges: 0, buyNum: 0 }])),
  (role, changed) => role.push('ZhenFaCopy', 'onUpdateCopyDB', changed),
);

const triesOf = (map: number) =>
  new Tries(copies.at(map), {
    ...{ left: 'challenges', bought: 'buyNum' },
    free: (role) => vipRights(role).zhenfaMapdataTimes,
    limit: (role) => vipRights(role).zhenfaMapdataBuyTimes,
    price: () => [DIAMOND, setting('zhenfa_mapdata_buy_cost')],
  });

/** The week for which the tries were given out. */
const renewed = perRole(() => ({ week: 0 }));

/** A difficulty that the role may play today. */
function rowFor(role: Role, groupId: number, difficulty: number, now = role.world.now()) {
  const row = rowOf('zhenfamapdata', { groupId, difficulty }, 'common_game_praram');
  const { weekday } = rowOf('zhenfamap', { id: groupId }, 'common_game_config');
  demand(openFor(weekday, now) > 0, 'copyscene_challenge_active');
  demandLevel(role, row.needLevel);
  return row;
}

const prizeOf = (row: object): Goods[] => price(row, 'rewardId#', 'rewardCount#');

export default {
  load: { onSetCopyDB: copies.of },

  newDay(role) {
    const week = weekOf(role.world.now());
    if (week === renewed(role).week) return;
    renewed(role).week = week;
    for (const { id } of rows('zhenfamap')) triesOf(id).renew(role);
  },

  /** All but the highest difficulty that it could win. */
  outfit(role) {
    for (const { id } of rows('zhenfamap')) {
      const reached = rows('zhenfamapdata').filter((row) => row.groupId === id && row.needLevel <= role.record.level);
      copies.change(role, id, { stageID: Math.max(0, reached.length - 1) });
    }
  },

  requests: {
    query: () => ({}),

    challenge(role, _power, _checks, _attributes, map: number, difficulty: number) {
      const row = rowOf('zhenfamapdata', { groupId: map, difficulty }, 'common_game_praram');
      const team = counted(foes(bossStations(row)), row);
      const { won, since } = fought(role, G_BATTLE_TYPE_TAB.BattleZhenFaCopy, [team], row.id);
      rowFor(role, map, difficulty, since);
      demand(difficulty === copies.get(role, map).stageID + 1, 'insufficient_conditions');
      if (!won) return { battleResult: 0, dropData: [] };
      // Only a victory takes a try, and only in the same week.
      if (weekOf(since) === renewed(role).week) triesOf(map).take(role);
      copies.change(role, map, { stageID: difficulty });
      return { battleResult: 1, dropData: role.give(prizeOf(row)) };
    },

    sweeps(role, map: number, difficulty: number) {
      const row = rowFor(role, map, difficulty);
      demand(difficulty <= copies.get(role, map).stageID, 'insufficient_conditions');
      triesOf(map).take(role);
      return { dropData: role.give(prizeOf(row)) };
    },

    buySweepsCount(role, map: number) {
      demandOpen(role, 'open_lv_zhenfa_mapdata');
      triesOf(map).buy(role);
      return {};
    },
  },
} satisfies ServerModule<'ZhenFaCopy'>;
