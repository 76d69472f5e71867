import { beforeEach, expect, test } from 'vitest';
import { SEX_TYPE } from '#data/commondefine';
import { bundles, loadsSettled, makers } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { SkeletonData } from '#engine/skeleton/skeletondata';
import { AssetType, resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { SpineEvent, spinemanager } from '#ui/skeletons/spinemanager';

const spines = spinemanager.instance;
const wait = { seconds: 1, move: () => {}, events: [[0.5, 'hit']] as const };
const plan = { width: 10, height: 10, bones: { root: { x: 3, y: 4 } }, parts: [], animations: { wait } };
const folder = 'model/role/role_004/role_004_1/role_004_1';
const known = [
  'spine/ui_select/ui_select',
  `${folder}_st/role_004_1_st`,
  `${folder}_sb/role_004_1_sb`,
  'model/mount/m_1/m_1',
];
makers.set('SkeletonData', {
  has: (path) => known.includes(path),
  make: (path) => new SkeletonData(path, plan),
});
bundles.define('base', {});

beforeEach(async () => {
  resmanager.instance.init();
  resmanager.instance.loadBundle('base', () => {});
  await loadsSettled();
  engine.run(new Node('scene'));
});

function make(once = false, log: string[] = []): Promise<spinebase> {
  return new Promise((done) => {
    const heard = (event: string) => log.push(event);
    spines.createSpine(
      'ui_select',
      (node) => done(engine.scene!.add(node!)),
      once,
      () => log.push('completed'),
      heard,
    );
  });
}

test('an effect that ends with its animation tells what happened on the way', async () => {
  const log: string[] = [];
  const effect = await make(true, log);
  expect([effect.getPosByBoneName('root'), effect.getPosByBoneName('no')]).toEqual([
    { x: 3, y: 4 },
    { x: 0, y: 0 },
  ]);
  effect.setAnimation(0, 'wait', true);
  play(0.9);
  expect(log).toEqual(['hit']);
  play(0.2);
  expect(log).toEqual(['hit', 'completed']);
  expect(effect.valid).toBe(false);
});

test('a handler of its own takes the place of the end', async () => {
  const log: unknown[] = [];
  const effect = await make(true);
  spines.registerSpineEventHandler(effect.getSkeleton(), ({ type, animation }) => log.push(`${type} ${animation}`));
  effect.setAnimation(0, 'wait', false);
  play(1.1);
  expect(log).toEqual([SpineEvent.START, SpineEvent.EVENT, SpineEvent.COMPLETE].map((type) => `${type} wait`));
  expect(effect.valid).toBe(true);
});

test('models of two parts come once, a missing part as an empty place', async () => {
  const pairs: (boolean[] | string)[] = [];
  spines.createClothing(SEX_TYPE.BOY, 'role_004', (parts) => pairs.push(parts.map((part) => part !== null)));
  spines.createMount('m', (parts) => pairs.push(parts.map((part) => part !== null)));
  spines.createWing('none', (node, error) => pairs.push(`${node} ${error?.message}`));
  await loadsSettled();
  expect(pairs).toEqual(['null 遍历bundle，未发现资源----> model/wing/none/none', [true, true], [true, false]]);
});

test('a skeleton that nobody took ends with what it holds', async () => {
  const made: (spinebase | null)[] = [];
  spines.createSpine('ui_select', (node) => made.push(node));
  spines.createMount('m', (parts) => made.push(engine.scene!.add(parts[0]!)));
  await loadsSettled();
  expect(made.map((node) => node!.valid)).toEqual([false, true]);
});

test('the guide points with a finger for a while', async () => {
  known.push('spine/ui_finger/ui_finger');
  const screen = engine.scene!.add(new Node());
  const root = screen.addComponent(basecomponent);
  root.obtainCfg = { fingerPos: [] };
  root.obtainCfg = { fingerPos: [-120, 300], guideTime: 3 };
  await loadsSettled();
  expect(screen.children.map(({ x, y, scaleX }) => [x, y, scaleX])).toEqual([[-120, 300, -1]]);
  play(2.9);
  expect(screen.children).toHaveLength(1);
  play(0.2);
  expect(screen.children).toHaveLength(0);
  screen.destroy();
  expect(resmanager.instance.getResources(AssetType.SkeletonData, 'spine/ui_finger/ui_finger')?.refs).toBe(1);
});
