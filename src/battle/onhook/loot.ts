import type { Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';
import { easings } from '#engine/time/easing';

/** Seconds that it jumps out of the foe, lies there, and flies to its goal. */
const JUMP = 0.4;
const REST = 0.15;
const FLIGHT = 0.45;

interface Point {
  x: number;
  y: number;
}

interface Piece extends Point {
  stamp: Stamp | undefined;
  scale: number;
  /** How far from the foe it jumps. */
  side: number;
  age: number;
  goal: () => Point;
  gathered: (() => void) | undefined;
}

/** Seconds that ink stays on the road. */
const DRY = 3;
const INK = 0x14202c;

/** What foes leave: ink on the road, coins for the chest, pearls for the hero. */
export class loot {
  readonly #pieces: Piece[] = [];
  readonly #blots: { stamp: Stamp | undefined; x: number; y: number; age: number }[] = [];

  spill(stamp: Stamp | undefined, x: number, y: number): void {
    this.#blots.push({ stamp, x, y, age: 0 });
  }

  drawInk(swarm: Swarm, dt: number, passed: number): void {
    for (const blot of this.#blots) {
      blot.age += dt;
      blot.x -= passed;
      const size = Math.min(1, 5 * blot.age) * 0.9;
      swarm.put(blot.stamp, blot.x, blot.y, size, 0.26 * size, 0, INK, 0.5 * (1 - blot.age / DRY));
    }
    if (this.#blots[0]?.age > DRY) this.#blots.shift();
  }

  drop(stamp: Stamp | undefined, scale: number, x: number, y: number, goal: () => Point, gathered?: () => void): void {
    const [side, age] = [90 * (Math.random() - 0.4), -0.1 * Math.random()];
    this.#pieces.push({ stamp, scale, x, y, side, age, goal, gathered });
  }

  draw(swarm: Swarm, dt: number, passed: number): void {
    let kept = 0;
    for (const piece of this.#pieces) {
      piece.age += dt;
      piece.x -= passed;
      if (piece.age < JUMP + REST + FLIGHT) {
        this.#pieces[kept++] = piece;
        if (piece.age > 0) put(swarm, piece);
      } else piece.gathered?.();
    }
    this.#pieces.length = kept;
  }
}

function put(swarm: Swarm, { stamp, scale, x, y, side, age, goal }: Piece): void {
  const jump = Math.min(1, age / JUMP);
  const fromX = x + side * jump;
  const fromY = y + 90 * Math.sin(jump * Math.PI) * (1 - 0.3 * jump);
  const way = easings.quadIn(Math.max(0, age - JUMP - REST) / FLIGHT);
  const end = way ? goal() : { x: 0, y: 0 };
  swarm.put(stamp, fromX + (end.x - fromX) * way, fromY + (end.y - fromY) * way, scale * (1 - 0.2 * way));
}
