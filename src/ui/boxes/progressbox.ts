import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

/** State of a box: not reached yet, ready to be taken, taken. */
export enum BOX {
  FAR = 1,
  READY = 2,
  TAKEN = 3,
}
export const boxState = (isTaken: boolean, isReached: boolean): BOX =>
  isTaken ? BOX.TAKEN : isReached ? BOX.READY : BOX.FAR;

const HOP = 14;

/** A chest above the number that opens it. It hops while it waits to be taken. */
export class progressbox extends basecomponent {
  node_light!: Node;
  img_box!: Sprite;
  node_tick!: Node;
  img_number!: Sprite;
  text_number!: Label;
  tint = '';
  state: BOX | undefined;

  show(number: string, state: BOX): void {
    this.text_number.text = number;
    this.img_number.picture = `ui/tag/${state === BOX.FAR ? 1 : 5}`;
    this.img_box.picture = `portrait/${state === BOX.TAKEN ? 'open-treasure-chest' : 'locked-chest'}@${this.tint}`;
    this.node_light.active = state === BOX.READY;
    this.node_tick.active = state === BOX.TAKEN;
    const { width, height } = this.node;
    showRedPoint(this.node, [0.42 * width, 0.5 * height], state === BOX.READY);
    if (state !== this.state) this.#move(state === BOX.READY);
    this.state = state;
  }

  #move(hops: boolean): void {
    const { node } = this.img_box;
    stopTweens(node);
    node.y = 0;
    if (!hops) return;
    const [up, down] = [{ ease: 'quadOut' }, { ease: 'quadIn' }] as const;
    tween(node).to(0.16, { y: HOP }, up).to(0.16, { y: 0 }, down).delay(1.2).forever().start();
  }
}

/** `below`: distance from its middle down to the number. */
export const progressBox = (
  name: string,
  at: readonly [number, number],
  size: number,
  tint: string,
  below: number,
): Node =>
  button(
    name,
    { at, size: [size, size], with: part(progressbox, { tint }) },
    node(
      'node_light',
      { at: [0, 4] },
      sprite('', 'effect/glow', { size: [2 * size, 2 * size], color: colour.gold }),
      sprite('', 'effect/rays', { size: [1.9 * size, 1.9 * size], color: colour.straw }),
    ),
    sprite('', 'effect/shadow', { at: [0, -0.43 * size], size: [size, 18] }),
    sprite('img_box', '', { size: [size, size] }),
    sprite('node_tick', 'ui/mark/tick', { at: [0.32 * size, -0.2 * size] }),
    sprite('img_number', 'ui/tag/1', { at: [0, -below], size: [74, 34] }),
    label('text_number', '', { at: [0, -below], size: [66, 30], fontSize: 22, bold: true }),
  );
