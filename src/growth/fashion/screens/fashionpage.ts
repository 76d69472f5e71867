import { FASHION_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import type { FashionSubject } from '#growth/fashion/preview';
import { fashioninfocell } from '#growth/fashion/screens/fashioninfocell';
import { features } from '#main/features';
import { caption } from '#ui/blocks';
import type { pxlistview } from '#ui/lists/pxlistview';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const fashions = fashionmanager.instance;
const MEMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** All fashions of a type; the view shows the one that is touched, alone or with its whole suit. */
export class fashionpage extends basepagecontent {
  lv_icon!: pxlistview;
  btn_showsuit!: Button;
  btn_suit!: Button;
  #subject: FashionSubject | undefined;
  #chosen: fashiondata | undefined;
  #showsSuit = false;
  /** What is worn and tried on, by type. */
  #outfit: (number | undefined)[] | undefined;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_suit, () => tipsmanager.instance.showTip('prefab/fashion/fashionreasontip'));
    this.onPress(this.btn_showsuit, () => {
      this.#showsSuit = !this.#showsSuit;
      caption(this.btn_showsuit, text(this.#showsSuit ? 411715 : 411714));
      this.#preview();
    });
  }

  override updatePage(subject: FashionSubject): void {
    const { type1, type2 } = this.#subject ?? {};
    this.#subject = subject;
    this.#outfit ??= wornOutfit();
    this.redraw();
    if (type1 !== subject.type1 || type2 !== subject.type2) this.lv_icon.scrollToTop();
  }

  override redraw(): void {
    if (!this.#subject) return;
    const { type1, type2 } = this.#subject;
    this.lv_icon.show(fashions.getFashionListByType(type1, type2), fashioninfocell, (cell, fashion) => {
      cell.setData(fashion);
      cell.setSelect(fashion.baseID === this.#chosen?.baseID);
      cell.setCallBack((one) => this.#choose(one));
    });
    showRedPoint(this.btn_suit.node, [58, 28], fashions.isCanActiveReason());
  }

  #choose(fashion: fashiondata): void {
    this.#chosen = fashion;
    this.#outfit![fashion.type1] = fashion.baseID;
    this.#preview();
    this.redraw();
  }

  #preview(): void {
    const outfit = this.#outfit!;
    const suit = this.#showsSuit && this.#chosen ? suitOf(this.#chosen) : [];
    // Where nothing is worn, 0 brings the default look back when the suit is hidden again.
    for (const { type1 } of suit) outfit[type1] ??= 0;
    const shown = [...outfit];
    for (const { type1, ID } of suit) shown[type1] = ID;
    this.#subject!.callBack({ showSuit: this.#showsSuit, showFashionList: shown, selFashion: this.#chosen });
  }
}

/** Fashions that the hero wears, by type; weapons only if they are of the type in use. */
function wornOutfit(): (number | undefined)[] {
  const outfit: (number | undefined)[] = [];
  for (const id of fashions.getUseFashionIDList()) {
    const { type1, type2 } = fashions.getFashionById(id)!;
    if (type1 !== FASHION_TYPE.WEAPON || type2 === features.weaponType()) outfit[type1] = id;
  }
  return outfit;
}

/** The other parts of a fashion's suit. */
function suitOf({ suitID, type1 }: fashiondata) {
  const db = clientdb.instance;
  const row = db.getData('fashionsuit')?.[suitID];
  const members = MEMBERS.flatMap((n) => db.getData('fashion')?.[row?.[`needFashionId${n}`] ?? 0] ?? []);
  return members.filter(
    (one) => one.type1 !== type1 && (one.type1 !== FASHION_TYPE.WEAPON || one.type2 === features.weaponType()),
  );
}
