import { actives, forms, passives } from './balance/families';
import { rowsOf, table } from './balance/table';
import groups from './faqiguide.json';
import faqistarlv from './faqistarlv';

const ACTIVE = 1;

/** The handbook's group of an instrument; all of it together opens the last levels of their skills. */
const groupOf = (instrument: number) => groups.slice(2).find((cells) => cells.includes(instrument))![0];

/** All skills that instruments bring, each with one that does. */
const brought = () =>
  new Map(
    rowsOf('faqistarlv', faqistarlv).map((row) => [Math.floor((row.faqiSkill1 || row.faqiSkill2) / 10), row.faqiID]),
  );

export default table({ int: 'ID skillID type weight coiledNum level6Guide level6GuideLv', string: 'name' }, () =>
  [...brought().entries()]
    .sort(([a], [b]) => a - b)
    .map(([skillID, instrument]) => {
      const type = Math.floor(skillID / 1000);
      const [family] = (type === ACTIVE ? actives : passives)[Math.floor((skillID % 1000) / 10) - 1]!;
      return {
        ID: skillID,
        skillID,
        type,
        name: forms[(skillID % 10) - 1]! + family,
        weight: 1000,
        coiledNum: 10_000,
        level6Guide: groupOf(instrument),
      };
    }),
);
