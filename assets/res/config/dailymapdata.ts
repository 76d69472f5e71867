import { heroAt } from './balance/expected';
import { share, teamAt } from './balance/formations';
import { numbered, table } from './balance/table';

/** What each daily copy pays; soul stones are found from level 26 on, star stones before. */
const goods = [43202, 40103, 40102, 40401, 40304, 40104, 43201];
const SOUL = 40104;
const prizeAt = (item: number, level: number) => (item === SOUL && level < 26 ? 40103 : item);

/** The role levels that open the difficulties: their foes are made for the hero who has just reached them. */
const levels = [15, 35, 50, 60, 65, 70, 75, 80, 90, 100];

export default table(
  {
    int: 'id groupId difficulty needLevel power station1..6',
    intarray: 'rewardId rewardCount',
  },
  () =>
    goods.flatMap((item, i) =>
      levels.map((needLevel, step) => {
        const prize = prizeAt(item, needLevel);
        return {
          ...{ id: 100 * (i + 1) + step + 1, groupId: i + 1, difficulty: step + 1, needLevel },
          power: heroAt(needLevel).power,
          ...{ rewardId: [prize], rewardCount: [share(prize, needLevel)] },
          ...numbered('station', teamAt(needLevel, i + 1 + step, i + step)),
        };
      }),
    ),
);
