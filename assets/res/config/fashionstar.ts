import { CLOTH } from '#data/goods';
import { ATTACK, DEFENCE, fashions, LIFE, parts } from './balance/curves';
import { numbered, range, rowsOf, table } from './balance/table';
import fashion from './fashion.json';

const raised = [LIFE, ATTACK, DEFENCE] as const;

export default table(
  { int: 'fashionID starLv costItem1..3 costNum1..3 generalItem generalNum effectType1..3 effectValue1..3' },
  () =>
    rowsOf('fashion', fashion)
      .filter(({ activeType }) => !activeType)
      .flatMap(({ ID, quality, costItem }) =>
        range(fashions.stars, 0).map((star) => ({
          fashionID: ID,
          starLv: star,
          ...(star && {
            costItem1: costItem,
            costNum1: fashions.items(star),
            generalItem: CLOTH,
            generalNum: fashions.cloth(quality, star),
          }),
          ...numbered('effectType', raised),
          ...numbered('effectValue', parts(fashions.sets(quality, star), raised)),
        })),
      ),
);
