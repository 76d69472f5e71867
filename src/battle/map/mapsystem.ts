import type { baseentity } from '#battle/entity/baseentity';
import type { MapData, Spot } from '#battle/map/mapdata';
import { mapitems } from '#battle/map/mapitems';
import { gathercomponent } from '#battle/world/gathercomponent';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { DESIGN } from '#engine/engine';

export interface Bound {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

const ORIGIN: Spot = { x: 0, y: 0 };
export const TILE = 512;
/** How much the zoom changes in a second. */
const ZOOM_SPEED = 0.2;
const LEAST_ZOOM = 0.5;
/** px outside of the view at which monsters appear. */
const AWAY = 30;

export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

const isIn = ({ left, right, bottom, top }: Readonly<Bound>, x: number, y: number): boolean =>
  x >= left && x <= right && y >= bottom && y <= top;

function keep(entity: { x: number; y: number }, { left, right, bottom, top }: Readonly<Bound>): void {
  entity.x = clamp(entity.x, left, right);
  entity.y = clamp(entity.y, bottom, top);
}

function cut(view: Bound, { left, right, bottom, top }: Readonly<Bound>): void {
  view.left = Math.max(view.left, left);
  view.right = Math.min(view.right, right);
  view.bottom = Math.max(view.bottom, bottom);
  view.top = Math.min(view.top, top);
}

/** The ground: its edges, and the camera that follows the hero over it. The map's middle is (0, 0). */
export class mapsystem extends gathercomponent {
  /** px that the camera shows at zoom 1; `gatherscene` sets it. */
  readonly screen = { width: DESIGN.width as number, height: DESIGN.height as number };
  readonly mapBound: Bound;
  /** What can be walked. */
  readonly #touchBound: Bound;
  /** Nobody can leave it while a boss lives. */
  fence: Readonly<Bound> | null = null;
  zoom = 1;
  cameraX = 0;
  cameraY = 0;
  #wanted = 1;
  /** Things to break. */
  readonly items: mapitems;
  readonly #view: Bound = { top: 0, bottom: 0, left: 0, right: 0 };

  constructor(
    battle: gathercontrol,
    readonly data: MapData,
  ) {
    super(battle);
    const width = (data.mapCol * TILE || Number.POSITIVE_INFINITY) / 2;
    const height = (data.mapRow * TILE || Number.POSITIVE_INFINITY) / 2;
    const { top, bottom, left, right } = data.boundOffset1;
    this.items = new mapitems(battle, data.mapItemDataList);
    this.mapBound = { top: height, bottom: -height, left: -width, right: width };
    this.#touchBound = { top: height - top, bottom: bottom - height, left: left - width, right: width - right };
  }

  get mapScale(): number {
    return this.#wanted;
  }
  /** The zoom that the camera goes to. */
  set mapScale(value: number) {
    this.#wanted = Math.max(value, this.#leastZoom);
  }
  /** A map is never smaller than the screen. */
  get #leastZoom(): number {
    const { screen, mapBound } = this;
    return Math.max(LEAST_ZOOM, screen.height / (2 * mapBound.top), screen.width / (2 * mapBound.right));
  }

  onTimer(dt: number): void {
    const change = ZOOM_SPEED * dt;
    this.zoom = Math.max(clamp(this.#wanted, this.zoom - change, this.zoom + change), this.#leastZoom);
    this.look();
    this.items.onTimer(dt);
  }

  /** Puts the camera on the hero, but not beyond the map's edges, or where the map fixes it. */
  look(): void {
    const { mapBound: map, screen, data } = this;
    const hero = data.camera ?? this.battle.rolesystem.getAnchor();
    if (!hero) return;
    if (data.camera) this.zoom = Math.min(1, screen.height / data.camera.height);
    const { zoom } = this;
    const width = screen.width / zoom / 2;
    const height = screen.height / zoom / 2;
    this.cameraX = Math.max(Math.min(hero.x, map.right - width), map.left + width);
    this.cameraY = Math.min(Math.max(hero.y, map.bottom + height), map.top - height);
  }

  // --- questions

  getMapTouchBound(): Readonly<Bound> {
    return this.#touchBound;
  }

  /** The middle of the area where monsters appear: a screen around the hero, inside of what can be walked. */
  getCreateCenter(): Spot {
    const { screen } = this;
    const { left, right, bottom, top } = this.#touchBound;
    const { x, y } = this.battle.rolesystem.getAnchor() ?? ORIGIN;
    return {
      x: clamp(x, left + screen.width / 2, right - screen.width / 2),
      y: clamp(y, bottom + screen.height / 2, top - screen.height / 2),
    };
  }

  /** What the camera shows. Every call returns the same object with new values. */
  getViewBound(): Readonly<Bound> {
    const { screen, zoom, cameraX: x, cameraY: y } = this;
    const view = this.#view;
    view.left = x - screen.width / zoom / 2;
    view.right = x + screen.width / zoom / 2;
    view.bottom = y - screen.height / zoom / 2;
    view.top = y + screen.height / zoom / 2;
    return view;
  }
  /** The part of it that can be walked. */
  getViewValidBound(): Readonly<Bound> {
    const view = this.getViewBound() as Bound;
    cut(view, this.#touchBound);
    if (this.fence) cut(view, this.fence);
    return view;
  }

  checkEntityOutViewBound({ x, y, width, height }: baseentity): boolean {
    const view = this.getViewBound();
    return x + width / 2 < view.left || x - width / 2 > view.right || y > view.top || y + height < view.bottom;
  }

  /** Moves it out of view if the player would see it appear: the shortest way that ends on the map. */
  hide(entity: baseentity): void {
    if (this.checkEntityOutViewBound(entity)) return;
    const { x, y, width, height } = entity;
    const view = this.getViewBound();
    const walkable = this.#touchBound;
    const ways = [
      [view.left - width / 2 - AWAY - x, 0],
      [view.right + width / 2 + AWAY - x, 0],
      [0, view.bottom - height - AWAY - y],
      [0, view.top + AWAY - y],
    ].filter(([dx, dy]) => isIn(walkable, x + dx, y + dy));
    const [way] = ways.sort((a, b) => Math.abs(a[0] + a[1]) - Math.abs(b[0] + b[1]));
    if (!way) return;
    entity.x += way[0];
    entity.y += way[1];
  }

  keepInside(entity: { x: number; y: number }): void {
    keep(entity, this.#touchBound);
    if (this.fence) keep(entity, this.fence);
  }
}
