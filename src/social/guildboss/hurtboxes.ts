import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, node, type Place, part } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { openBoxes } from '#social/guildboss/guildboss';
import { bar } from '#ui/blocks';
import { BOX, progressBox, progressbox } from '#ui/boxes/progressbox';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';

const STEP = 81;
/** Colours of the boxes, from the first on. */
export const TINTS = ['steel', 'sky', 'jade', 'green', 'purple', 'rose', 'gold', 'red'];

/** The boxes that damage opens; the bar reaches each of them at its number. */
export class hurtboxes extends basecomponent {
  bar_hurt!: ProgressBar;
  node_boxes!: Node;

  show(goals: readonly number[], damage: number): void {
    this.node_boxes.parts(progressbox).forEach((box, i) => {
      const state = damage >= goals[i] ? BOX.TAKEN : BOX.FAR;
      box.show(commontool.instance.intToString(goals[i], 10_000), state);
    });
    const open = openBoxes(goals, damage);
    const [from, to] = [goals[open - 1] ?? 0, goals[open] ?? Number.POSITIVE_INFINITY];
    const share = (damage - from) / (to - from);
    fillBar(this.bar_hurt, (open ? open - 0.5 + share : share / 2) / goals.length);
  }
}

fieldTypes.hurt = hurtboxes;

/** The servers open it themselves: there is nothing to press. */
function box(tint: string, i: number): Node {
  const made = progressBox(`btn_box_${i + 1}`, [(i - 3.5) * STEP, 10], 70, tint, 62);
  made.getComponent(Button)!.enabled = false;
  return made;
}

/** Named `hurt_...` it fills the field of the same name; 660 wide. */
export const hurtBoxes = (name: string, place: Place): Node =>
  node(
    name,
    { ...place, with: part(hurtboxes) },
    bar('bar_hurt', 'gold', { at: [0, -24], width: 8 * STEP, height: 16 }),
    node('node_boxes', {}, ...TINTS.map(box)),
  );
