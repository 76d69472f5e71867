import { forms, passives } from './balance/families';
import { groupOf, instruments } from './balance/instruments';
import { skills } from './balance/skills';
import { rowsOf, table } from './balance/table';
import faqistarlv from './faqistarlv';

const ACTIVE = 1;

/** All skills that instruments bring, each with one of its instruments. */
const brought = () =>
  new Map(
    rowsOf('faqistarlv', faqistarlv).map((row) => [Math.floor((row.faqiSkill1 || row.faqiSkill2) / 10), row.faqiID]),
  );

export default table({ int: 'ID skillID type weight coiledNum level6Guide level6GuideLv', string: 'name' }, () =>
  [...brought().entries()]
    .sort(([a], [b]) => a - b)
    .map(([skillID, instrument]) => {
      const type = Math.floor(skillID / 1000);
      const no = Math.floor((skillID % 1000) / 10);
      const family = type === ACTIVE ? skills[no]!.name : passives[no - 1]![0];
      return {
        ID: skillID,
        skillID,
        type,
        name: forms[(skillID % 10) - 1]! + family,
        weight: 1000,
        coiledNum: 10_000,
        // The last level opens when the player has all instruments of this group in the handbook.
        level6Guide: groupOf(instruments.find(({ id }) => id === instrument)!),
      };
    }),
);
