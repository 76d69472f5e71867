import { expectedHero } from '#assets/res/config/balance/expected';
import type { Hero } from '#battle/entry/planbattle';
import { beastsAt } from '#battle/pilot/arsenalat';
import { initAttr } from '#heroes/power/attributes';

const SPEED = 220;

/** The hero that a player has by a stage; his instruments are `arsenalAt(stage)`. */
export function heroAtStage(stage: number): Hero {
  const { attack, life, defence, recovery, element } = expectedHero(stage);
  const elements = Object.fromEntries([1012, 1013, 1014, 1015, 1016].map((id) => [id, element]));
  const attr = initAttr({ 1: life, 2: attack, 3: defence, 1008: recovery, 1030: SPEED, ...elements });
  return { roleId: 1, level: stage, attr, beasts: beastsAt(stage) };
}
