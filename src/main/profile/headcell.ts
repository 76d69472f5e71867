import type { Node } from '#engine/node';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateeffect } from '#ui/skeletons/lateeffect';

interface State {
  face: number;
  frame: number;
  isLocked: boolean;
  isChosen: boolean;
  isWorn: boolean;
  choose: () => void;
}

/** A portrait in its frame, to choose. */
export class headcell extends basecomponent {
  node_face!: Node;
  node_lock!: Node;
  node_worn!: Node;
  #selection: lateeffect | undefined;

  setData({ face, frame, isLocked, isChosen, isWorn, choose }: State): void {
    const icon = this.node_face.getComponent(c_faceicon)!;
    icon.setData(face, false, null, undefined, frame);
    icon.enableIconClick(choose);
    icon.gray(isLocked);
    this.node_lock.active = isLocked;
    this.node_worn.active = isWorn;
    if (isChosen) this.#selection ??= new lateeffect(this.node_face, 'ui_select_2');
    this.#selection?.show(isChosen);
  }
}

export const headCell = (): Node =>
  node(
    'headcell',
    { size: [136, 140], with: part(headcell) },
    nested('node_face', faceicon),
    sprite('node_lock', 'ui/mark/lock', { at: [40, -38] }),
    sprite(
      'node_worn',
      'ui/pill/dark',
      { at: [0, -50], size: [88, 32] },
      label('', 203923, { fontSize: 20, bold: true, color: colour.cream }),
    ),
  );
