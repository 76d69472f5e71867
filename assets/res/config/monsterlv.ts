import { roleLevels } from './balance/curves';
import { expectedHero, formationLevel } from './balance/expected';
import { goldLevels } from './balance/goldbeasts';
import { range, table } from './balance/table';

/** What a touch of a plain foe takes from the hero's life; it weighs less in the first stages. */
const TOUCH = 0.04;
const weight = (step: number) => (step <= 10 ? 0.48 + 0.045 * (step - 1) : Math.min(0.9 + 0.02 * (step - 10), 1.5));

/** A plain foe falls to one blow of any first skill. */
const stages = range(100).map((level) => {
  const { attack, life, defence, element } = expectedHero(level);
  return {
    level,
    hp: Math.round((attack + element) * (1 + 0.002 * (level - 1))),
    attack: Math.round(TOUCH * weight(level) * life + 2.5 * defence),
    def: Math.round(0.1 * attack),
  };
});

export default table(
  {
    int: 'level effect_1008 effect_1022 effect_1023 effect_1001 effect_1003 effect_1005',
    number: 'hp attack def speed',
  },
  [...stages, ...range(roleLevels).map(formationLevel), ...goldLevels],
);
