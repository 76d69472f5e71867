import { beforeEach, expect, test } from 'vitest';
import { BATTLE_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';

const bus = eventmanager.getInstance();
const heard: string[] = [];
const hear = (what: string) => bus.on(UI_EVT.ON_TIMER, () => heard.push(what), heard);

beforeEach(() => {
  bus.clearAll();
  heard.length = 0;
});

test('the newest listener hears first, each with the arguments and on its target', () => {
  const target = { told: [] as unknown[] };
  function note(this: typeof target, ...args: unknown[]) {
    this.told.push(args);
  }
  expect(bus.on(UI_EVT.CHANGE_VIEW_UPDATE, note, target)).toBe(0);
  expect(bus.on(UI_EVT.CHANGE_VIEW_UPDATE, note, target)).toBe(1);
  bus.emit(UI_EVT.CHANGE_VIEW_UPDATE, {}, 2);
  expect(target.told.splice(0)).toEqual([
    [{}, 2],
    [{}, 2],
  ]);
  bus.off(0);
  bus.emit(UI_EVT.CHANGE_VIEW_UPDATE, {}, 3);
  bus.emit(UI_EVT.CHANGE_VIEW_ERROR);
  expect(target.told).toEqual([[{}, 3]]);

  for (const name of ['a', 'b', 'c']) hear(name);
  bus.emit(UI_EVT.ON_TIMER, { dt: 0 });
  expect(heard).toEqual(['c', 'b', 'a']);
});

test('listeners may join and leave during an event', () => {
  const first = hear('first');
  hear('second');
  const third = bus.on(
    UI_EVT.ON_TIMER,
    () => {
      heard.push('third');
      bus.off(third);
      bus.off(first);
      hear('fourth');
    },
    heard,
  );
  bus.emit(UI_EVT.ON_TIMER, { dt: 0 });
  expect(heard.splice(0)).toEqual(['third', 'second']);
  bus.emit(UI_EVT.ON_TIMER, { dt: 0 });
  expect(heard).toEqual(['fourth', 'second']);
});

test('a name is what its text says', () => {
  expect(NET_EVT.PET_UPGRADE).toBe('PET_UPGRADE');
  expect(BATTLE_MSG.UPDATE_RED_POINT).not.toBe(UI_EVT.UPDATE_RED_POINT);
});
