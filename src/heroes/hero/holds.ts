import type { petdata } from '#heroes/hero/petdata';

/** Each returns the reason if a hero is needed and can't be given away now; features add theirs in `register.ts`. */
export const holds: ((hero: petdata) => string | undefined)[] = [];

export const heldBy = (hero: petdata): string | undefined => holds.map((tell) => tell(hero)).find((reason) => reason);
