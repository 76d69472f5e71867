import { SOUL_EXPERIENCE } from '#data/goods';
import type { Rows } from '#data/tables/rows';
import { openFor } from '#data/tools/calendar';
import { wavesOf } from '#modes/artifactcopy/waves';
import { luckOf } from '#modes/errands/conditions';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { ArtifactCopyRecord } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import type { Goods, Role } from '#server/base/role';
import { anyOf, demand, demandLevel, happens, price, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { foes, fought } from '#server/battles/formations';
import { peopleOf, sendOut } from '#server/heroes/errands';
import type { ServerModule } from '#server/modules/module';

const groups: Belongings<ArtifactCopyRecord> = new Belongings<ArtifactCopyRecord>(
  () => Object.fromEntries(rows('artifactmap').map(({ id }) => [id, {}])),
  // An update brings all of them.
  (role) => role.push('ArtifactCopy', 'onUpdateArtifactCopyDB', groups.of(role)),
);

const stageOf = (id: number) => rowOf('artifactmapdata', { id }, 'common_game_praram');

function demandOpen(group: number, now: number): void {
  const { weekday } = rowOf('artifactmap', { id: group }, 'common_game_praram');
  demand(openFor(weekday, now) > 0, 'artifactCopy_open_not');
}

/** What a guard of a floor brings: experience for war souls, and with luck one of them. */
function found(role: Role, stage: Rows['artifactmapdata'], ids: readonly number[]): Goods[] {
  const { difficulty, rewardShow1, rewardShow2 } = stage;
  const luck = luckOf(
    peopleOf(role).filter(({ id }) => ids.includes(id)),
    setting('artifactMap_pet_luck_num'),
  );
  const experience: Goods = [SOUL_EXPERIENCE, 200 + 50 * difficulty];
  return happens(2500 + 50 * luck) ? [experience, [anyOf([rewardShow1, rewardShow2]), 1]] : [experience];
}

export default {
  load: { onSetArtifactCopyDB: groups.of },

  newDay(role) {
    for (const id in groups.of(role)) groups.change(role, Number(id), { guardNum: 0 });
  },

  /** All but the highest floor that it could win, in each place. */
  outfit(role) {
    for (const { id } of rows('artifactmap')) {
      const reached = rows('artifactmapdata').filter((row) => row.groupId === id && row.needLevel <= role.record.level);
      groups.change(role, id, { mapID: reached.at(-2)?.id });
    }
  },

  requests: {
    query: () => ({}),

    challenge(role, group: number, id: number) {
      const stage = stageOf(id);
      const { won, since } = fought(role, G_BATTLE_TYPE_TAB.BattleArtifact, wavesOf(stage).map(foes), id);
      demandOpen(group, since);
      demandLevel(role, stage.needLevel);
      const { mapID = 100 * group } = groups.get(role, group);
      demand(id === mapID + 1, 'insufficient_conditions');
      if (!won) return { battleResult: 0, dropData: [] };
      groups.change(role, group, { mapID: id });
      return { battleResult: 1, dropData: role.give(price(stage, 'rewardId#', 'rewardCount#')) };
    },

    guard(role, group: number, id: number, team: number[]) {
      demandOpen(group, role.world.now());
      const { mapID = 0, guardID = 0, guardNum = 0 } = groups.get(role, group);
      demand(mapID > 0 && id === mapID, 'insufficient_conditions');
      demand(!guardID, 'artifactCopy_found_guarding');
      demand(guardNum < setting('artifactMap_explore_times'), 'break_number_not');
      const seconds = setting('artifactMap_time');
      const guardData = sendOut(role, stageOf(id).conditionId, team, seconds, 'insufficient_conditions');
      groups.change(role, group, { guardID: id, guardTime: role.world.now(), guardNum: guardNum + 1, guardData });
      return {};
    },

    reward(role, group: number) {
      const { guardID = 0, guardTime = 0, guardData = [] } = groups.get(role, group);
      demand(guardID, 'insufficient_conditions');
      demand(role.world.now() - guardTime >= setting('artifactMap_time'), 'artifactCopy_time_not');
      groups.change(role, group, { guardID: 0, guardData: [] });
      return { dropData: role.give(found(role, stageOf(guardID), guardData)) };
    },
  },
} satisfies ServerModule<'ArtifactCopy'>;
