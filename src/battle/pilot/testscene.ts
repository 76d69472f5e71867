import bodies from '#battle/enemy/bodies';
import { angleOf, cosOf, sinOf } from '#engine/angles';
import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import type { Skeleton } from '#engine/skeleton/skeleton';
import { spinemanager } from '#ui/skeletons/spinemanager';

const COPIES = 200;
/** px a second. */
const SPEED = 180;
const AREA = { width: 720, height: 1280 };
/** Two of them push each other apart when they are nearer than this, px. */
const APART = 60;
const PUSH = 0.5;
const DAMPING = 0.9;
const { radius: RADIUS } = bodies.beetle;
const [TOUCHING, FREE] = [0x55ff55, 0xffffff];

interface Walker {
  node: Node;
  skeleton: Skeleton;
  angle: number;
  /** px to its aim. */
  left: number;
}

const place = (size: number) => Math.floor(Math.random() * size) - size / 2;

/** For development: many figures walk about, push each other apart, and turn green where they touch. */
export class testscene extends Component {
  node_test!: Node;
  readonly #walkers: Walker[] = [];

  override onLoad(): void {
    for (let i = 0; i < COPIES; i++) {
      spinemanager.instance.createModel('model/enemy', 'beetle', (made) => {
        if (!made || !this.valid) return;
        this.node_test.add(made).setPosition(place(AREA.width), place(AREA.height));
        made.setAnimation(0, 'run', true);
        const walker = { node: made, skeleton: made.getSkeleton(), angle: 0, left: 0 };
        aim(walker);
        this.#walkers.push(walker);
      });
    }
  }

  override update(dt: number): void {
    for (const walker of this.#walkers) walk(walker, SPEED * dt);
    for (const walker of this.#walkers) this.#part(walker);
    // Who stands further up stands behind.
    this.#walkers.sort((a, b) => b.node.y - a.node.y || b.node.x - a.node.x);
    for (const [i, { node }] of this.#walkers.entries()) node.siblingIndex = i;
  }

  #part({ node, skeleton }: Walker): void {
    let [x, y, touches] = [0, 0, false];
    for (const { node: other } of this.#walkers) {
      const distance = Math.hypot(node.x - other.x, node.y - other.y);
      if (other === node || distance >= APART) continue;
      const angle = distance ? angleOf(node.x - other.x, node.y - other.y) : Math.floor(1 + Math.random() * 359);
      x += cosOf(angle) * PUSH * (APART - distance);
      y += sinOf(angle) * PUSH * (APART - distance);
      touches ||= distance < 2 * RADIUS;
    }
    node.setPosition(node.x + DAMPING * x, node.y + DAMPING * y);
    skeleton.color = touches ? TOUCHING : FREE;
  }
}

function aim(walker: Walker): void {
  const [x, y] = [place(AREA.width) - walker.node.x, place(AREA.height) - walker.node.y];
  walker.angle = angleOf(x, y);
  walker.left = Math.hypot(x, y);
}

function walk(walker: Walker, way: number): void {
  const { node, angle } = walker;
  node.setPosition(node.x + cosOf(angle) * way, node.y + sinOf(angle) * way);
  walker.left -= way;
  if (walker.left <= 0) aim(walker);
}
