import { expect, test } from 'vitest';
import { catchUp, later } from '#server/base/agenda';
import { World } from '#server/base/world';

test('plans come true in their order when their time has come, once', () => {
  const world = new World();
  const done: string[] = [];
  const plan = (seconds: number, what: string) => later(world, seconds, () => done.push(what));
  plan(3600, 'hour');
  plan(60, 'minute');
  plan(5, 'soon');
  const callOff = plan(5, 'never');
  callOff();
  for (const seconds of [4, 1, 3600, 3600]) {
    world.shift += seconds;
    catchUp(world);
    done.push('|');
  }
  expect(done.join(' ')).toBe('| soon | minute hour | |');
});
