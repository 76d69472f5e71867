import { look } from '#engine/picture/sprite';
import type { Swarm } from '#engine/picture/swarm';
import type { Flipbook, Stand, Strip } from '#engine/skeleton/flipbook';

/** Factor on its size in battle. */
export const SIZE = 1.8;
/** Seconds of a recoil, of its white flash, and from the last blow until the foe is gone. */
const RECOIL = 0.22;
const FLASH = 0.09;
const FALL = 0.4;
/** px a second, towards the hero. */
const PACE = 90;

const [plain, white] = [look('none'), look('flash')];

/** One of a group that comes along the road. */
export class idlefoe {
  #strip: Strip;
  #animation = 'run';
  #time = Math.random() * 2;
  #recoil = 0;
  /** Seconds since it has fallen. */
  #fallen = 0;
  readonly #stand: Stand = {
    ...{ x: 0, y: 0, scaleX: -SIZE, scaleY: SIZE, angle: 0, tint: 0xffffff, alpha: 1, look: plain },
    rim: undefined,
  };

  constructor(
    readonly book: Flipbook,
    public x: number,
    readonly y: number,
    public lives: number,
  ) {
    this.#strip = book.strip(this.#animation);
  }

  get isGone(): boolean {
    return this.#fallen > FALL;
  }

  /** Moves it to its place before the hero; `passed`: px that the ground has moved. */
  come(dt: number, passed: number, place: number, isNext: boolean): void {
    this.#time += dt;
    this.#recoil = Math.max(0, this.#recoil - dt);
    const far = this.x - place;
    this.x = far > 0 ? Math.max(place, this.x - PACE * dt - passed) : Math.min(place, this.x + 2 * PACE * dt);
    // The first in the row raises its arm, but never strikes.
    this.#play(isNext && far < 1 && !this.#recoil ? 'windup' : 'run');
  }

  hurt(): void {
    this.#recoil = RECOIL;
    this.x += 16;
    this.lives--;
    if (!this.lives) this.#play('fail');
  }

  /** A fallen foe stays behind with the ground. */
  fall(dt: number, passed: number): void {
    this.#time += dt;
    this.#fallen += dt;
    this.#recoil = Math.max(0, this.#recoil - dt);
    this.x -= passed;
  }

  draw(swarm: Swarm): void {
    const stand = this.#stand;
    const back = Math.sin((this.#recoil / RECOIL) * Math.PI);
    stand.x = this.x + 14 * back;
    stand.y = this.y + 10 * back;
    stand.scaleX = -SIZE * (1 + 0.06 * back);
    stand.scaleY = SIZE * (1 - 0.12 * back);
    stand.angle = 12 * back;
    stand.look = this.#recoil > RECOIL - FLASH ? white : plain;
    stand.rim = this.#strip.rim;
    stand.alpha = 1 - Math.max(0, this.#fallen / FALL - 0.6) / 0.4;
    this.book.draw(swarm, this.#strip, this.#time, this.#animation === 'run', stand);
  }

  #play(animation: string): void {
    if (animation === this.#animation) return;
    this.#animation = animation;
    this.#strip = this.book.strip(animation);
    this.#time = 0;
  }
}
