import { GOLD } from '#data/goods';
import artifactmap from './artifactmap.json';
import { levelOf } from './balance/expected';
import { BOSS, bossTeamAt, teamAt } from './balance/formations';
import { numbered, range, rowsOf, table } from './balance/table';

const FLOORS = 20;
/** Rows of `activetaskcondition` for the guards of a floor, by its quality: three purple heroes to three red ones. */
const GUARDS = [7, 9, 12, 14, 16];
/** The two war souls of each place. */
const souls = [
  [1, 3],
  [2, 4],
  [5, 7],
  [6, 8],
];

/** The chapter in whose land each place lies. */
const lands = [4, 3, 7, 8];

/** Three waves: a few small foes, more of them, and the land's boss alone. The foes change from floor to floor. */
function waves(level: number, land: number, floor: number): number[][] {
  const only = (team: number[], ...slots: number[]) => team.map((id, i) => (slots.includes(i + 1) ? id : 0));
  return [
    only(teamAt(level, land, 6 * floor), 1, 2, 3),
    only(teamAt(level, land, 6 * floor + 3), 1, 2, 3, 5),
    only(bossTeamAt(level, land), 5),
  ];
}

/** From the first floor to the last: by equal steps, or by equal factors. */
const steps = (first: number, last: number, floor: number) => first + ((last - first) * (floor - 1)) / (FLOORS - 1);
const factors = (first: number, last: number, floor: number) => first * (last / first) ** ((floor - 1) / (FLOORS - 1));

export default table(
  {
    int: `id groupId difficulty needLevel quality petId power rewardId1..4 rewardCount1..4 conditionId rewardShow1..4
      onhookRewardId firstStation1..6 secondStation1..6 threeStation1..6`,
    string: 'desc',
  },
  () =>
    rowsOf('artifactmap', artifactmap).flatMap(({ id, name }, group) =>
      range(FLOORS).map((floor) => {
        const quality = 2 + Math.floor((floor - 1) / 4);
        // One piece of either soul, of the floor's quality but at least 3; blades and shields take turns.
        const rank = Math.max(0, quality - 3);
        const pieces = souls[group].map((soul) => 90000 + 100 * soul + 2 * rank + 1 + (floor % 2));
        const rewards = [
          [pieces[floor % 2], 1],
          [GOLD, 20000 + 2000 * floor],
        ];
        const land = lands[group];
        const power = 1000 * Math.round(factors(998, 55541, floor));
        const [first, second, third] = waves(Math.round(levelOf(power)), land, floor);
        return {
          id: 100 * id + floor,
          groupId: id,
          difficulty: floor,
          needLevel: Math.round(steps(65, 138, floor)),
          quality,
          petId: BOSS + land,
          desc: `${name}第${floor}层`,
          power,
          ...numbered('rewardId', rewards, ([reward]) => reward),
          ...numbered('rewardCount', rewards, ([, count]) => count),
          conditionId: GUARDS[quality - 2],
          ...numbered('rewardShow', pieces),
          ...numbered('firstStation', first),
          ...numbered('secondStation', second),
          ...numbered('threeStation', third),
        };
      }),
    ),
);
