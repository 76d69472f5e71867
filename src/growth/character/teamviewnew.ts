import { text } from '#data/text';
import type { Node } from '#engine/node';
import { equipmanager } from '#equipment/gear/equipmanager';
import { gearslot } from '#equipment/gear/gearslot';
import { artslot } from '#growth/arts/screens/artslot';
import { bag } from '#growth/bag/bag';
import { pieces, touchThing } from '#growth/bag/things';
import { entrances } from '#growth/character/entrances';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pxlistview } from '#ui/lists/pxlistview';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const equipment = equipmanager.instance;

/** The hero between eight pieces of equipment, the buttons to all that makes him stronger, and the bag. */
export class teamviewnew extends baseview {
  lv_icon!: pxlistview;
  node_hero!: Node;
  node_slots!: Node;
  node_arts!: Node;
  node_entrances!: Node;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    for (const place of this.#places) place.icon_piece.enableIconClick(() => explain(place));
    this.redrawSoon();
  }

  /** Also called when the player presses the button of this screen while it is open. */
  override receive(): void {
    this.lv_icon.node.getComponent(bag)!.toTop();
  }

  override redraw(): void {
    const slots = equipment.equipSlotList;
    for (const [i, place] of this.#places.entries()) place.show(slots[i]);
    this.updateRedPoint();
  }

  override updateRedPoint(): void {
    for (const place of this.#places) place.mark();
    for (const art of this.node_arts.children) art.getComponent(artslot)!.mark();
    this.node_entrances.getComponent(entrances)!.mark();
  }

  get #places(): gearslot[] {
    return this.node_slots.parts(gearslot);
  }
}

/** For an empty slot it offers pieces from the bag. */
function explain({ slot }: gearslot): void {
  if (slot?.equip) {
    tipsmanager.instance.showEquipInfoTip([slot.equip], slot.svrID, equipment.equipSlotList);
    return;
  }
  const best = pieces().find((piece) => slot?.equipType.includes(piece.type));
  if (best) touchThing(best);
  else tipsmanager.instance.flyMsg(text(411106));
}
