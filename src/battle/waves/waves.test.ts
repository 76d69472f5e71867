import { beforeAll, expect, test } from 'vitest';
import { drawPicture } from '#art/picture';
import bodies from '#battle/enemy/bodies';
import { MapData, type MapPrefab, type MonsterData, MonsterType, wave } from '#battle/map/mapdata';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { field, foeAt, heroOf, seconds } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { nameOf } from '#engine/asset';
import '#battle/art/ground';
import '#battle/art/kit';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const BEETLE = 101;
const map = (monsterArray: MonsterData[], more: Partial<MapData> = {}) =>
  Object.assign(new MapData(), { monsterArray, ...more });
const begin = (...args: Parameters<typeof map>) => field({ 1: 1e6 }, { map: map(...args), enemies: bodies });

test.each<[string, Partial<MonsterData>, time: number, seen: number, made: number]>([
  ['all at once', { count: 3 }, 0.1, 3, 3],
  ['so many in each interval', { time_e: 10_000, time_interval: 1000, count: 2 }, 4.8, 9, 9],
  ['until the last one', { time_e: 3000, time_interval: 1000, count: 2 }, 9, 6, 6],
  ['in groups, seen when they are complete', { time_e: 9000, time_interval: 3000, count: 3, atkCount: 4 }, 6.5, 4, 6],
  ['at the end without waiting for a group', { time_e: 4000, time_interval: 1000, count: 1, atkCount: 9 }, 4.2, 4, 4],
])('monsters come %s', (_what, row, time, seen, made) => {
  const battle = begin([wave({ id: BEETLE, ...row })]);
  seconds(battle, time);
  const { enemyList } = battle.enemysystem;
  expect([enemyList.filter((one) => !one.isWaitCreate).length, enemyList.length]).toEqual([seen, made]);
});

test.each([
  [720, 1280],
  [720, 1600],
  [1500, 860],
])('on a screen of %i by %i only the first stand in view as they come', (width, height) => {
  const node_pos = [0, 200, 400].flatMap((x) => [0, 300, 600].map((y) => ({ x, y })));
  const groups = [0, 900].map((time_s) =>
    wave({ id: BEETLE, time_s, time_e: 9000, count: 30, atkCount: 30, node_pos }),
  );
  const battle = begin(groups);
  const { mapsystem, enemysystem } = battle;
  const { enemyList } = enemysystem;
  Object.assign(mapsystem.screen, { width, height });
  const isSeen = groups.map((_, i) => {
    while (enemyList.length < 30 * (i + 1) || enemyList.at(-1)!.isWaitCreate) battle.step();
    return enemyList.slice(30 * i).some((one) => !mapsystem.checkEntityOutViewBound(one));
  });
  expect(isSeen).toEqual([true, false]);
});

test('a boss comes alone: everybody else falls, time stands still, and a fence holds the hero until it has fallen', () => {
  const late = wave({ id: BEETLE, time_s: 2100, time_e: 9000, time_interval: 500 });
  const boss = wave({ id: 103, time_s: 2000, time_e: 3000, monsterType: MonsterType.boss });
  const battle = begin([late, boss], { mapRow: 6, mapCol: 6 });
  const hero = heroOf(battle);
  const { enemysystem, state, mapsystem } = battle;
  hero.x = 1200;
  const bystander = foeAt(battle, -300, 0, {}, { rewardPer: [10_000], rewardId: [1001] });
  seconds(battle, 2.1);
  expect([bystander.isDead(), battle.itemsystem.itemList.length, battle.isPauseTime]).toEqual([true, 0, true]);
  seconds(battle, 3);
  const [guardian] = enemysystem.enemyList;
  // The arrow to it points to where it will stand.
  expect([guardian.isCanFound(), guardian.x, guardian.y]).toEqual([false, 976, 320]);
  seconds(battle, 1.5);
  expect([enemysystem.enemyList.length, guardian.isCanFound(), Math.round(state.battleTime)]).toEqual([1, true, 2]);
  // The fence has moved inwards from the map's edge.
  const { left, right } = mapsystem.fence!;
  expect([left, right]).toEqual([-67, 1265]);
  expect(enemysystem.fence).toHaveLength(76);
  hero.x = -500;
  seconds(battle, 0.1);
  expect(hero.x).toBe(left);
  guardian.addHp(-1e9, hero, true);
  seconds(battle, 1);
  expect([mapsystem.fence, enemysystem.fence.length, battle.isPauseTime, state.result]).toEqual([
    null,
    0,
    false,
    undefined,
  ]);
  expect(enemysystem.enemyList.length).toBeGreaterThan(0);
});

test('whoever fells the boss after the map’s time has won', () => {
  const boss = wave({ id: 103, time_s: 180_000, time_e: 190_000, monsterType: MonsterType.boss });
  const battle = begin([boss]);
  seconds(battle, 186);
  battle.enemysystem.enemyList[0].addHp(-1e9, heroOf(battle), true);
  expect(battle.state.result).toBe(G_BATTLE_RESULT_TAB.Win);
});

test('where no boss comes, the end of the time wins the battle', () => {
  const battle = begin([wave({ id: BEETLE, time_e: 5000 })]);
  seconds(battle, 179);
  expect(battle.state.result).toBeUndefined();
  seconds(battle, 2);
  expect(battle.state.result).toBe(G_BATTLE_RESULT_TAB.Win);
});

test('every stage has its ground, its monsters, and somebody who ends it', () => {
  const files = import.meta.glob<MapPrefab>('/src/**/*.map.ts', { eager: true, import: 'default' });
  const maps = Object.fromEntries(Object.entries(files).map(([path, map]) => [nameOf(path), map]));
  const faults = clientdb.instance.rows('map').flatMap((stage) => {
    const data = maps[`${stage.mapFile}.map.ts`]?.(stage.map);
    if (!data) return `${stage.ID}: no map`;
    const last = data.monsterArray.filter(({ monsterType }) => monsterType === MonsterType.boss);
    const ends = last.length === 1 && last[0].time_s === 1000 * stage.time;
    const strange = data.monsterArray.filter(({ id }) => !clientdb.instance.getData('monster')?.[id]);
    const blank = [...data.mapSF.flat(), ...(data.mapRow ? [data.horizon] : [])].filter((path) => !drawPicture(path));
    return [...(ends ? [] : ['no end']), ...strange.map(({ id }) => id), ...blank].map(
      (what) => `${stage.ID}: ${what}`,
    );
  });
  expect(faults).toEqual([]);
});
