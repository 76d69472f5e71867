import { beforeEach, expect, test } from 'vitest';
import { BATTLE_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';

const bus = eventmanager.getInstance();
const heard: string[] = [];
const hear = (what: string) => bus.on('tick', () => heard.push(what), heard);

beforeEach(() => {
  bus.clearAll();
  heard.length = 0;
});

test('the newest listener hears first, each with the arguments and on its target', () => {
  const target = { sum: 0 };
  function add(this: typeof target, a: number, b: number) {
    this.sum += a * b;
  }
  expect(bus.on('event', add, target)).toBe(0);
  expect(bus.on('event', add, target)).toBe(1);
  bus.emit('event', 2, 3);
  expect(target.sum).toBe(12);
  bus.off(0);
  bus.emit('event', 1, 1);
  bus.emit('Event', 1, 1);
  expect(target.sum).toBe(13);

  for (const name of ['a', 'b', 'c']) hear(name);
  bus.emit('tick', { dt: 0 });
  expect(heard).toEqual(['c', 'b', 'a']);
});

test('listeners may join and leave during an event', () => {
  const first = hear('first');
  hear('second');
  const third = bus.on(
    'tick',
    () => {
      heard.push('third');
      bus.off(third);
      bus.off(first);
      hear('fourth');
    },
    heard,
  );
  bus.emit('tick', { dt: 0 });
  expect(heard.splice(0)).toEqual(['third', 'second']);
  bus.emit('tick', { dt: 0 });
  expect(heard).toEqual(['fourth', 'second']);
});

test('a name is what its text says', () => {
  expect(NET_EVT.PET_UPGRADE).toBe('PET_UPGRADE');
  expect(BATTLE_MSG.UPDATE_RED_POINT).not.toBe(UI_EVT.UPDATE_RED_POINT);
});
