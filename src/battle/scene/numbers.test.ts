import { expect, test } from 'vitest';
import { numbers } from '#battle/scene/numbers';
import { Sheet } from '#engine/picture/sheet';
import { Swarm } from '#engine/picture/swarm';

test('a damage without end is written like any other', () => {
  const sheet = new Sheet();
  const swarm = new Swarm();
  const shown = new numbers(sheet);
  shown.rise(0, 0, Number.POSITIVE_INFINITY);
  shown.draw(swarm, 0.1);
  expect(swarm.count).toBeGreaterThan(10);
});
