import artifactmap from './artifactmap.json';
import { numbered, range, rowsOf, table } from './balance/table';

const FLOORS = 20;
/** The two war souls of each place. */
const souls = [
  [1, 3],
  [2, 4],
  [5, 7],
  [6, 8],
];

/** From the first floor to the last: by equal steps, or by equal factors. */
const steps = (first: number, last: number, floor: number) => first + ((last - first) * (floor - 1)) / (FLOORS - 1);
const factors = (first: number, last: number, floor: number) => first * (last / first) ** ((floor - 1) / (FLOORS - 1));

export default table(
  {
    int: `id groupId difficulty needLevel quality petId power rewardId1..4 rewardCount1..4 conditionId rewardShow1..4
      onhookRewardId firstStation1..6 secondStation1..6 threeStation1..6`,
    string: 'desc',
  },
  rowsOf('artifactmap', artifactmap).flatMap(({ id, name }, group) =>
    range(FLOORS).map((floor) => {
      // Pieces of one quality more every five floors, a blade and a shield of either soul in turn.
      const rank = Math.floor((floor - 1) / 5);
      const pieces = souls[group].map((soul) => 90000 + 100 * soul + 2 * rank + 1 + (floor % 2));
      const rewards = [
        [pieces[floor % 2], 1],
        [43001, 20000 + 2000 * floor],
      ];
      return {
        id: 100 * id + floor,
        groupId: id,
        difficulty: floor,
        needLevel: Math.round(steps(65, 138, floor)),
        quality: 2 + Math.floor((floor - 1) / 4),
        desc: `${name}第${floor}层`,
        power: 1000 * Math.round(factors(998, 55541, floor)),
        ...numbered('rewardId', rewards, ([reward]) => reward),
        ...numbered('rewardCount', rewards, ([, count]) => count),
        conditionId: 16,
        ...numbered('rewardShow', pieces),
      };
    }),
  ),
);
