import { clientdb } from '#data/tables/clientdb';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { bondSupport } from '#heroes/hero/support';

export const BONDS = [1, 2, 3, 4] as const;

export interface Bond {
  name: string;
  /** Ids of the other members: the present ones, and those of the last roll, which the player can save. */
  pet1: readonly number[];
  pet2: readonly number[];
  /** Whether the hero's owner has the hero with this id, too. */
  isThere(id: number): boolean;
  isActive: boolean;
  canBecomeActive: boolean;
}

export const hasJoined = (id: number): boolean => petmanager.instance.hasPet(id);

/** The bonds that a hero has so far. For another player's hero, `isThere` tells whom that player has. */
export function bondsOf(hero: petdata, isThere = hasJoined): Bond[] {
  const names = clientdb.instance.getData('petdestiny')![hero.getBase().ID];
  return hero.getData().destiny_list.map(({ pet1, pet2 }, i) => ({
    name: names[`name${BONDS[i]}`],
    pet1,
    pet2,
    isThere,
    isActive: pet1.length > 0 && pet1.every(isThere),
    canBecomeActive: pet2.length > 0 && pet2.every(isThere),
  }));
}

const BEST = 7;

/** The lowest quality among these heroes; without any, the highest one. */
export const plainest = (heroes: readonly number[]): number =>
  Math.min(BEST, ...heroes.map((id) => clientdb.instance.getData('pet')![id].baseQuality));

/** Describes the effect of a bond with these heroes. */
export const bondText = (partners: readonly number[]): string =>
  `助战+${bondSupport(partners, clientdb.instance.rows('petpanorama')) / 100}%`;
