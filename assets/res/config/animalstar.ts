import animal from './animal.json';
import { type Basic, beasts, part } from './balance/curves';
import { rowsOf, table } from './balance/table';

export default table({ int: 'animalId star skill lvLimit costNum effectType1 effectValue1' }, () =>
  rowsOf('animal', animal).flatMap(({ ID, quality, effectType }) =>
    beasts.levels.map((lvLimit, star) => ({
      animalId: ID,
      star,
      // Each star has the next level of the beast's skill.
      skill: 10 * (4000 + ID) + star + 1,
      lvLimit,
      costNum: beasts.fragments[star],
      effectType1: effectType,
      effectValue1: star ? part(effectType as Basic, beasts.star(quality)) : 0,
    })),
  ),
);
