import { NET_EVT } from '#data/events/eventdef';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Button } from '#engine/touch/button';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { gearslot } from '#equipment/gear/gearslot';
import { getIsRedPoint } from '#equipment/gear/waiting';
import type { pedestal } from '#ui/growth/pedestal';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { tabview } from '#ui/views/tabview';

const { EQUIP_ENHANCE, EQUIP_ONEKEY_ENHANCE, EQUIP_ADVANCE, EQUIP_SOUL, EQUIP_STAR } = NET_EVT;
const equipment = equipmanager.instance;
/** Colour of a piece's material by its grade. */
const MATERIALS =
  'green cream steel amber jade purple sky blue red sky jade red blue purple gold amber steel purple jade gold'.split(
    ' ',
  );

interface Opening {
  index?: number;
  pageIdx?: number;
  obtainCfg?: Row<'obtainway'>;
}

/** The screen where equipment grows: the player chooses a slot, and the pages are about the piece in it. */
export class equipview extends tabview {
  pedestal_piece!: pedestal;
  img_piece!: Sprite;
  node_slots!: Node;
  btn_info!: Button;
  override sysID = SYS_VIEW_ENUM.EQUIP_GENIUS;
  /** Empty when the view was opened for a slot without a piece. */
  #slot: equipslotdata | undefined;

  override onLoad(): void {
    super.onLoad();
    this.top_bar.setReturnClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM));
    for (const place of this.#places) {
      place.show(undefined);
      place.icon_piece.enableIconClick(() => place.slot && this.#choose(place.slot));
    }
    this.onPress(this.btn_info, () => {
      this.tabs_pages.markTab(-1);
      this.choose(SYS_VIEW_ENUM.EQUIP_INFO);
    });
    for (const event of [EQUIP_ENHANCE, EQUIP_ONEKEY_ENHANCE, EQUIP_ADVANCE, EQUIP_SOUL])
      this.addEvt(event, () => this.pedestal_piece.grow());
    this.addEvt(EQUIP_STAR, ({ state }) => state === 1 && this.pedestal_piece.grow());
  }

  /** `index`: the slot to begin with. With `obtainCfg` it is the first one for which that page has something to do. */
  override receive({ index, pageIdx, obtainCfg }: Opening): void {
    const slots = equipment.equipSlotList;
    const [page = 0] = obtainCfg?.jumpParam ?? [];
    const isMeant = ({ svrID, baseID, equip }: equipslotdata) =>
      index ? svrID === index : equip && getIsRedPoint(page, baseID);
    this.#showSlots();
    this.#choose(slots.find(isMeant) ?? slots[0]);
    super.receive({ pageIdx });
  }

  override redraw(): void {
    this.#showSlots();
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    super.updateRedPoint();
    for (const place of this.#places) place.mark();
  }

  protected override isMarked(sysID: number): boolean {
    return !!this.#slot && getIsRedPoint(sysID, this.#slot.baseID);
  }

  protected override subject(): equipslotdata | undefined {
    return this.#slot;
  }

  protected override updatePage(): void {
    if (this.#slot) super.updatePage();
  }

  get #places(): gearslot[] {
    return this.node_slots.parts(gearslot);
  }

  #showSlots(): void {
    const slots = equipment.equipSlotList;
    for (const [i, place] of this.#places.entries()) place.show(slots[i]);
  }

  #choose(slot: equipslotdata): void {
    if (!slot.equip) {
      tipsmanager.instance.flyMsg(text(411106));
      return;
    }
    this.#slot = slot;
    for (const place of this.#places) place.icon_piece.setChecked(place.slot === slot);
    const { icon, equipGrade } = slot.equip.getBase();
    this.img_piece.picture = `portrait/${icon}@${MATERIALS[equipGrade - 1]}`;
    this.updatePage();
    this.updateRedPoint();
  }
}
