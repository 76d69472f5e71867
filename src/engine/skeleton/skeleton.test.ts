import { expect, test } from 'vitest';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { drawn } from '#engine/picture/spriteframe';
import { POSE_SIZE, Skeleton } from '#engine/skeleton/skeleton';
import { SkeletonData } from '#engine/skeleton/skeletondata';

drawn.of = () => ({ width: 48, height: 48, whole: async () => '' });

const still = () => {};
const data = new SkeletonData('test', {
  width: 10,
  height: 10,
  bones: { arm: { x: 10, scaleX: -1 }, hand: { parent: 'arm', x: 5, y: 2, angle: 30 } },
  parts: [{ picture: 'effect/spark', bone: 'hand' }],
  animations: {
    wait: { seconds: 1, move: still },
    atk: { seconds: 0.5, move: still, events: [[0.4, 'hit']] },
  },
});

function made(): Skeleton {
  const node = new Node('figure');
  const skeleton = node.addComponent(Skeleton, { data });
  engine.run(new Node('scene'));
  engine.scene!.add(node);
  return skeleton;
}

function listen(skeleton: Skeleton): string[] {
  const heard: string[] = [];
  skeleton.onStart = (entry) => heard.push(`start ${entry.name}`);
  skeleton.onEnd = (entry) => heard.push(`end ${entry.name}`);
  skeleton.onComplete = (entry) => heard.push(`complete ${entry.name}`);
  skeleton.onEvent = (entry, event) => heard.push(`${event} in ${entry.name}`);
  return heard;
}

test('listeners hear every loop and event in order, also when one frame covers several loops', () => {
  const skeleton = made();
  const heard = listen(skeleton);
  skeleton.play(0, 'atk', true);
  skeleton.advance(1.25);
  skeleton.play(0, 'wait');
  play(2.5);
  expect(heard).toEqual([
    'start atk',
    'hit in atk',
    'complete atk',
    'hit in atk',
    'complete atk',
    'hit in atk',
    'end atk',
    'start wait',
    'complete wait',
  ]);
});

test('a listener may start another animation or destroy the figure', () => {
  const skeleton = made();
  const heard = listen(skeleton);
  skeleton.onComplete = (entry) => {
    if (entry.name === 'atk') skeleton.play(0, 'wait', true);
    else skeleton.node.destroy();
  };
  skeleton.play(0, 'atk');
  play(3);
  expect(heard).toEqual(['start atk', 'hit in atk', 'end atk', 'start wait']);
  expect(skeleton.valid).toBe(false);
});

test('time scale, pause and a hidden figure hold its animation', () => {
  const skeleton = made();
  const entry = skeleton.play(0, 'wait', true)!;
  skeleton.timeScale = 2;
  play(0.5);
  skeleton.paused = true;
  play(0.5);
  skeleton.paused = false;
  skeleton.node.active = false;
  play(0.5);
  expect(entry.time).toBeCloseTo(1);
});

test('a bone below a mirrored one turns the other way and is found in design space', () => {
  const skeleton = made();
  const hand = skeleton.findBone('hand')!;
  expect(hand.place).toMatchObject({ x: 5, y: 2, scaleX: -1, scaleY: 1, angle: -30 });
  skeleton.node.setPosition(100, 50);
  skeleton.node.scaleX = -2;
  expect(skeleton.boneInWorld(hand)).toEqual({ x: 90, y: 52 });
  expect([...skeleton.poses.subarray(0, POSE_SIZE)]).toEqual([5, 2, -1, 1, -30, 1, 0xffffff]);
});
