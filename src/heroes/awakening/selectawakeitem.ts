import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { type AwakePick, copiesFor, countPicks, type Material } from '#heroes/awakening/awakening';
import { isHeroCard, replaces } from '#heroes/hero/herocards';
import { jadesOf } from '#heroes/hero/jades';
import { countOf } from '#ui/icons/recordof';
import { type choicelist, MOST_CHOICES } from '#ui/lists/choicelist';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/team/selectawakeItem': selectawakeitem;
  }
}

interface Requirement extends Material {
  needNum: number;
  callBack: (picks: AwakePick[], total: number) => void;
}

/** Something to pick: the object that is shown, and what the pick would be. */
interface Offer {
  id: number;
  count: number;
  petID?: number;
}

const tips = tipsmanager.instance;
const CAMPS = [1, 2, 3, 4];

/** Material for a hero's awakening: cards, and copies of heroes. */
export class selectawakeitem extends basetip {
  text_num!: Label;
  text_empty!: Label;
  lv_item!: choicelist;
  btn_ok!: Button;
  #wanted!: Requirement;
  #picks: AwakePick[] = [];
  #offers: readonly Offer[] = [];

  override receive(wanted: Requirement): void {
    this.#wanted = wanted;
    this.#picks = wanted.choose[wanted.idx] ?? [];
    const copies = copiesFor(wanted).map((hero) => ({ id: hero.getBase().ID, count: 1, petID: hero.getID() }));
    this.#offers = [...cardsFor(wanted), ...copies];
    this.text_empty.node.active = !this.#offers.length;
    const hero = clientdb.instance.find('pet', { ID: wanted.itemID });
    if (hero?.soulItem) {
      const { held, need } = jadesOf(hero);
      this.text_empty.text = `集齐魂玉，可再召来一位${hero.name}（${held}/${need}）`;
    }
    this.setCanTouchMask(false);
    this.onPress(this.btn_ok, this.hide);
    this.redraw();
    this.frame!.fitList(this.lv_item, MOST_CHOICES);
  }

  override redraw(): void {
    const chosen = this.#offers.flatMap((offer, i) => (this.#pickOf(offer) ? i : []));
    const goods = this.#offers.map(({ id, count }) => ({ id, count: count > 1 ? count : 0 }));
    this.lv_item.showChoices(goods, chosen, (index) => this.#touch(this.#offers[index]));
    this.text_num.text = `${text(203867)}${this.#total}/${this.#wanted.needNum}`;
  }

  get #total(): number {
    return countPicks(this.#picks);
  }

  #pickOf({ id, petID }: Offer): AwakePick | undefined {
    return this.#picks.find((pick) => (petID ? pick.petID === petID : 'itemID' in pick && pick.itemID === id));
  }

  #touch(offer: Offer): void {
    const picked = this.#pickOf(offer);
    const missing = this.#wanted.needNum - this.#total;
    if (picked) this.#picks.splice(this.#picks.indexOf(picked), 1);
    else if (missing <= 0) {
      tips.refuse(text(203901));
      return;
    } else {
      const count = Math.min(offer.count, missing);
      this.#picks.push(offer.petID ? { petID: offer.petID, count: 1 } : { itemID: offer.id, count });
      tips.flyMsg(text(203902, count));
    }
    this.redraw();
    this.#wanted.callBack(this.#picks, this.#total);
  }
}

/** The card that is asked for comes first. */
function cardsFor({ itemID }: Requirement): Offer[] {
  if (kindOf(itemID) !== commondefine.T_ITEM) return [];
  const family = isHeroCard(itemID) ? CAMPS.map((camp) => itemID - (itemID % 10) + camp) : [];
  const cards = [itemID, ...family.filter((id) => id !== itemID && replaces(id, itemID))];
  return cards.map((id) => ({ id, count: countOf(id) })).filter(({ count }) => count > 0);
}
