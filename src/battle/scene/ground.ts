import '#battle/art/ground';
import { type mapsystem, TILE } from '#battle/map/mapsystem';
import { SOFT, sights } from '#battle/scene/sights';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import type { Swarm } from '#engine/picture/swarm';

/** Tiles are a little larger than their place: some browsers leave gaps between neighbours. */
const SEAM = 1.01;
/** px and scale of a piece of the horizon, and how far it stands within the map. */
const HORIZON = { width: 900, height: 225, scale: 0.75 };
const FOOT = 225;
/** Darkens the horizon, so that it doesn't distract. */
const DUSK = 0xa9b8bc;

/** The tiles of the map that the camera sees. */
export class ground {
  /** By their place on the map, like `mapSF`. */
  readonly #tiles: readonly (readonly (Stamp | undefined)[])[];
  readonly #horizon: Stamp | undefined;
  readonly #sights: sights;

  constructor(
    readonly map: mapsystem,
    sheet: Sheet,
  ) {
    this.#tiles = map.data.mapSF.map((pictures) => pictures.map((path) => sheet.picture(path, SOFT)));
    this.#horizon = map.data.mapRow && map.data.horizon ? sheet.picture(map.data.horizon) : undefined;
    this.#sights = new sights(map.data, sheet);
  }

  draw(swarm: Swarm): void {
    const { mapRow: rows, mapCol: columns } = this.map.data;
    const view = this.map.getViewBound();
    const { left, right, top, bottom } = view;
    // The middle of the map lies between two tiles when there is an even number of them.
    const [offsetX, offsetY] = [columns % 2 ? 0 : TILE / 2, rows % 2 ? 0 : TILE / 2];
    const first = Math.round((left - offsetX) / TILE);
    const last = Math.round((right - offsetX) / TILE);
    for (let row = Math.round((bottom - offsetY) / TILE); row <= Math.round((top - offsetY) / TILE); row++) {
      for (let column = first; column <= last; column++) {
        const pictures = this.#tiles[this.#key(column, row)];
        if (!pictures?.length) continue;
        const picture = pictures[this.#sights.tileAt(column, row, pictures.length)];
        swarm.put(picture, column * TILE + offsetX, row * TILE + offsetY, SEAM);
      }
    }
    this.#sights.draw(swarm, view, offsetX - TILE / 2, offsetY - TILE / 2);
    if (this.#horizon && top > this.map.mapBound.top - TILE) this.#drawHorizon(swarm, left, right);
  }

  /** The chapter's landscape, beyond the upper edge of the map. */
  #drawHorizon(swarm: Swarm, left: number, right: number): void {
    const y = this.map.mapBound.top - FOOT + HORIZON.height / 2;
    for (let i = Math.floor(left / HORIZON.width); i * HORIZON.width < right; i++) {
      swarm.put(this.#horizon, (i + 0.5) * HORIZON.width, y, HORIZON.scale, undefined, 0, DUSK);
    }
  }

  /** Index in `mapSF`, 0 to 8. */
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
