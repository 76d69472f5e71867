import type { PicturePath } from '#art/picture';
import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';

type Outlook = PicturePath extends infer Path ? (Path extends `ui/outlook/${infer Name}` ? Name : never) : never;

/** Lets its node swing like a lantern. */
class sway extends Component {
  override start(): void {
    const angle = this.node.x > 0 ? 3 : -3;
    this.node.angle = angle;
    tween(this.node).to(2.2, { angle: -angle }, breath).to(2.2, { angle }, breath).forever().start();
  }
}

const breath = { ease: 'sineInOut' } as const;

export const lantern = (x: number, y: number, scale = 0.8): Node =>
  node(
    '',
    { at: [x, y], scale, with: part(sway) },
    sprite('', 'effect/glow', { at: [0, -45], size: [190, 190], color: 0xffa040, opacity: 120 }),
    sprite('', 'effect/lantern', { at: [0, -45] }),
  );

/** Continues the wall's colour on screens that are higher than the wall. */
const beyond = (y: number) => sprite('', 'ui/mask/white', { at: [0, y], size: [960, 200], color: 0x0f212e });

/** The middle of the gate's opening, which is 436 wide. */
export const GATE = [0, 270] as const;

/** The background of upgrade screens: a wall with a round opening, and the landscape behind it. */
export const moonGate = (outlook: Outlook): Node =>
  node(
    'moongate',
    {},
    sprite('img_outlook', `ui/outlook/${outlook}`, { at: GATE }),
    sprite('img_gate', 'ui/scene/gate', { at: [0, 2] }),
    beyond(900),
    beyond(-896),
    lantern(-214, 500),
    lantern(214, 500),
  );
