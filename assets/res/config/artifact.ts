import { souls } from './balance/souls';
import { numbered, range, table } from './balance/table';

/** Two pieces of each: the blade is worn as type 1, the shield as type 2. */
const qualities = [
  { quality: 3, rank: '残', exp: 750 },
  { quality: 4, rank: '英', exp: 1000 },
  { quality: 5, rank: '将', exp: 1250 },
  { quality: 6, rank: '神', exp: 1750 },
];
const pieces = qualities.flatMap((one) => range(2).map((type) => ({ ...one, type })));

export default table(
  {
    int: 'ID type quality suitId exp mainEffect secondEffect1..4',
    string: 'name code desc folder',
    intarray: 'wayNum',
  },
  () =>
    souls.flatMap((soul, i) =>
      pieces.map(({ quality, rank, exp, type }, n) => ({
        ID: 90000 + 100 * (i + 1) + n + 1,
        name: soul.name + rank + (type === 1 ? '刃' : '甲'),
        code: soul.icons[type - 1],
        desc: soul.text,
        folder: 'linqi',
        type,
        quality,
        suitId: i + 1,
        exp,
        mainEffect: 10001 + i,
        ...numbered('secondEffect', Array(4).fill(20001)),
        wayNum: [43],
      })),
    ),
);
