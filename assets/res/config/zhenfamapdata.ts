import { GOLD } from '#data/goods';
import { blowsOf, counted, maps, skillOf } from './balance/copybosses';
import { heroAt } from './balance/expected';
import { COPY, foeAt } from './balance/formations';
import { numbered, range, table } from './balance/table';

const STONES = 40600;
/** The battle grounds of the five elements begin with this number. */
const GROUND = 4010;

export default table(
  {
    int: `id groupId difficulty needLevel power background rewardId1..4 rewardCount1..4 monsterID atkcount1..4
      skill1..4`,
  },
  () =>
    maps.flatMap((map) =>
      range(10).map((difficulty) => {
        const needLevel = 90 + 5 * difficulty;
        return {
          ...{ id: 100 * map + difficulty, groupId: map, difficulty, needLevel, power: heroAt(needLevel).power },
          background: GROUND + map - 1,
          ...{ rewardId1: STONES + map, rewardCount1: 8 + 2 * difficulty },
          ...{ rewardId3: GOLD, rewardCount3: 500_000 * difficulty },
          monsterID: foeAt(needLevel, COPY + map),
          ...numbered('atkcount', blowsOf(map, difficulty)),
          ...numbered('skill', counted, (_, i) => skillOf(map, i)),
        };
      }),
    ),
);
