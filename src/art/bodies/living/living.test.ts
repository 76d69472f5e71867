import { expect, test } from 'vitest';
import { figures, partsOf } from '#art/living/figures';
import { drawPicture } from '#art/picture';
import { Node } from '#engine/node';
import { Skeleton } from '#engine/skeleton/skeleton';
import { SkeletonData } from '#engine/skeleton/skeletondata';
import { living } from './living';

test('every part of every figure is seen, and all its animations keep it whole', () => {
  for (const code in figures) {
    const plan = living(code, 1)!;
    const seen = new Set(plan.parts.map(({ picture }) => picture));
    for (const [part, { box }] of Object.entries(partsOf(code))) {
      expect(seen, `${code} has a ${part}`).toContain(`living/${code}/${part}`);
      expect(box.every(Number.isFinite), `${code} has a whole ${part}`).toBe(true);
    }
    const skeleton = new Node(code).addComponent(Skeleton, { data: new SkeletonData(code, plan) });
    for (const [name, { seconds }] of Object.entries(plan.animations)) {
      skeleton.play(0, name);
      skeleton.advance(seconds / 2);
      expect(skeleton.poses.every(Number.isFinite), `${code} plays ${name}`).toBe(true);
    }
  }
});

test('a picture has room for all its lines, and more for the line around the figure', () => {
  living('toad', 1);
  const [inner, outer] = ['living/toad/feet', 'rim/living/toad/feet'].map((path) => drawPicture(path)!);
  // Two thighs 56 wide, 136 apart, with lines of 7.
  expect(inner.width).toBeGreaterThanOrEqual(204);
  expect(inner.width).toBeLessThan(210);
  expect(outer.width - inner.width).toBe(16);
  expect(outer.svg).not.toMatch(/clip|#[0-9a-e]/);
});
