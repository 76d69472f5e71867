import { gems, gemValue } from './balance/curves';
import { range, table } from './balance/table';

const names = ['生命宝石', '攻击宝石', '防御宝石', '回复宝石'];
const codes = ['topaz@red', 'fire-gem@gold', 'amethyst@blue', 'emerald@green'];
const LEVELS = 21;
/** The colours repeat every seven levels, each time with one star more. */
const QUALITIES = 7;

export default table(
  {
    int: 'ID type needId needNum quality starNum level effectType1 effectValue1 successPer itfTimes itfPer',
    string: 'name code folder',
  },
  () =>
    gems.flatMap((gem, kind) =>
      range(LEVELS).map((level) => {
        const ID = 61000 + 1000 * kind + level;
        return {
          ID,
          type: kind + 1,
          needId: level > 1 ? ID - 1 : 0,
          needNum: level > 1 ? 3 : 0,
          name: `${level}级${names[kind]}`,
          quality: 1 + ((level - 1) % QUALITIES),
          starNum: Math.ceil(level / QUALITIES),
          level,
          code: codes[kind],
          folder: 'gem',
          effectType1: gem.attribute,
          effectValue1: gemValue(gem, level),
          successPer: 10000,
          itfTimes: 1,
          itfPer: 10000,
        };
      }),
    ),
);
