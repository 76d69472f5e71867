import { beforeAll, expect, test } from 'vitest';
import { circle } from '#battle/emitters/bulletnode';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { MapData, MapItemCreateType, type MapItemData, mapItem } from '#battle/map/mapdata';
import { arm, field, heroOf, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';

beforeAll(loadGame);

const fieldWith = (values: Partial<MapItemData>) =>
  field({}, { map: Object.assign(new MapData(), { mapItemDataList: [mapItem({ createDis: 300, ...values })] }) });

test('a jar stands ahead of who has walked so far, and comes again elsewhere when it is left behind', () => {
  const recoveryCfg = { dis: 500, time: 1000 };
  const battle = fieldWith({ createType: MapItemCreateType.移动距离, moveDis: 190, count: 1, recoveryCfg });
  const { items } = battle.mapsystem;
  const hero = heroOf(battle);
  Object.assign(battle.joystick, { isOpen: true, angle: 0 });
  seconds(battle, 0.5);
  expect(items.itemList).toHaveLength(0);
  seconds(battle, 0.5);
  const [jar] = items.itemList;
  expect(jar.x - hero.x).toBeGreaterThan(240);
  seconds(battle, 3);
  expect(items.itemList).toEqual([jar]);
  hero.x += 2000;
  seconds(battle, 1.2);
  expect([jar.valid, items.itemList[0]?.x > hero.x]).toEqual([false, true]);
});

test('it breaks at the third blow of a hero, and what falls out comes so many times', () => {
  const battle = fieldWith({ count: 9, life: 3, dropCfg: [{ id: 1101, count: 2 }] });
  const { items } = battle.mapsystem;
  const isBroken = () => items.itemList.some((jar) => jar.isBroken);
  const strike = (fireCount: number) => {
    arm(heroOf(battle), fire(fire_yuandi, { node_bullet: circle('', 400), lifeTime: 50, triggerTime: 100, fireCount }));
    seconds(battle, 0.3);
  };
  const found = [1, 2, 3].map(() => {
    seconds(battle, 0.1);
    strike(2);
    expect(isBroken()).toBe(false);
    strike(1);
    expect(isBroken()).toBe(true);
    seconds(battle, 0.3);
    return battle.itemsystem.itemList.length;
  });
  expect(found).toEqual([1, 2, 2]);
});
