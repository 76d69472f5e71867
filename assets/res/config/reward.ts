import { BEAST_EXPERIENCE, CLOTH, CULTIVATION, GRADE_STONE, INSTRUMENT_LOT, MIND_PAGE, STAR_STONE } from '#data/goods';
import animal from './animal.json';
import { beasts, equipment, shareIn } from './balance/curves';
import people from './balance/people.json';
import { range, rowsOf, table } from './balance/table';
import { treasures } from './balance/treasures';

interface Drop {
  id: number;
  count: number;
  weight: number;
}

/** Gives one of these things at random; `weight` has the weights of the items, then the pieces, then the gems. */
const row = (ID: number, item: Drop[], equip: Drop[] = [], holy: Drop[] = []) => ({
  ID,
  item: item.map(({ id }) => id),
  itemNum: item.map(({ count }) => count),
  equip: equip.map(({ id }) => id),
  equipNum: equip.map(({ count }) => count),
  holy: holy.map(({ id }) => id),
  holyNum: holy.map(({ count }) => count),
  weight: [...item, ...equip, ...holy].map(({ weight }) => weight),
});

const fragments = (weights: Record<number, number>) =>
  rowsOf('animal', animal)
    .filter(({ quality }) => weights[quality])
    .map(({ picesId, quality }) => ({ id: picesId, count: 10, weight: weights[quality] }));

/** Soul jades of heroes, four of each quality. */
const jades = (quality: number, count: number, weight: number): Drop[] =>
  range(4).map((n) => ({ id: 47000 + 4 * (quality - 4) + n, count, weight }));

const junior = [...jades(4, 2, 75), ...jades(5, 2, 25)];
const medium = [...jades(4, 5, 55), ...jades(5, 5, 38), ...jades(6, 5, 7)];

/** The same for heroes of one camp. */
const campJades = (camp: number, quality: number, count: number, weight: number): Drop[] =>
  rowsOf('pet', people)
    .filter((hero) => hero.camp === camp && hero.quality === quality && hero.soulItem)
    .map(({ soulItem }, _, all) => ({ id: soulItem, count, weight: weight / all.length }));

/** Gems are listed at level 1; the player gets them at the level that belongs to his role's level. */
const gemsOf = (count: number) => range(4).map((kind) => ({ id: 60001 + 1000 * kind, count, weight: 100 }));
const stuff = [
  { id: CLOTH, count: 40, weight: 100 },
  { id: STAR_STONE, count: 100, weight: 100 },
  { id: MIND_PAGE, count: 20, weight: 100 },
  // Once the player has learned an ultimate skill, he gets its notes instead.
  { id: GRADE_STONE, count: 20, weight: 100 },
];
/** Instead of gems, which no player can wear yet. */
const lots = { id: INSTRUMENT_LOT, count: 1, weight: 400 };

/** All pieces of a grade from a rarity on. */
const pieces = (grade: number, rarity = 0) =>
  range(12).flatMap((kind) =>
    range(4, rarity).map((one) => ({
      id: 30000 + 100 * kind + 5 * (grade - 1) + one,
      count: 1,
      weight: equipment.rarityWeights[one],
    })),
  );

/** Steps that a player makes on the journey in a day; together they bring a share (`shareIn`). */
const PER_DAY = 200;
const steps = (land: number): Drop[] =>
  [
    { size: 0.5, weight: 60 },
    { size: 1.2, weight: 30 },
    { size: 3.4, weight: 10 },
  ].map(({ size, weight }) => ({
    id: CULTIVATION,
    count: Math.round((size * shareIn(land + 1, CULTIVATION)) / PER_DAY),
    weight,
  }));

export default table({ int: 'ID', intarray: 'item itemNum pet petNum equip equipNum holy holyNum weight' }, () => [
  row(1100001, [...fragments(beasts.catches), { id: BEAST_EXPERIENCE, count: 500, weight: 60 }]),
  row(1100002, fragments(beasts.tenthCatches)),
  row(1100011, junior),
  row(1100021, junior),
  row(1100031, jades(5, 10, 1)),
  row(1200011, medium),
  row(1200021, medium),
  row(1200031, jades(6, 20, 1)),
  row(1250021, junior),
  row(1250031, jades(5, 5, 1)),
  ...range(3).map((camp) => row(1300020 + camp, [...campJades(camp, 5, 5, 80), ...campJades(camp, 6, 5, 20)])),
  ...range(3).map((camp) => row(1300030 + camp, campJades(camp, 6, 20, 10))),
  row(
    1400021,
    treasures.map((_, i) => ({ id: 180001 + i, count: 5, weight: 1 })),
  ),
  row(1500021, [], [], gemsOf(1)),
  row(1500031, [], [], gemsOf(4)),
  ...range(20).flatMap((band) => [
    band > 1 ? row(2001000 + band, stuff, [], gemsOf(2)) : row(2001001, [...stuff, lots]),
    band > 1 ? row(2001200 + band, [], [], gemsOf(4)) : row(2001201, [{ ...lots, count: 3 }]),
  ]),
  ...range(10).map((land) => row(2003000 + land, steps(land))),
  ...range(equipment.grades).flatMap((grade) => [
    row(2002000 + grade, [], pieces(grade)),
    row(2002200 + grade, [], pieces(grade, 3)),
  ]),
]);
