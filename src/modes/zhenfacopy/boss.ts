import type { Rows } from '#data/tables/rows';
import { G_BATTLE_ATK_MODE_TAB } from '#modes/formation/battleglobaldefine';
import type { soldiercfg } from '#modes/formation/soldiercfg';

type Stage = Rows['zhenfamapdata'];

/** He stands alone, behind where others have their front. */
export const bossStations = ({ monsterID }: Stage): number[] => [0, 0, 0, 0, monsterID];

/** Numbers of blows; each that divides the number of his next one calls a skill, the last of them counts. */
export const blowsOf = ({ atkcount1, atkcount2, atkcount3, atkcount4 }: Stage): number[] => [
  ...[atkcount1, atkcount2, atkcount3, atkcount4],
];
export const skillsOf = ({ skill1, skill2, skill3, skill4 }: Stage): number[] => [skill1, skill2, skill3, skill4];

/** His blows are counted instead of his rounds. */
export const counted = (team: readonly soldiercfg[], stage: Stage): soldiercfg[] =>
  team.map((one) =>
    Object.assign(one, {
      atkcount: blowsOf(stage),
      atkskill: skillsOf(stage),
      atkMode: G_BATTLE_ATK_MODE_TAB.ATKCOUNT,
      isBoss: true,
    }),
  );
