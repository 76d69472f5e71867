import { beforeEach, expect, test } from 'vitest';
import { Sensor, seek } from '#engine/contact/sensor';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';

const HERO = 8;
const MONSTER = 16;
const BULLET = 32;
seek(BULLET, MONSTER);
seek(HERO, MONSTER);

let log: string[] = [];

function sensor(name: string, x: number, values: Partial<Sensor>): Sensor {
  const node = engine.scene!.add(new Node(name).setPosition(x, 0));
  return node.addComponent(Sensor, {
    radius: 10,
    onBegin: (other) => log.push(`${name}+${other.node.name}`),
    onEnd: (other) => log.push(`${name}-${other.node.name}`),
    ...values,
  });
}

function steps(): string[] {
  log = [];
  engine.frame(0.01);
  return log.sort();
}

beforeEach(() => engine.run(new Node('scene')));

test('a bullet made on top of a monster touches it at once, once, and lets go when hidden or gone', () => {
  const monster = sensor('m', 0, { group: MONSTER });
  const bullet = sensor('b', 5, { group: BULLET });
  sensor('other', 0, { group: MONSTER });
  bullet.node.setPosition(500, 0);
  expect(steps()).toEqual([]);
  bullet.node.setPosition(15, 0);
  monster.group = BULLET;
  expect(steps()).toEqual(['b+other', 'other+b', 'm+other', 'other+m'].sort());
  expect(steps()).toEqual([]);
  bullet.node.active = false;
  expect(steps()).toEqual(['b-other', 'other-b']);
  bullet.node.active = true;
  expect(steps()).toEqual(['b+other', 'other+b']);
  bullet.node.destroy();
  expect(steps()).toEqual(['other-b']);
});

test('a callback may destroy either side; nobody hears of a begin with the dead', () => {
  const a = sensor('a', 0, { group: MONSTER });
  const bullets = [1, 2].map((i) => sensor(`b${i}`, i, { group: BULLET, onBegin: (other) => other.node.destroy() }));
  engine.frame(0.01);
  expect([a.valid, bullets.every((bullet) => bullet.valid)]).toEqual([false, true]);
  expect(steps().filter((line) => line.includes('+'))).toEqual([]);
});

test.each([
  ['a long beam reaches along its turned length', { width: 200, height: 10 }, 90, [0, 95], true],
  ['and not beside it', { width: 200, height: 10 }, 90, [30, 0], false],
  ['its scale counts', { width: 200, height: 10 }, 0, [190, 0], true],
])('%s', (_what, size, angle, [x, y], hit) => {
  const beam = sensor('beam', 0, { group: BULLET, ...size });
  beam.node.angle = angle;
  beam.node.scale = angle ? 1 : 2;
  sensor('m', 0, { group: MONSTER, radius: 5 }).node.setPosition(x, y);
  expect(steps().includes('beam+m')).toBe(hit);
});
