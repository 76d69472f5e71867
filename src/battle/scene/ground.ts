import { type mapsystem, TILE } from '#battle/map/mapsystem';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** The ground is quiet: fewer pixels do. */
const SOFT = 0.7;
/** A strip of what lies beyond the map, px, and how far within the map it stands. */
const HORIZON = { width: 900, height: 225, scale: 0.75 };
const FOOT = 225;
/** It keeps quiet. */
const DUSK = 0xa9b8bc;

/** The tiles of the map that the camera sees. */
export class ground {
  /** By their place on the map, like the keys of a telephone. */
  readonly #tiles: readonly (readonly (Stamp | undefined)[])[];
  readonly #horizon: Stamp | undefined;

  constructor(
    readonly map: mapsystem,
    sheet: Sheet,
  ) {
    this.#tiles = map.data.mapSF.map((pictures) => pictures.map((path) => sheet.picture(path, SOFT)));
    this.#horizon = map.data.mapRow && map.data.horizon ? sheet.picture(map.data.horizon) : undefined;
  }

  draw(swarm: Swarm): void {
    const { mapRow: rows, mapCol: columns } = this.map.data;
    const { left, right, top, bottom } = this.map.getViewBound();
    // The middle of the map lies between two tiles when there is an even number of them.
    const [offsetX, offsetY] = [columns % 2 ? 0 : TILE / 2, rows % 2 ? 0 : TILE / 2];
    const first = Math.round((left - offsetX) / TILE);
    const last = Math.round((right - offsetX) / TILE);
    for (let row = Math.round((bottom - offsetY) / TILE); row <= Math.round((top - offsetY) / TILE); row++) {
      for (let column = first; column <= last; column++) {
        const pictures = this.#tiles[this.#key(column, row)];
        if (!pictures?.length) continue;
        // Always the same one in a place.
        const roll = Math.abs((column * 73856093) ^ (row * 19349663));
        // A hair larger, so that no gap shows between two.
        swarm.put(pictures[roll % pictures.length], column * TILE + offsetX, row * TILE + offsetY, 1.002);
      }
    }
    if (this.#horizon && top > this.map.mapBound.top - TILE) this.#drawHorizon(swarm, left, right);
  }

  /** The chapter's place closes the map off. */
  #drawHorizon(swarm: Swarm, left: number, right: number): void {
    const y = this.map.mapBound.top - FOOT + HORIZON.height / 2;
    for (let i = Math.floor(left / HORIZON.width); i * HORIZON.width < right; i++) {
      swarm.put(this.#horizon, (i + 0.5) * HORIZON.width, y, HORIZON.scale, undefined, 0, DUSK);
    }
  }

  /** 0 to 8: edges have tiles of their own. */
  #key(column: number, row: number): number {
    const { mapRow: rows, mapCol: columns } = this.map.data;
    const place = (at: number, count: number) => {
      if (!count) return 1;
      const first = -Math.floor(count / 2);
      return at <= first ? 0 : at >= first + count - 1 ? 2 : 1;
    };
    return place(column, columns) + 3 * (2 - place(row, rows));
  }
}
