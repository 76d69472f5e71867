import { beforeEach, expect, test } from 'vitest';
import { Component } from '#engine/component';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { Cover } from '#engine/picture/cover';
import { stopTweens, tween } from '#engine/time/tween';

let log: string[] = [];
let scene: Node;

class Probe extends Component {
  name = '';
  inLoad: (() => void) | undefined;
  inDestroy: (() => void) | undefined;
  override onLoad(): void {
    log.push(`load ${this.name}`);
    this.inLoad?.();
  }
  override onEnable(): void {
    log.push(`enable ${this.name}`);
  }
  override start(): void {
    log.push(`start ${this.name}`);
  }
  override onDisable(): void {
    log.push(`disable ${this.name}`);
  }
  override onDestroy(): void {
    log.push(`destroy ${this.name}`);
    this.inDestroy?.();
  }
}

function probe(name: string, ...children: Node[]): Node {
  const node = new Node(name);
  node.addComponent(Probe, { name });
  for (const child of children) node.add(child);
  return node;
}

const of = (node: Node) => node.getComponent(Probe)!;

beforeEach(() => {
  scene = new Node('scene');
  engine.run(scene);
  engine.speed = 1;
  log = [];
});

test('inserting runs load and enable inside the call, parents first; start waits for the frame', () => {
  scene.add(probe('a', probe('b'), probe('c')));
  expect(log).toEqual(['load a', 'load b', 'load c', 'enable a', 'enable b', 'enable c']);
  log = [];
  engine.frame(0.01);
  engine.frame(0.01);
  expect(log).toEqual(['start a', 'start b', 'start c']);
});

test('a tree that changes itself while it loads gives every node its hooks exactly once', () => {
  const first = probe('first');
  const hidden = probe('hidden');
  const popup = probe('popup', first, hidden);
  of(popup).inLoad = () => {
    const plain = popup.insert(probe('plain'), 0);
    plain.destroy();
    popup.insert(probe('mask'), 0);
    hidden.active = false;
  };
  scene.add(popup);
  expect(log.filter((line) => /mask|first|plain/.test(line))).toEqual([
    'load plain',
    'enable plain',
    'disable plain',
    'destroy plain',
    'load mask',
    'enable mask',
    'load first',
    'enable first',
  ]);
  expect(log.some((line) => line.includes('hidden'))).toBe(false);
  hidden.active = true;
  expect(log.slice(-2)).toEqual(['load hidden', 'enable hidden']);
});

test('destroying ends listeners, timers and tweens inside the call, and reaches components that never were live', () => {
  const hidden = probe('hidden');
  hidden.active = false;
  const node = scene.add(probe('a', hidden));
  const calls: string[] = [];
  node.on('ping', () => calls.push('event'));
  of(node).schedule(() => calls.push('timer'), 0.1);
  tween(node)
    .to(1, { x: 100 })
    .call(() => calls.push('tween'))
    .start();
  let seen: unknown;
  of(node).inDestroy = () => {
    seen = [node.valid, node.parent === scene];
  };
  node.setPosition(7, 0);
  node.destroy();
  node.emit('ping');
  play(2);
  expect(calls).toEqual([]);
  expect(seen).toEqual([true, true]);
  expect(log).toContain('destroy hidden');
  expect([node.valid, node.x, scene.children.length]).toEqual([false, 7, 0]);
});

test('a node may destroy itself or others from its own callbacks', () => {
  class Bomb extends Component {
    target = scene;
    override update(): void {
      this.target.destroy();
    }
  }
  const a = scene.add(new Node('a'));
  const b = scene.add(probe('b'));
  a.addComponent(Bomb, { target: a });
  a.addComponent(Bomb, { target: b });
  const c = scene.add(new Node('c'));
  c.on('click', () => c.destroy());
  c.on('click', () => log.push('after'));
  engine.frame(0.01);
  c.emit('click');
  expect([a.valid, c.valid, scene.children.length]).toEqual([false, false, 1]);
  expect(log).not.toContain('after');
});

