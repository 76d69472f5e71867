import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, type Place, part } from '#engine/prefab';
import { hasJoined } from '#heroes/bonds/bonds';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const MOST = 3;

/** The members of a bond; those who haven't joined yet are grey. */
export class bondfaces extends basecomponent {
  show(members: readonly number[], canTouch = true, isThere = hasJoined): void {
    for (const [i, child] of this.node.children.entries()) {
      child.active = i < members.length;
      if (!child.active) continue;
      const icon = child.getComponent(c_icon)!;
      icon.setItemId(members[i]);
      icon.disabledTouch(!canTouch);
      if (!isThere(members[i])) icon.gray();
    }
  }
}

fieldTypes.faces = bondfaces;

/** Named `faces_...` it fills the field of the same name. */
export const bondFaces = (name: string, place: Place): Node =>
  row(
    name,
    { size: [0, 110], spacingX: 14, ...place, with: part(bondfaces) },
    ...Array.from({ length: MOST }, () => itemIcon('icon')),
  );
