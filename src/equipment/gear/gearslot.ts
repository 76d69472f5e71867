import type { Node } from '#engine/node';
import { node, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { isRedPointByEquip } from '#equipment/gear/waiting';
import { nightText } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { uihelper } from '#ui/uihelper';

/** Makes room in the upper corners of a piece's icon for level, grade and suit. */
export const clearCorners = ({ img_icon }: c_icon): void => {
  img_icon.node.setPosition(3, -5).scale = 0.84;
};

/** One of the hero's places for a piece of equipment. */
export class gearslot extends basecomponent {
  icon_piece!: c_icon;
  text_name!: Label;
  /** Absent: the player hasn't got this place yet. */
  slot: equipslotdata | undefined;
  /** The piece and its growth when it was last drawn. */
  #shown = '';

  override onLoad(): void {
    super.onLoad();
    clearCorners(this.icon_piece);
  }

  /** A piece that is new or has grown since the last call gets a light effect. */
  show(slot: equipslotdata | undefined): void {
    this.slot = slot;
    this.active = !!slot;
    if (!slot) return;
    const piece = slot.equip;
    if (piece) this.icon_piece.setItem(piece);
    else this.icon_piece.showAdd();
    this.text_name.text = piece?.name ?? '';
    this.text_name.color = uihelper.instance.getLabelColorByQuality(piece?.getQuality() ?? 1, 1);
    this.mark();
    const grown = [piece?.getID(), piece?.qualityLevel, slot.level, slot.star, slot.soullevel].join();
    if (this.#shown && grown !== this.#shown) burst(this.node, 150);
    this.#shown = grown;
  }

  mark(): void {
    showRedPoint(this.node, [41, 40], !!this.slot && isRedPointByEquip(this.slot));
  }
}

/** `named`: the piece's name stands beneath. */
export const gearSlot = (place: Place, named = false): Node =>
  node(
    'gearslot',
    { size: [96, 96], ...place, with: part(gearslot) },
    itemIcon('icon_piece'),
    nightText('text_name', '', { at: [0, -64], size: [116, 28], fontSize: 20, bold: true, active: named }),
  );
