import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { type FashionType, fashionTypes } from '#growth/fashion/fashiontypes';
import type { FashionSubject } from '#growth/fashion/preview';
import { dress } from '#growth/fashion/screens/dress';
import { fashionslot, isFashionMarked } from '#growth/fashion/screens/fashionslot';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pedestal } from '#ui/growth/pedestal';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

const { FASHION_MAIN_VIEW, FASHION_INFO_LIST } = SYS_VIEW_ENUM;

/** The hero's wardrobe: a tap on a fashion tries it on. Each type has its own tabs, all with the same page. */
export class fashionview extends tabview {
  pedestal_hero!: pedestal;
  node_hero!: Node;
  node_slots!: Node;
  override sysID = FASHION_MAIN_VIEW;
  /** Indexes in `fashionTypes` and among the tabs of that type. */
  #type = -1;
  #tab = 0;

  override onLoad(): void {
    super.onLoad();
    this.#model.showPlayer();
    for (const slot of this.#slots) slot.icon_worn.enableIconClick(() => this.#chooseType(slot.index));
    this.tabs_pages.setTabClickFunc((tab) => {
      this.#tab = tab;
      this.choose(FASHION_INFO_LIST);
    });
    for (const event of [NET_EVT.FASHION_USE, NET_EVT.FASHION_OFF]) this.addEvt(event, this.#dressed);
  }

  /** Opens the first type that has a red point. */
  override receive(): void {
    this.#showSlots();
    const waiting = fashionTypes.findIndex((one) => one.isOpen() && markedTab(one) >= 0);
    this.#chooseType(Math.max(0, waiting));
  }

  override redraw(): void {
    this.#showSlots();
  }

  override updateRedPoint(): void {
    for (const slot of this.#slots) slot.mark();
    const { type, tabs = [] } = fashionTypes[this.#type] ?? {};
    for (const i of tabs.keys()) this.tabs_pages.redPointActive(i, isFashionMarked(type!, i + 1));
  }

  protected override subject(): FashionSubject {
    return {
      type1: fashionTypes[this.#type].type,
      type2: this.#tab + 1,
      callBack: ({ showFashionList = [] }) => dress(this.node_hero, showFashionList),
    };
  }

  get #model(): rolemodel {
    return this.node_hero.getComponent(rolemodel)!;
  }
  get #slots(): fashionslot[] {
    return this.node_slots.parts(fashionslot);
  }

  #chooseType(index: number): void {
    if (!fashionTypes[index].isOpen()) tipsmanager.instance.flyMsg(text(411711));
    else if (index !== this.#type) {
      this.#type = index;
      this.titleTabs(fashionTypes[index].tabs);
      this.tabs_pages.gotoTab(Math.max(0, markedTab(fashionTypes[index])), true);
      this.#showSlots();
    }
  }

  #showSlots(): void {
    for (const slot of this.#slots) slot.show(slot.index === this.#type);
    this.updateRedPoint();
  }

  /** Ends the preview: the hero shows what he wears now. */
  #dressed(): void {
    this.#model.showPlayer();
    this.pedestal_hero.grow();
    this.#showSlots();
  }
}

/** The first of its tabs with something to do, -1 without one. */
const markedTab = ({ type, tabs }: FashionType) => tabs.findIndex((_, i) => isFashionMarked(type, i + 1));
