import { expect, test } from 'vitest';
import { loadSkeleton } from '#art/bodies/skeletonfor';
import { bundles } from '#engine/bundle';
import { Node } from '#engine/node';
import { Skeleton } from '#engine/skeleton/skeleton';

test.each([
  [
    'model/role/role_004/role_004_2/role_004_2_st/role_004_2_st',
    ['wait01', 'run03'],
    ['arm_r', 'weapon_l', 'wing', 'zhenqi', 'daoyun'],
  ],
  ['model/role/role_004/role_004_1/role_004_1_sb/role_004_1_sb', ['wait', 'run'], ['weapon_r']],
  ['model/mount/deer_1/deer_1', ['wait', 'run'], ['mount2']],
  ['model/enemy/toad/toad', ['wait', 'run', 'atk', 'fail'], ['body']],
  ['spine/ui_select/ui_select', ['wait'], []],
  ['spine/panda/panda', ['effect01'], []],
])('%s has its animations, bones and pictures', async (path, animations, bones) => {
  const skeleton = new Node('figure').addComponent(Skeleton, { data: (await loadSkeleton(path))! });
  expect(skeleton.parts).toHaveLength(skeleton.data!.plan.parts.length);
  for (const name of animations) expect(skeleton.has(name), name).toBe(true);
  for (const name of bones) expect(skeleton.findBone(name), name).not.toBeNull();
});

test('an unknown figure is an error that names its path', async () => {
  bundles.define('figures', {});
  const message = await new Promise((resolve) => {
    bundles.load('figures', (_, bundle) => {
      bundle!.load('SkeletonData', 'spine/no-such-beast/no-such-beast', (error) => resolve(error?.message));
    });
  });
  expect(message).toContain('spine/no-such-beast/no-such-beast');
});
