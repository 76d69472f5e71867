import { artifacts, type Basic, FOUR, part } from './balance/curves';
import { range, table } from './balance/table';

const main = [...FOUR, 1003, 1004];
/** All attributes that count in formation battles. */
const second = [...FOUR, ...range(1006, 1001), ...range(1029, 1022)];
const qualities = [3, 4, 5, 6];

/** Flat attributes in sets, rates in ten-thousandths. */
function values(effectType: number) {
  const value = (quality: number) =>
    FOUR.includes(effectType as Basic) ? part(effectType as Basic, artifacts.sets(quality)) : artifacts.rate(quality);
  return Object.fromEntries(
    qualities.flatMap((quality) => [
      [`effectNum${quality}`, value(quality)],
      [`effectGrow${quality}`, value(quality) / 10],
    ]),
  );
}

export default table({ int: 'id effectType sort', number: 'effectNum3..6 effectGrow3..6' }, () =>
  [main, second].flatMap((effects, group) =>
    effects.map((effectType, i) => ({
      id: 1000 * (group + 1) + i + 1,
      effectType,
      sort: i + 1,
      ...values(effectType),
    })),
  ),
);
