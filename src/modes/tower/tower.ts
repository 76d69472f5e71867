import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { placed, stationsOf } from '#modes/formation/fight/teams';
import { foeTeams } from '#modes/formation/foes';
import type { FormationMode } from '#modes/formation/formationmode';
import { groundOf } from '#modes/formation/grounds';
import { towermanager } from '#modes/tower/towermanager';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattleTower]: Row<'towerchallenge'>;
  }
}

/** Floors that lie in one land. */
const STOREYS = 10;
const towers = towermanager.instance;

/** A floor of a tower. */
export const tower: FormationMode<G_BATTLE_TYPE_TAB.BattleTower> = {
  type: G_BATTLE_TYPE_TAB.BattleTower,
  title: ({ floor }) => text(203659, floor),
  background: ({ floor }) => groundOf(Math.ceil(floor / STOREYS)),
  ours: (hero, { towerType }) => [[placed(hero, towers.getFormationDB(towerType))]],
  foes: (row) => foeTeams(stationsOf(row, 'monster#')),
  stage: ({ floor }) => floor,
  won: ({ floor, towerType }, check) => insist('Tower', 'challenge', floor, towerType, ...check),
  next({ towerType }) {
    const enemy = towers.nextFloor(towerType);
    const isOpen = towers.isOpenToday(towerType) && towers.floorsToday(towerType).left() > 0;
    return enemy && isOpen ? { words: '下一层', enemy } : undefined;
  },
  home: ({ towerType }) => [SYS_VIEW_ENUM.TOWER, { type: towerType }],
};
