import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type Cost, costs } from '#data/tools/costs';
import { asksFor, isHeroCard } from '#heroes/hero/herocards';
import { heldBy } from '#heroes/hero/holds';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import { countOf } from '#ui/icons/recordof';

const MOST = 5;

/** A number of cards, or a copy of a hero by its server id. */
export type AwakePick = { itemID: number; count: number; petID?: undefined } | { petID: number; count: 1 };

/** A material of an awakening that the player chooses. */
export interface Material {
  /** Id of a hero, or of a card that can stand for several. */
  itemID: number;
  /** The hero who awakens. */
  pet: petdata;
  /** The picks for each material by its number; `idx` is the number of this one. */
  choose: Record<number, AwakePick[]>;
  idx: number;
}

/** Whether the player chooses what is given for it. */
export const isChosen = (material: number): boolean => kindOf(material) === commondefine.T_PET || isHeroCard(material);

/** A hero's next awakening; null after the last one. */
export const nextAwakening = (hero: petdata): Row<'petstarlv'> | null =>
  clientdb.instance.getStarLv(hero.getBase().ID, hero.getAwake() + 1);

export const materialsOf = (awakening: Row<'petstarlv'> | null): Cost[] =>
  costs(awakening, 'itemID#', 'itemNum#', MOST);

/** Copies that can be given for this material: none that is needed elsewhere or picked for another material. */
export function copiesFor({ itemID, pet, choose, idx }: Material): petdata[] {
  const elsewhere = Object.entries(choose).flatMap(([slot, picks]) => (Number(slot) === idx ? [] : picks));
  return petmanager.instance
    .getCopies()
    .filter((hero) => hero !== pet && !heldBy(hero) && asksFor(itemID, hero.getBase()))
    .filter((hero) => !elsewhere.some(({ petID }) => petID === hero.getID()));
}

/** The picks to begin with: copies of the hero, which are all alike, and cards, which have no other use. */
export function firstPicks(hero: petdata): Record<number, AwakePick[]> {
  const choose: Record<number, AwakePick[]> = {};
  for (const [i, { itemId, need }] of materialsOf(nextAwakening(hero)).entries()) {
    if (!isChosen(itemId)) continue;
    const copies = isHeroCard(itemId) ? [] : copiesFor({ itemID: itemId, pet: hero, choose, idx: i + 1 });
    const cards = Math.min(need, isHeroCard(itemId) ? countOf(itemId) : 0);
    choose[i + 1] = copies.slice(0, need).map((copy) => ({ petID: copy.getID(), count: 1 }));
    if (cards) choose[i + 1].push({ itemID: itemId, count: cards });
  }
  return choose;
}

export const countPicks = (picks: readonly AwakePick[] = []): number =>
  picks.reduce((sum, { count }) => sum + count, 0);

/** Whether the player has everything for the hero's next awakening, copies of other heroes included. */
export function canAwaken(hero: petdata): boolean {
  const next = nextAwakening(hero);
  if (!next || hero.getBigGrade() < next.lockGrade) return false;
  const choose = firstPicks(hero);
  return materialsOf(next).every(({ itemId, need }, i) => {
    if (!isChosen(itemId)) return countOf(itemId) >= need;
    const others = isHeroCard(itemId) ? copiesFor({ itemID: itemId, pet: hero, choose, idx: i + 1 }).length : 0;
    return countPicks(choose[i + 1]) + others >= need;
  });
}
