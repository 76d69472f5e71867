import type { petdata } from '#heroes/hero/petdata';

/** Each tells why a hero can't be given away now, if he is needed somewhere; features fill this in their `register.ts`. */
export const holds: ((hero: petdata) => string | undefined)[] = [];

export const heldBy = (hero: petdata): string | undefined => holds.map((tell) => tell(hero)).find((reason) => reason);
