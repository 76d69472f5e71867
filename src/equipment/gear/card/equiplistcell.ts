import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { gearSlot, gearslot } from '#equipment/gear/gearslot';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Slots a row. */
export const SLOTS = 4;
/** Tab of the gems. */
const GEMS = 2;

/** A row of the hero's slots; a tap on a piece opens its gems. */
export class equiplistcell extends basecomponent {
  text_row!: Label;
  node_slots!: Node;

  setData(row: number, slots: readonly equipslotdata[]): void {
    this.text_row.text = row + 1;
    for (const [i, place] of this.node_slots.parts(gearslot).entries()) {
      place.show(slots[i]);
      place.icon_piece.enableIconClick(() =>
        scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.EQUIP_GENIUS, { index: slots[i].svrID, pageIdx: GEMS }),
      );
    }
  }
}

export const listCell = (): Node =>
  sprite(
    'equiplistcell',
    'ui/row/dark',
    { size: [680, 170], with: part(equiplistcell) },
    nightText('text_row', '', { at: [-310, 0], fontSize: 34, bold: true, color: colour.straw }),
    node('node_slots', {}, ...Array.from({ length: SLOTS }, (_, i) => gearSlot({ at: [148 * i - 202, 18] }, true))),
  );
