import { type Bound, type mapsystem, TILE } from '#battle/map/mapsystem';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** The ground has few details: fewer pixels are enough. */
export const SOFT = 0.7;
/** Tiles from one way to the next, and from one water to the next: nearly always one of them is in view. */
const STRIDE = 4;
/** Half of the largest picture. */
const REACH = 140;
/** From the joint of two pieces of a way to the middle of one. */
const BEND = 32;
/** How far a small thing lies off the middle of its tile. */
const ASIDE = 105;

const turn = (value: number, count: number) => ((value % count) + count) % count;

/** A random number that is always the same for a place. */
const roll = (column: number, row: number): number => {
  const mixed = Math.imul((column * 73856093) ^ (row * 19349663), 0x45d9f3b);
  return (mixed ^ (mixed >>> 15)) >>> 1;
};

/**
 * What the hero passes. Landmarks are part of their tiles; ways run up between two columns of them, waters across between
 * two rows, and small things lie about. Columns and rows count from the middle of the map.
 */
export class sights {
  readonly #way: Stamp | undefined;
  readonly #water: Stamp | undefined;
  readonly #bridge: Stamp | undefined;
  readonly #things: readonly (Stamp | undefined)[];
  /** The tiles without a hedge. */
  readonly #inside: Bound;
  /** Lands begin at different places of the same pattern. */
  readonly #shift: number;

  constructor({ mapRow: rows, mapCol: columns, land }: mapsystem['data'], sheet: Sheet) {
    const picture = (name: string) => sheet.picture(`ground/${land}/${name}`, SOFT);
    [this.#way, this.#water, this.#bridge] = ['way', 'water', 'bridge'].map(picture);
    this.#things = [0, 1, 2].map((i) => picture(`thing-${i}`));
    const least = (count: number) => (count ? 1 - Math.floor(count / 2) : Number.NEGATIVE_INFINITY);
    const most = (count: number) => (count ? Math.ceil(count / 2) - 2 : Number.POSITIVE_INFINITY);
    this.#inside = { left: least(columns), right: most(columns), bottom: least(rows), top: most(rows) };
    this.#shift = (land.charCodeAt(0) || 0) % 7;
  }

  /** How dense a place is, from -2 to 2: dense parts and open ones take turns. */
  #density(column: number, row: number): number {
    const at = column + this.#shift;
    return Math.sin(1.3 * at + 0.9 * row) + Math.sin(1.1 * row - 0.7 * at);
  }

  /** Which variant of a tile lies in a place. Variant 0 is empty, and neighbours differ. */
  tileAt(column: number, row: number, count: number): number {
    // The battle begins among landmarks.
    if (count === 1 || (row && this.#density(column, row) < -1.1)) return 0;
    return 1 + turn(column + this.#shift - row, count - 1);
  }

  /** `x` and `y`: the lower left corner of the tile in the middle. */
  draw(swarm: Swarm, { left, right, top, bottom }: Readonly<Bound>, x: number, y: number): void {
    const inside = this.#inside;
    const [first, last] = [Math.floor((left - REACH - x) / TILE), Math.floor((right + REACH - x) / TILE)];
    const [low, high] = [Math.floor((bottom - REACH - y) / TILE), Math.floor((top + REACH - y) / TILE)];
    const isWet = (row: number) => turn(row, STRIDE) === 1 && row > inside.bottom && row <= inside.top;
    for (let row = low; row <= high; row++) {
      if (!isWet(row)) continue;
      for (let column = first; column <= last; column++) {
        swarm.put(this.#water, x + (column + 0.5) * TILE, y + row * TILE, 1.002);
      }
    }
    for (let column = first; column <= last; column++) {
      if (turn(column, STRIDE) || column <= inside.left || column > inside.right) continue;
      for (let row = low; row <= high; row++) {
        const side = roll(column, row) % 2 ? 1 : -1;
        swarm.put(this.#way, x + column * TILE + BEND * side, y + (row + 0.5) * TILE, side, 1.002);
      }
      for (let row = low; row <= high; row++) {
        if (isWet(row)) swarm.put(this.#bridge, x + column * TILE, y + row * TILE, 1);
      }
    }
    for (let row = Math.min(high, inside.top); row >= Math.max(low, inside.bottom); row--) {
      for (let column = Math.max(first, inside.left); column <= Math.min(last, inside.right); column++) {
        if (!isWet(row)) this.#strew(swarm, column, row, x + (column + 0.5) * TILE, y + row * TILE);
      }
    }
  }

  #strew(swarm: Swarm, column: number, row: number, x: number, y: number): void {
    const [dice, density] = [roll(column, row), this.#density(column, row)];
    if (density < 0 && dice & 512) return;
    const aside = dice & 256 ? ASIDE : -ASIDE;
    swarm.put(this.#things[turn(column + row, 3)], x + aside, y, 1);
    if (density > 0.7) swarm.put(this.#things[turn(column + row + 1, 3)], x - aside, y - 50, 1);
  }
}
