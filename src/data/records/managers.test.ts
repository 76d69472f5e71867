import { afterEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { basemanager } from '#data/records/basemanager';
import { gamemanager } from '#data/records/gamemanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { endRole } from '#data/records/roleend';
import { engine } from '#engine/engine';
import { device } from '#engine/platform/device';

class towermanager extends basemanager {
  floor = 1;
  rewards: number[] = [];
  get top(): boolean {
    return this.floor === 100;
  }
  climb(): void {
    this.floor++;
  }
}

afterEach(() => vi.restoreAllMocks());

test('a manager keeps the fields of server records until the role leaves', () => {
  const tower = new towermanager();
  tower.setData({ floor: 7, starMax: 3 });
  tower.updateData({ floor: 8 });
  tower.rewards.push(1);
  expect([tower.floor, tower.getValue('starMax'), tower.getValue('toString')]).toEqual([8, 3, undefined]);
  endRole();
  expect(tower).toEqual(new towermanager());
  expect(tower.getValue('starMax')).toBeUndefined();
});

test('a server field never replaces an operation, an accessor or the prototype', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const tower = new towermanager();
  tower.setData(JSON.parse('{"climb":1,"top":true,"constructor":2,"__proto__":{"floor":99},"toString":0,"floor":5}'));
  tower.climb();
  expect(tower.floor).toBe(6);
  expect(tower.top).toBe(false);
  expect(tower).toBeInstanceOf(towermanager);
});

test('each role has its own store on the device', () => {
  const kept = localstoragemanager.instance;
  ask.roleID = () => 12;
  kept.setItem('mapIdx', '4');
  expect(kept.getItem('mapIdx')).toBe('4');
  ask.roleID = () => 13;
  expect(kept.getItem('mapIdx')).toBeNull();
});

test('the game speed reaches every frame; 0 counts as normal speed', () => {
  const game = gamemanager.instance;
  game.timeScale = 1.5;
  engine.frame(0.02);
  expect(engine.delta).toBeCloseTo(0.03);
  game.timeScale = 0;
  expect(game.timeScale).toBe(1);
});

test('a role can switch vibration off', () => {
  const vibrate = vi.spyOn(device, 'vibrate').mockImplementation(() => {});
  gamemanager.instance.vibrate();
  localstoragemanager.instance.setItem('isCloseFightShake', '1');
  gamemanager.instance.vibrate();
  expect(vibrate.mock.calls).toEqual([[200]]);
});
