// The three ways in which special equipment grows, as its pages show them.
import type { Cost } from '#data/tools/costs';
import { type Effect, priceOf, specialequipmanager } from '#equipment/special/specialequipmanager';
import type { petdata } from '#heroes/hero/petdata';
import { Server } from '#net/link/csdefmanager';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

export interface Step {
  /** Texts: the title, and the button. */
  readonly title: number;
  readonly words: number;
  isTop(hero: petdata): boolean;
  costs(hero: petdata): readonly Cost[];
  effects(hero: petdata): readonly [now: readonly Effect[], next: readonly Effect[]];
  /** The highest level, where the step raises it. */
  caps?(hero: petdata): readonly [now: number, next: number];
  send(hero: petdata): boolean;
}

const specials = specialequipmanager.instance;
const nextStar = (hero: petdata) => specials.getCurStarCfg(hero, specials.getSpecialEquip(hero).star + 1);

export const level: Step = {
  ...{ title: 400308, words: 400302 },
  isTop: (hero) => specials.getSpecialEquip(hero).grade >= (specials.getCurQualityCfg(hero)?.maxLv ?? 0),
  costs: (hero) => priceOf(specials.getGradeCostCfg(hero)),
  effects(hero) {
    const { grade } = specials.getSpecialEquip(hero);
    return [specials.getGradeEffectData(hero), specials.getGradeEffectData(hero, grade + 1)];
  },
  send: (hero) => Server.SpecialEquip.intensify(hero.getID()),
};

/** Replaces `level` when the stage's highest level is reached. */
export const surmount: Step = {
  ...{ title: 400312, words: 400304 },
  isTop: () => false,
  costs: (hero) => priceOf(specials.getCurQualityCfg(hero)),
  effects(hero) {
    const { grade, quality } = specials.getSpecialEquip(hero);
    return [specials.getGradeEffectData(hero), specials.getGradeEffectData(hero, grade, quality + 1)];
  },
  caps(hero) {
    const { quality } = specials.getSpecialEquip(hero);
    const [now = 0, next = now] = [quality, quality + 1].map((stage) => specials.getCurQualityCfg(hero, stage)?.maxLv);
    return [now, next];
  },
  send: (hero) => Server.SpecialEquip.brokenMirror(hero.getID()),
};

export const star: Step = {
  ...{ title: 400317, words: 400303 },
  isTop: (hero) => !nextStar(hero),
  costs: (hero) => priceOf(nextStar(hero)),
  effects(hero) {
    const { star } = specials.getSpecialEquip(hero);
    return [specials.getStarEffectData(hero), specials.getStarEffectData(hero, star + 1)];
  },
  send: (hero) => Server.SpecialEquip.awake(hero.getID()),
};

/** The values before and after a step, by attribute. */
export function changesOf(now: readonly Effect[], next: readonly Effect[]): AttributeChange[] {
  const find = (list: readonly Effect[], type: number) =>
    list.find(({ effectType }) => effectType === type)?.effectValue;
  const types = new Set([...now, ...next].map(({ effectType }) => effectType));
  return [...types].map((type) => ({ type, cur: find(now, type) ?? 0, next: find(next, type) }));
}
