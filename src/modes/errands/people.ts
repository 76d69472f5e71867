import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { Person } from '#modes/errands/conditions';

/** Each returns the server ids of heroes who are out; features add theirs in their `register.ts`. */
export const out: (() => readonly number[])[] = [];

const personOf = (hero: petdata): Person => {
  const { quality, camp } = hero.getBase();
  return { id: hero.getID(), quality, camp, awake: hero.getAwake() };
};

/** The message when too few heroes fit. */
export const NOBODY = '空闲的武将不足，可召唤更多武将，或等待他们归来';

/** The player's heroes who could go somewhere now. */
export function atHome(): Person[] {
  const away = out.flatMap((tell) => tell());
  return petmanager.instance
    .getHeroes()
    .filter((hero) => !away.includes(hero.getID()))
    .map(personOf);
}
