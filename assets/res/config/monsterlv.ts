import { roleLevels } from './balance/curves';
import { expectedHero, formationLevel, heroAt } from './balance/expected';
import { shareFactor } from './balance/foes';
import { goldLevels } from './balance/goldbeasts';
import { range, table } from './balance/table';
import { TOGETHER } from './balance/waves';

/** Share of the hero's life that the touch of a plain foe takes; less in the first stages. */
const TOUCH = 0.04;
const weight = (step: number) => (step <= 10 ? 0.48 + 0.045 * (step - 1) : Math.min(0.9 + 0.02 * (step - 10), 1.5));

/** A hero with this share of the expected strength beats a plain foe with one hit of any first skill. */
const LEAST = 0.7;
/** The foes for the hero of a stage; `step` may lie between two stages. */
function stage(step: number, level = step) {
  const { attack, life, defence, element } = expectedHero(step);
  return {
    level,
    hp: Math.round(LEAST * (attack + element) * (1 + 0.002 * (step - 1))),
    attack: Math.round(TOUCH * weight(step) * life + 2.5 * defence),
    def: Math.round(0.1 * attack),
  };
}

/**
 * Some stages are harder than others because of their foes. These factors for life and blows even that out, with a row
 * for each chapter from the second on: no stage needs much more strength than the one before it, only a chapter's boss
 * a little more. Foes still get stronger with each stage.
 */
const shares = [
  [1, 1, 1, 1, 1, 1, 1, 0.94, 0.88, 0.8],
  [1.1, 1.1, 1.1, 1.09, 0.97, 0.89, 1.02, 0.94, 0.9, 0.92],
  [0.87, 0.8, 0.74, 0.88, 0.93, 0.86, 0.9, 0.83, 0.86, 0.96],
  [0.91, 0.86, 0.84, 0.79, 0.75, 0.72, 0.69, 0.72, 0.72, 0.69],
  [0.74, 0.71, 0.68, 0.71, 0.68, 0.75, 0.76, 0.78, 0.75, 0.72],
  [0.79, 0.76, 0.75, 0.78, 0.75, 0.73, 0.81, 0.78, 0.8, 0.9],
  [0.87, 0.84, 0.86, 0.83, 0.8, 0.78, 0.85, 0.82, 0.85, 0.82],
  [0.84, 0.82, 0.8, 0.81, 0.79, 0.85, 0.83, 0.81, 0.79, 0.77],
  [0.91, 0.9, 0.97, 0.95, 0.93, 0.91, 0.89, 0.87, 0.9, 0.88],
].flat();
function evenStage(step: number) {
  const row = stage(step);
  const share = shares[step - 11] ?? 1;
  return { ...row, hp: Math.round(row.hp * share), attack: Math.round(row.attack * share) };
}

/** Each chapter of the journey is made for a hero who is so many stages further in the main line. */
const CRUISE = 2.5;
/**
 * Some lands are harder because of their foes. These factors for life and blows make all lords equally hard, by
 * chapter. Between two rows they change evenly, so that no chapter is easier than the one before it.
 */
const mild = [
  [1, 1, 1],
  [4, 0.9, 0.95],
  [5, 0.72, 0.87],
  [8, 0.72, 0.87],
  [13, 0.85, 0.97],
  [18, 1, 0.84],
  [24, 0.95, 0.8],
  [30, 1, 0.92],
  [34, 1, 0.86],
  [40, 0.95, 0.9],
] as const;
function mildAt(chapter: number): number[] {
  const above = mild.findIndex(([at]) => at >= chapter);
  const [to, from] = [mild[above], mild[Math.max(0, above - 1)]];
  const share = (chapter - from[0]) / (to[0] - from[0] || 1);
  return [1, 2].map((column) => from[column] + share * (to[column] - from[column]));
}
function journey(chapter: number) {
  const row = stage(CRUISE * chapter, 31_000 + chapter);
  const [life, blows] = mildAt(chapter);
  const growth = Math.min(1 + 0.08 * (chapter - 1), 1.8);
  return { ...row, hp: Math.round(row.hp * growth * life), attack: Math.round(row.attack * blows) };
}

/** Factor for the life of foes that three players strike, compared with the stage for one player. */
const LIVES = 2.4;
function together(chapter: number) {
  const row = stage(10 * (chapter - 1) + TOGETHER.like, 32_000 + chapter);
  return { ...row, hp: Math.round(LIVES * row.hp) };
}

/** A blow of this percentage takes exactly that much of the hero's life, others nearly. `hp` is one plain blow. */
const BLOW = 14;
function worldBoss(roleLevel: number) {
  const { attack, life, defence, element, bonus } = heroAt(roleLevel);
  return {
    ...{ level: 10_000 + roleLevel, speed: 10_000, def: Math.round(0.1 * attack) },
    hp: Math.round((attack + element) * (1 + bonus / 10_000)),
    attack: Math.round(((BLOW / 100) * life + 2.5 * defence) / (shareFactor(BLOW) / 10_000)),
  };
}

export default table(
  {
    int: 'level effect_1008 effect_1022 effect_1023 effect_1001 effect_1003 effect_1005',
    number: 'hp attack def speed',
  },
  () => [
    ...range(100).map(evenStage),
    ...range(roleLevels).map(formationLevel),
    ...range(160).map(worldBoss),
    ...range(40).map(journey),
    ...range(10).map(together),
    ...goldLevels,
  ],
);
