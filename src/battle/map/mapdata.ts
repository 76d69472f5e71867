export enum MonsterType {
  普通 = 0,
  /** A tide: announced by a red frame. */
  怪物潮 = 1,
  /** Announced, fenced in, and the battle's time stands still. */
  boss = 2,
}

export enum AIType {
  追随角色 = 0,
  定向移动 = 1,
}

export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** One wave of monsters; times in ms of battle time, ways in px. */
export class MonsterData {
  /** Row of `monster`. */
  id = 0;
  /** Zoom of the camera: 0.5 to 1. */
  mapScale = 1;
  time_s = 0;
  time_e = 0;
  /** So many in each `time_interval`; all at once if that is 0. */
  count = 1;
  time_interval = 0;
  /** They come in groups of this size: until a group is complete, it waits, hidden. */
  atkCount = 1;
  /** Those of different layers, 1 to 3, walk through each other. */
  group = 1;
  monsterType = MonsterType.普通;
  aiType = AIType.追随角色;
  /** 定向移动: how far they run. */
  maxDis = 0;
  /** 追随角色: how near they come. */
  keepDis = 0;
  /** Where they come, seen from the middle of the screen. */
  node_pos: readonly Spot[] = [{ x: 0, y: 0 }];
}

export enum MapItemCreateType {
  时间间隔 = 0,
  /** px that the own hero has walked. */
  移动距离 = 1,
}

/** One kind of thing to break; times in ms, ways in px. */
export class MapItemData {
  /** Its picture, `jar/<name>`. */
  node_prefab = '';
  /** Hits until it breaks. */
  life = 1;
  count = 0;
  createType = MapItemCreateType.时间间隔;
  firstCreateInterval = 0;
  createInterval = 0;
  moveDis = 0;
  /** How far ahead of the hero it comes. */
  createDis = 720;
  /** Further away from the hero than `dis` for `time` ms, it is removed and may come again; 0: never. */
  recoveryCfg = { dis: 0, time: 0 };
  /** One of these falls out: a row of `fightitem`, at most `count` times in a battle. */
  dropCfg: readonly { readonly id: number; readonly count: number }[] = [];
}

/** The ground of a battle and what appears on it. A map prefab is a function that makes one for a stage. */
export class MapData {
  /** Tiles of 512 px; 0: without end. */
  mapRow = 0;
  mapCol = 0;
  /** px between the edge of the ground and the area where fighters can walk; more at the top, for the horizon. */
  boundOffset1 = { top: 310, bottom: 200, left: 200, right: 200 };
  /** Tiles by their place, numbered like the keys of a telephone: corners, edges, and 5 in the middle. */
  mapSF: readonly (readonly string[])[] = [];
  monsterArray: readonly MonsterData[] = [];
  mapItemDataList: readonly MapItemData[] = [];
  /** The land whose ways and landmarks lie on it: one of `art/grounds/`. */
  land = '';
  /** Picture beyond its upper edge. */
  horizon = '';
  /** A fixed camera: its place, and the height of the ground that it always shows. Otherwise it follows the hero. */
  camera?: Spot & { readonly height: number };
}

/** How many variants a tile has: one at the edges, in the middle an empty one and three landmarks. */
const TILES = [1, 1, 1, 1, 4, 1, 1, 1, 1];

/** The ground of a land (`art/grounds/`), without end unless `own` says how large it is. */
export const mapOn = (land: string, own: Partial<MapData>): MapData =>
  Object.assign(new MapData(), {
    land,
    // Its tiles are `ground/<land>/5-1`.
    mapSF: TILES.map((count, i) => Array.from({ length: count }, (_, k) => `ground/${land}/${i + 1}-${k}`)),
    ...own,
  });

export type MapPrefab = (stage: number) => MapData;

export const mapItem = (values: Partial<MapItemData>): MapItemData => Object.assign(new MapItemData(), values);
export const wave = (values: Partial<MonsterData>): MonsterData => Object.assign(new MonsterData(), values);
