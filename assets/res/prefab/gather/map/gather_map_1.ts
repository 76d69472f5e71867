/*
 * Describes one map: its ground tiles, jars and the timed monster waves. `ring` lays out spawn
 * spots, and `come` turns seconds into a wave, choosing spots and map scale by its start time.
 * Fields in `more` are spread last and win, which is how the opening group gets the `near` ring
 * and the boss an interval of 0 instead of 10000.
 */
import { MapData, type MonsterData, MonsterType, type Spot, wave } from '#battle/map/mapdata';
import { jars } from '../../../config/balance/jars';

/**
 * Spots run round an ellipse from (wide, 0); for `near`, the second is (348, 276).
 */
const ring = (count: number, wide: number, high: number): Spot[] =>
  Array.from({ length: count }, (_, i) => {
    // `i / count` stays below 1, so the first spot isn't repeated at the end.
    const turn = (i / count) * 2 * Math.PI;
    return { x: Math.round(wide * Math.cos(turn)), y: Math.round(high * Math.sin(turn)) };
  });
const near = ring(10, 430, 470);
/**
 * Used for waves that start before second 56; later ones take `wide`, as the map scale drops to
 * 0.92.
 */
const around = ring(12, 560, 860);
const wide = ring(12, 660, 1010);

/**
 * The single monsters at 80, 138 and 180 seconds use the ids just above this one.
 */
const WALKER = 101;

/** `count` monsters between two seconds, let go in groups. */
const come = (from: number, to: number, count: number, group: number, more: Partial<MonsterData> = {}): MonsterData =>
  wave({
    id: WALKER,
    time_s: 1000 * from,
    time_e: 1000 * Math.max(to, from + 3),
    time_interval: to > from ? 1000 * (to - from) : 0,
    count,
    atkCount: group,
    node_pos: from >= 56 ? wide : around,
    mapScale: from >= 112 ? 0.85 : from >= 56 ? 0.92 : 1,
    ...more,
  });

/** 青萍村: three tides, with a breath before each; then the guardian. */
export default (_stage: number): MapData =>
  Object.assign(new MapData(), {
    mapRow: 6,
    mapCol: 6,
    mapItemDataList: jars(1),
    mapSF: [1, 2, 3, 4, 5, 6, 7, 8, 9].map((key) =>
      (key === 5 ? [0, 1, 2, 3] : [0]).map((i) => `ground/village/${key}-${i}`),
    ),
    monsterArray: [
      come(0, 0, 9, 1, { node_pos: near }),
      come(1, 47, 74, 1),
      come(14, 47, 33, 3),
      come(56, 60, 52, 12, { monsterType: MonsterType.怪物潮 }),
      come(62, 102, 150, 3),
      come(80, 80, 1, 1, { id: WALKER + 1 }),
      come(112, 117, 75, 14, { monsterType: MonsterType.怪物潮 }),
      come(119, 164, 240, 3),
      come(138, 138, 1, 1, { id: WALKER + 1 }),
      come(180, 190, 1, 1, { id: WALKER + 2, time_interval: 0, monsterType: MonsterType.boss }),
    ],
  });
