import { buffs, effectID } from './balance/buffs';
import { rowsOf, table } from './balance/table';
import battleres from './battleres';

const shown = new Set(rowsOf('battleres', battleres).map(({ ID }) => ID));

/** A row for each buff, and after it one for each of its levels. */
export default table(
  {
    int: 'buffID ReplaceRule MaxAddTimes buffType effectType level time dispelPct bResID eResID',
    string: 'desc icon buffname',
    intarray: 'DispelBufByFlag effectID endPct endTime',
    stringarray: 'endBuff',
  },
  () =>
    buffs.flatMap(({ id, name, rule, category, time, levels, most = 0, next }) => [
      { buffID: id, buffname: name, ReplaceRule: rule, MaxAddTimes: most, buffType: 1, effectType: category },
      ...levels.map((effects, i) => ({
        level: i + 1,
        time: typeof time === 'number' ? time : time[i],
        // The row of `battleres` with the same number, if there is one.
        bResID: shown.has(id) ? id : 0,
        effectID: effects.map((_, place) => effectID(id, i + 1, place)),
        // It follows one step later, so that a blow that ends the buff counts first.
        ...(next && { endBuff: [next(i + 1)], endPct: [10000], endTime: [1] }),
      })),
    ]),
);
