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

/** So many cards, or a copy of a hero by its server id. */
export type AwakePick = { itemID: number; count: number; petID?: undefined } | { petID: number; count: 1 };

/** Something that an awakening asks for and the player chooses. */
export interface Material {
  /** A hero's row, or a card that stands for many. */
  itemID: number;
  /** Who awakens. */
  pet: petdata;
  /** What was picked for each material; `idx` is this one's number. */
  choose: Record<number, AwakePick[]>;
  idx: number;
}

/** Whether the player chooses what is given for it. */
export const isChosen = (material: number): boolean => kindOf(material) === commondefine.T_PET || isHeroCard(material);

/** A hero's next awakening; nothing at the way's end. */
export const nextAwakening = (hero: petdata): Row<'petstarlv'> | null =>
  clientdb.instance.getStarLv(hero.getBase().ID, hero.getAwake() + 1);

export const materialsOf = (awakening: Row<'petstarlv'> | null): Cost[] =>
  costs(awakening, 'itemID#', 'itemNum#', MOST);

/** Copies that may be given: nobody who has none, who is needed elsewhere, or who is given for something else. */
export function copiesFor({ itemID, pet, choose, idx }: Material): petdata[] {
  const elsewhere = Object.entries(choose).flatMap(([slot, picks]) => (Number(slot) === idx ? [] : picks));
  return petmanager.instance
    .getCopies()
    .filter((hero) => hero !== pet && !heldBy(hero) && asksFor(itemID, hero.getBase()))
    .filter((hero) => !elsewhere.some(({ petID }) => petID === hero.getID()));
}

/** His copies are all alike, and cards are for nothing else: they are chosen from the start. */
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

/** Everything for his next awakening is there, copies of others among it. */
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
