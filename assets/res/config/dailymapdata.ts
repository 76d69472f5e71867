import { BEAST_EXPERIENCE, CLOTH, CULTIVATION, FORGE_STONE, MIND_PAGE, SOUL_STONE, STAR_STONE } from '#data/goods';
import { heroAt } from './balance/expected';
import { share, teamAt } from './balance/formations';
import { numbered, table } from './balance/table';

/** What each daily copy pays; soul stones are found from level 26 on, star stones before. */
const goods = [BEAST_EXPERIENCE, STAR_STONE, FORGE_STONE, CLOTH, MIND_PAGE, SOUL_STONE, CULTIVATION];
const prizeAt = (item: number, level: number) => (item === SOUL_STONE && level < 26 ? STAR_STONE : item);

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
