import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { stationsOf } from '#modes/formation/fight/teams';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleDailyCopy]: Row<'dailymapdata'>;
  }
}

/** The names of the difficulties are the texts after this one. */
const DIFFICULTY = 203_805;
export const difficultyOf = ({ difficulty }: Row<'dailymapdata'>): string => text(DIFFICULTY + difficulty);

/** A difficulty of a daily copy. */
export const dailyCopy: FormationMode<G_BATTLE_TYPE_TAB.BattleDailyCopy> = {
  type: G_BATTLE_TYPE_TAB.BattleDailyCopy,
  title: (row) => `${clientdb.instance.getData('dailymap')?.[row.groupId]?.name} ${difficultyOf(row)}`,
  background: ({ groupId }) => clientdb.instance.getData('dailymap')![groupId].background,
  foes: (row) => foeTeams(stationsOf(row, 'station#')),
  stage: ({ id }) => id,
  won: ({ id }, check) => insist('DailyCopy', 'challenge', id, 'battle', 1, ...check),
  home: ({ groupId }) => {
    const idex = dailycopymanager.instance.sortDailyMapId().indexOf(groupId);
    return [SYS_VIEW_ENUM.DAILY_COPY, { idex }];
  },
};
