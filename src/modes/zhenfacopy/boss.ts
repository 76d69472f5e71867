import type { Rows } from '#data/tables/rows';
import { G_BATTLE_ATK_MODE_TAB } from '#modes/formation/battleglobaldefine';
import type { soldiercfg } from '#modes/formation/soldiercfg';

type Stage = Rows['zhenfamapdata'];

/** The boss stands alone, in the middle of the rear line. */
export const bossStations = ({ monsterID }: Stage): number[] => [0, 0, 0, 0, monsterID];

/** How often each skill comes: 4 means with every fourth blow. Of several at once, only the last one comes. */
export const blowsOf = ({ atkcount1, atkcount2, atkcount3, atkcount4 }: Stage): number[] => [
  ...[atkcount1, atkcount2, atkcount3, atkcount4],
];
export const skillsOf = ({ skill1, skill2, skill3, skill4 }: Stage): number[] => [skill1, skill2, skill3, skill4];

/** His skills come by the number of his blows, not by that of the rounds. */
export const counted = (team: readonly soldiercfg[], stage: Stage): soldiercfg[] =>
  team.map((one) =>
    Object.assign(one, {
      atkcount: blowsOf(stage),
      atkskill: skillsOf(stage),
      atkMode: G_BATTLE_ATK_MODE_TAB.ATKCOUNT,
      isBoss: true,
    }),
  );
