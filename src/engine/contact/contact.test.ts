import { beforeEach, expect, test } from 'vitest';
import { Contacts } from '#engine/contact/contacts';
import { overlap } from '#engine/contact/overlap';
import { Sensor } from '#engine/contact/sensor';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';

const FOE = 16;
const BULLET = 32;
const BEAST = 64;

let contacts: Contacts;
let log: string[] = [];

function sensor(name: string, x: number, group: number, values: Partial<Sensor> = {}): Sensor {
  return contacts.node.add(new Node(name).setPosition(x, 0)).addComponent(Sensor, {
    group,
    radius: 10,
    onBegin: (other) => log.push(`${name}+${other.node.name}`),
    onEnd: (other) => log.push(`${name}-${other.node.name}`),
    ...values,
  });
}

function step(): string {
  log = [];
  contacts.step();
  return log.sort().join(' ');
}

beforeEach(() => {
  const scene = new Node('scene');
  contacts = scene.add(new Node('field').setPosition(300, 0)).addComponent(Contacts);
  contacts.seek(BULLET, FOE);
  contacts.seek(BEAST, BEAST);
  engine.run(scene);
});

test('who looks is told once of each that begins or ends to touch it', () => {
  const foe = sensor('foe', 0, FOE);
  const bullet = sensor('bullet', 500, BULLET);
  sensor('other', 5, FOE);
  expect(step()).toBe('');
  bullet.node.x = 15;
  expect(step()).toBe('bullet+foe bullet+other');
  expect([step(), bullet.touching.length, foe.touching.length]).toEqual(['', 2, 0]);
  foe.node.x = -100;
  expect(step()).toBe('bullet-foe');
  foe.node.x = 0;
  foe.group = BEAST;
  expect(step()).toBe('');
  bullet.group = BEAST;
  expect(step()).toBe('bullet+foe bullet-other foe+bullet');
});

test('a group that looks for itself: each side hears of the other once', () => {
  for (const [i, name] of ['a', 'b'].entries()) sensor(name, i, BEAST);
  expect([step(), step()]).toEqual(['a+b b+a', '']);
});

test('who goes hears nothing more and comes back as somebody new, at once too', () => {
  const foe = sensor('foe', 0, FOE);
  const bullet = sensor('bullet', 0, BULLET);
  step();
  bullet.node.active = false;
  expect([step(), bullet.touching.length]).toEqual(['', 0]);
  bullet.node.active = true;
  expect(step()).toBe('bullet+foe');
  for (const node of [foe.node, bullet.node]) {
    node.active = false;
    node.active = true;
    expect(step()).toBe(node === foe.node ? 'bullet+foe bullet-foe' : 'bullet+foe');
  }
  foe.node.destroy();
  expect([step(), bullet.touching.length]).toEqual(['bullet-foe', 0]);
});

test('a call may destroy either side: nobody hears of a begin with the dead, nor of its end', () => {
  const foe = sensor('foe', 0, FOE);
  for (const name of ['a', 'b']) {
    sensor(name, 0, BULLET, {
      onBegin: (other) => {
        log.push(name);
        other.node.destroy();
      },
    });
  }
  expect([step(), foe.valid]).toEqual(['a', false]);
  expect(step()).toBe('a-foe');
});

test.each([
  ['a long beam reaches along its turned length', { angle: 90 }, [0, 95], true],
  ['and not beside it', { angle: 90 }, [30, 0], false],
  ['its scale counts', { scale: 2 }, [190, 0], true],
  ['stretched in length it grows no wider', { scaleX: 3 }, [0, 15], false],
  ['nor shorter when stretched in width', { scaleY: 0.5 }, [95, 0], true],
])('%s', (_what, place, [x, y], hit) => {
  Object.assign(sensor('beam', 0, BULLET, { width: 200, height: 10 }).node, place);
  sensor('foe', 0, FOE, { radius: 5 }).node.setPosition(x, y);
  expect(step()).toBe(hit ? 'beam+foe' : '');
});

test('the same contacts as when each is compared with each', () => {
  let seed = 1;
  const random = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  const all = Array.from({ length: 300 }, (_, i) =>
    sensor(
      `${i}`,
      0,
      i % 2 ? FOE : BULLET,
      i % 5 ? { radius: 5 + random() * 90 } : { width: 300 * random(), height: 9 },
    ),
  );
  for (let round = 0; round < 5; round++) {
    for (const { node } of all) node.setPosition(random() * 1500 - 750, random() * 1500 - 750).angle = random() * 360;
    step();
    for (const one of all) {
      const near = all.filter((other) => one.group === BULLET && other.group === FOE && overlap(one, other));
      expect(one.touching.length).toBe(near.length);
    }
  }
});
