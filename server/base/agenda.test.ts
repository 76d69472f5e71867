import { expect, test, vi } from 'vitest';
import { catchUp, later } from '#server/base/agenda';
import { World } from '#server/base/world';

test('plans come true when their time has come, once, also when the clock was moved', () => {
  vi.useFakeTimers();
  const world = new World();
  const done: string[] = [];
  const plan = (seconds: number, what: string) => later(world, seconds, () => done.push(what));
  plan(60, 'minute');
  plan(3600, 'hour');
  plan(5, 'soon');
  const callOff = plan(5, 'never');
  callOff();
  vi.advanceTimersByTime(5000);
  expect(done).toEqual(['soon']);
  world.shift += 3600;
  catchUp(world);
  expect(done).toEqual(['soon', 'minute', 'hour']);
  vi.runAllTimers();
  expect(done).toHaveLength(3);
  vi.useRealTimers();
});
