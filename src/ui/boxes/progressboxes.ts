import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, node, type Place, part } from '#engine/prefab';
import { bar } from '#ui/blocks';
import { type BOX, progressBox, progressbox } from '#ui/boxes/progressbox';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';

export interface Box {
  /** The progress that opens it. */
  goal: number;
  state: BOX;
}

const TINTS = ['sky', 'jade', 'purple', 'gold', 'red'];
/** Distance from the middle of the boxes down to the bar. */
const BELOW = 54;

/** How far the bar is filled, 0 to 1: boxes stand at equal distances, and the bar reaches each one at its goal. */
export function reach(value: number, goals: readonly number[]): number {
  const next = goals.findIndex((goal) => value < goal);
  if (next < 0) return 1;
  const from = goals[next - 1] ?? 0;
  return (next + (value - from) / (goals[next] - from)) / goals.length;
}

/** A row of boxes that open one after the other, over the bar that leads to them. */
export class progressboxes extends basecomponent {
  bar_boxes!: ProgressBar;
  node_boxes!: Node;

  /** `unit` follows each number. */
  show(value: number, boxes: readonly Box[], press: (index: number) => void, unit = ''): void {
    const goals = boxes.map(({ goal }) => goal);
    fillBar(this.bar_boxes, reach(value, goals));
    this.node_boxes.children.forEach((node, i) => {
      node.active = i < boxes.length;
      if (!node.active) return;
      node.getComponent(progressbox)!.show(boxes[i].goal + unit, boxes[i].state);
      this.onPress(node, () => press(i));
    });
  }
}

fieldTypes.boxes = progressboxes;

/** The boxes get larger towards the last one. */
export function progressBoxes(name: string, count: number, width: number, place: Place = {}): Node {
  const tints = TINTS.slice(-count);
  const box = (tint: string, i: number) =>
    progressBox(`box_${i + 1}`, [((i + 1) / count - 0.5) * width, 0], i === count - 1 ? 98 : 76 + 5 * i, tint, BELOW);
  return node(
    name,
    { ...place, with: part(progressboxes) },
    bar('bar_boxes', 'gold', { at: [0, -BELOW], width: width + 8, height: 26 }),
    node('node_boxes', {}, ...tints.map(box)),
  );
}
