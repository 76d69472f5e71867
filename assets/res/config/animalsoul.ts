import animal from './animal.json';
import { beasts } from './balance/curves';
import { numbered, rowsOf, table } from './balance/table';

export default table({ int: 'ID animalId stage times CostId1..5 CostNum1..5 effectType1..5 effectValue1..5' }, () =>
  rowsOf('animal', animal).flatMap(({ ID, quality }) =>
    beasts.soulRaises.map((times, i) => {
      const gains = beasts.soul(quality, i + 1);
      return {
        ID: 100 * ID + i + 1,
        animalId: ID,
        stage: i + 1,
        times,
        ...numbered('CostId', gains, (_, point) => 40211 + point),
        ...numbered('CostNum', gains, () => beasts.soulStones(i + 1)),
        ...numbered('effectType', gains, ([attribute]) => attribute),
        ...numbered('effectValue', gains, ([, value]) => value),
      };
    }),
  ),
);
