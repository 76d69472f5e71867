import { bosses, bossNo } from '#assets/res/config/balance/bosses';
import { foes, monsterID, Rank } from '#assets/res/config/balance/foes';
import {
  chapters,
  HALF,
  type Line,
  march,
  plans,
  type Stage,
  TOGETHER,
  WHOLE,
  type Where,
} from '#assets/res/config/balance/waves';
import { foodJar, jars } from '#battle/map/jars';
import {
  AIType,
  type MapData,
  type MapPrefab,
  type MonsterData,
  MonsterType,
  mapOn,
  type Spot,
  wave,
} from '#battle/map/mapdata';

const STAGES = 10;
/** Seconds until the boss comes: in a stage, and in a chapter of the journey. */
const END = 180;
const JOURNEY = 60;
/** Seconds from which the camera shows more: at the first and the second tide. */
const WIDER = 56;
const WIDEST = 112;
/** Factor on the number of foes; it grows fast in the first chapter. */
const crowdAt = (step: number) => Math.min(1.06 + 0.05 * step, 1.5 + 0.006 * step, 1.75);
/** How many small foes a foe counts for. */
const worthOf = { swarm: 0.7, small: 1, middle: 2.2, large: 4.5, treasure: 25, elite: 1 };

function ellipse(count: number, wide: number, high: number): Spot[] {
  return Array.from({ length: count }, (_, i) => {
    const turn = (i / count) * 2 * Math.PI;
    return { x: Math.round(wide * Math.cos(turn)), y: Math.round(high * Math.sin(turn)) };
  });
}
const sides = [-620, 620].flatMap((x) => [-400, 0, 400].map((y) => ({ x, y })));
const ends = [-900, 900].flatMap((y) => [-240, 0, 240].map((x) => ({ x, y })));
const near = ellipse(10, 430, 470);
const [narrow, wide] = [ellipse(12, 560, 860), ellipse(12, 660, 1010)];

/** `turn` chooses the side from which those `behind` come. */
function spotsOf(where: Where, from: number, turn: number): readonly Spot[] {
  const ring = from < WIDER ? narrow : wide;
  const first = 3 * (turn % 4);
  const places = { near, around: ring, behind: [...ring, ...ring].slice(first, first + 5), sides, ends };
  return where === 'cross' ? [...sides, ...ends] : places[where];
}

const WIDE = 0.85;
const scaleAt = (second: number) => (second < WIDER ? 1 : second < WIDEST ? 0.92 : WIDE);

/** A line of a plan as a wave of the map. */
function waveOf(
  [who, from, to, worth, group, where, isTide]: Line,
  no: number,
  step: number,
  turn: number,
): MonsterData {
  const { layer, keeps, runs, drop } = foes[no - 1];
  const small = (crowdAt(step) * worth * Math.max(to - from, 1)) / worthOf[drop];
  return wave({
    id: monsterID(no, who === 'elite' ? Rank.ELITE : Rank.SMALL),
    time_s: 1000 * from,
    // A wave that comes at once still has 3 seconds for it.
    time_e: 1000 * Math.max(to, from + 3),
    time_interval: 1000 * (to - from),
    count: who === 'elite' ? worth : Math.max(1, Math.round(small)),
    atkCount: group,
    group: layer,
    monsterType: isTide ? MonsterType.怪物潮 : MonsterType.普通,
    aiType: runs ? AIType.定向移动 : AIType.追随角色,
    maxDis: runs,
    keepDis: keeps,
    node_pos: spotsOf(where, from, turn),
    mapScale: scaleAt(from),
  });
}

/** Id of the monster that ends a stage: a boss, a boss with half of its abilities, or a large foe. */
function leaderOf(who: Stage[6], chapter: number): number {
  const boss = bossNo(((chapter - 1) % bosses.length) + 1);
  return who === HALF ? monsterID(boss, Rank.HALF_BOSS) : monsterID(who === WHOLE ? boss : who, Rank.LEADER);
}

const bossWave = (id: number, second: number, mapScale: number): MonsterData =>
  wave({ id, time_s: 1000 * second, time_e: 1000 * (second + 10), monsterType: MonsterType.boss, mapScale });

/** Makes the maps of a chapter's stages. */
export function chapterMap(chapter: number, land: string, size: Pick<MapData, 'mapRow' | 'mapCol'>): MapPrefab {
  const stages = chapters[(chapter - 1) % chapters.length];
  return (wanted) => {
    const isTogether = wanted === TOGETHER.map;
    const map = isTogether ? TOGETHER.like : wanted;
    const [plan, plain, quick, lesson, runner, elite, last] = stages[map - 1];
    const cast = { plain, quick, lesson, runner, elite };
    const step = (chapter - 1) * STAGES + map;
    const waves = plans[plan].map((line, i) => waveOf(line as Line, cast[line[0]], step, step + i));
    const monsterArray = [...waves, bossWave(leaderOf(isTogether ? WHOLE : last, chapter), END, scaleAt(END))];
    const [mapItemDataList, horizon] = [jars(chapter), `land/${chapter}/near`];
    return mapOn(land, { ...size, mapItemDataList, horizon, monsterArray });
  };
}

/** The journey has four chapters in each land, with the foes of its stages 2, 4, 7 and 9; its boss ends them. */
export function journeyMap(chapter: number, land: string): MapPrefab {
  const stages = chapters[(chapter - 1) % chapters.length];
  return (map) => {
    const [, plain, quick, lesson, runner, elite] = stages[[1, 3, 6, 8][map - 1]];
    const cast = { plain, quick, lesson, runner, elite };
    const step = (chapter - 1) * STAGES + 2.5 * map;
    const waves = march.map((line, i) => waveOf(line, cast[line[0]], step, map + i));
    const lord = monsterID(bossNo(chapter), Rank.LORD);
    const monsterArray = [...waves, bossWave(lord, JOURNEY, WIDE)].map((one) => Object.assign(one, { mapScale: WIDE }));
    return mapOn(land, { mapItemDataList: [foodJar], monsterArray });
  };
}
