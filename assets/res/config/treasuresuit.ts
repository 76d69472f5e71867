import { numbered, table } from './balance/table';
import { materials, things } from './balance/treasures';

/** What the suit gives once all its members have these stars. */
const tiers = [
  { star: 0, effect: 101, value: 200 },
  { star: 2, effect: 2, value: 5000 },
  { star: 4, effect: 2, value: 10000 },
];
const effects = tiers.map(({ effect, value }, i) => ({
  [`suitEffect${i + 1}1`]: effect,
  [`effectValue${i + 1}1`]: value,
}));

export default table(
  {
    int: `ID needTreasureId1..4 suitEffectNeedStar1..3 suitEffect11..14 effectValue11..14
      suitEffect21..24 effectValue21..24 suitEffect31..34 effectValue31..34`,
    string: 'suitName suitDesc',
  },
  () =>
    things.flatMap(({ name, suit }, i) =>
      suit
        ? {
            ID: 1000 + suit,
            suitName: `${name}三宝`,
            suitDesc: `集齐三件${name}，玉养气，金砺锋，银护身。`,
            ...numbered('needTreasureId', materials, (_, material) => 170001 + i + things.length * material),
            ...numbered('suitEffectNeedStar', tiers, ({ star }) => star),
            ...Object.assign({}, ...effects),
          }
        : [],
    ),
);