test('a component that is switched off, on and off in one frame gets no more updates', () => {
  let updates = 0;
  class Counter extends Component {
    override update(): void {
      updates++;
    }
  }
  class Switch extends Component {
    override update(): void {
      for (const on of [false, true, false]) node.active = on;
      this.enabled = false;
    }
  }
  const first = scene.add(new Node('first'));
  const node = scene.add(new Node('a'));
  first.addComponent(Counter);
  node.addComponent(Counter);
  scene.add(new Node('b')).addComponent(Switch);
  first.destroy();
  engine.frame(0.01);
  engine.frame(0.01);
  expect(updates).toBe(1);
});

test('timers keep exact steps under a scaled clock and rest while hidden', () => {
  const node = scene.add(probe('a'));
  const steps: number[] = [];
  of(node).schedule((elapsed) => steps.push(elapsed), 0.05);
  play(1);
  expect(steps.length).toBe(20);
  engine.speed = 1.5;
  play(1);
  expect(steps.length).toBe(50);
  node.active = false;
  play(1);
  expect(steps.length).toBe(50);
  of(node).unschedule();
  node.active = true;
  play(1);
  expect(steps.length).toBe(50);
});

test('a chain of tweens hands left-over time on, repeats and can be stopped by its node', () => {
  const node = scene.add(new Node('a'));
  let rounds = 0;
  tween(node)
    .by(0.25, { x: 10 })
    .call(() => rounds++)
    .repeat(4)
    .start();
  play(1, 0.1);
  expect([node.x, rounds]).toEqual([40, 4]);
  tween(node).to(1, { scale: 3 }, { ease: 'backOut' }).start();
  play(0.5);
  expect(node.scale).toBeGreaterThan(2);
  expect(stopTweens(node)).toBe(true);
  const still = node.scale;
  play(1);
  expect([node.scale, stopTweens(node)]).toEqual([still, false]);
});

test('what moves by itself does so 30 times a second, all at once, and rests beneath a popup', () => {
  const steps: string[] = [];
  class Cloud extends Component {
    override drift(dt: number): void {
      steps.push(`drift ${(60 * dt).toFixed()}`);
      if (steps.length === 1) tween(this.node).to(1, { y: 60 }).start();
    }
  }
  const cloud = scene.add(new Node('cloud'));
  cloud.addComponent(Cloud);
  tween(cloud).by(1, { x: 60 }).forever().start();
  const places = Array.from({ length: 60 }, () => {
    play(1 / 60);
    return [cloud.x, cloud.y].map(Math.round).join();
  });
  expect(new Set(places).size).toBeLessThan(32);
  expect(new Set(steps.slice(1))).toEqual(new Set(['drift 2']));

  const popup = scene.add(new Node('popup'));
  const cover = popup.addComponent(Cover);
  const above = popup.add(new Node('above'));
  tween(above).by(1, { x: 60 }).forever().start();
  const { x } = cloud;
  steps.length = 0;
  play(2);
  // The endless tween pauses, the other one still reaches its end.
  expect([steps.length, cloud.x, cloud.y]).toEqual([0, x, 60]);
  expect(above.x).toBeGreaterThan(100);
  cover.enabled = false;
  play(1);
  expect([steps.length, Math.round(cloud.x - x)]).toEqual([30, 60]);
});

test('world positions follow turned, mirrored and scaled parents, both ways', () => {
  const parent = scene.add(new Node('p').setPosition(360, 640));
  parent.scaleX = -2;
  parent.scaleY = 2;
  parent.angle = 90;
  const child = parent.add(new Node('c').setPosition(10, 5));
  const world = child.worldPosition;
  expect([Math.round(world.x), Math.round(world.y)]).toEqual([350, 620]);
  child.worldPosition = { x: 360, y: 640 };
  expect(Math.hypot(child.x, child.y)).toBeCloseTo(0);
});
