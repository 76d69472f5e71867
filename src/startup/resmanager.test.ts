import { beforeEach, expect, test } from 'vitest';
import '#art/picture';
import { bundles, loadsSettled } from '#engine/bundle';
import { AssetType, G_CACHE_LIFE_TIME, resmanager } from '#startup/resmanager';

const res = resmanager.instance;
const { Prefab, SpriteFrame, JsonAsset } = AssetType;
const loads: string[] = [];
const files = (bundle: string, ...paths: string[]) =>
  Object.fromEntries(
    paths.map((path) => {
      const load = async () => {
        loads.push(path);
        return { default: `${bundle}:${path}` };
      };
      return [`/assets/${bundle}/${path}.ts`, load];
    }),
  );

bundles.define('base', files('base', 'prefab/tip', 'config/exp', 'config/vip'));
bundles.define('newer', files('newer', 'config/exp'), false);

async function load(type: AssetType, path: string) {
  let answer: unknown;
  res.loadResource(type, path, (error, asset) => {
    answer = error?.message ?? asset?.data;
  });
  const inside = answer !== undefined;
  await loadsSettled();
  return { answer, inside };
}
const refs = (type: AssetType, path: string) => res.getResources(type, path)?.refs;
const release = (assetType: AssetType, assetPath: string) =>
  res.addRemoveResCache({ assetType, assetPath, time: G_CACHE_LIFE_TIME });

beforeEach(async () => {
  res.init();
  for (const name of ['base', 'newer']) res.loadBundle(name, () => {});
  await loadsSettled();
  loads.length = 0;
});

test('the newest bundle wins, and a missing one leaves the others', async () => {
  expect((await load(JsonAsset, 'config/exp')).answer).toBe('newer:config/exp');
  res.removeBundle('newer');
  expect(refs(JsonAsset, 'config/exp')).toBeUndefined();
  expect((await load(JsonAsset, 'config/exp')).answer).toBe('base:config/exp');
  expect((await load(JsonAsset, 'config/no')).answer).toBe('遍历bundle，未发现资源----> config/no');
  expect((await load(SpriteFrame, '')).answer).toBe('path is null');
});

test('a prefab lies with its feature: its name finds it, whatever folder a path tells', async () => {
  const file = (path: string) => ({ [path]: async () => ({ default: path }) });
  const [tower, arena] = ['/src/modes/tower/rankview.prefab.ts', '/src/modes/arena/rankview.prefab.ts'];
  bundles.define('features', { ...file(tower), ...file('/src/main/scene/rankview.scene.ts') });
  res.loadBundle('features', () => {});
  await loadsSettled();
  expect((await load(Prefab, 'prefab/ranking/rankview')).answer).toBe(tower);
  expect((await load(AssetType.Scene, 'prefab/ranking/rankview')).answer).toContain('未发现资源');
  bundles.define('twins', { ...file(tower), ...file(arena) });
  expect(() => bundles.load('twins', () => {})).toThrow('prefab/modes/tower/rankview and prefab/modes/arena/rankview');
  res.removeBundle('features');
});

test('who asks first is answered first', async () => {
  let delay = 3;
  const load = async () => {
    for (let left = delay--; left > 0; left--) await null;
    return { default: 0 };
  };
  bundles.define('slow', { '/assets/slow/prefab/slow.ts': load });
  res.loadBundle('slow', () => {});
  await loadsSettled();
  const answered: number[] = [];
  for (const i of [1, 2, 3]) res.loadResource(Prefab, 'prefab/slow', () => answered.push(i));
  await loadsSettled();
  expect(answered).toEqual([1, 2, 3]);
  res.removeBundle('slow');
});

test('a picture is one asset under all its names', async () => {
  const path = 'icon/item/broadsword';
  await load(SpriteFrame, path);
  expect(await load(SpriteFrame, `${path}.png`)).toMatchObject({ inside: true, answer: { path } });
  expect((await load(SpriteFrame, `${path}/spriteFrame`)).inside).toBe(true);
  expect(refs(SpriteFrame, path)).toBe(3);
  res.removeResource(SpriteFrame, path);
  expect(refs(SpriteFrame, path)).toBe(2);
});

test('two loads under way give each caller a reference', async () => {
  await Promise.all([load(Prefab, 'prefab/tip'), load(Prefab, 'prefab/tip')]);
  expect(refs(Prefab, 'prefab/tip')).toBe(2);
});

test('an asset goes 20 s after its last user, a prefab after 18 s', async () => {
  await load(JsonAsset, 'config/exp');
  await load(JsonAsset, 'config/exp');
  release(JsonAsset, 'config/exp');
  res.checkRemoveCacheSchedule(5);
  release(JsonAsset, 'config/exp');
  expect(refs(JsonAsset, 'config/exp')).toBe(1);
  res.checkRemoveCacheSchedule(19.5);
  expect((await load(JsonAsset, 'config/exp')).inside).toBe(true);
  res.checkRemoveCacheSchedule(0.5);
  expect(refs(JsonAsset, 'config/exp')).toBe(1);
  expect(loads).toEqual(['config/exp']);

  await load(Prefab, 'prefab/tip');
  release(Prefab, 'prefab/tip');
  release(Prefab, '');
  res.checkRemoveCacheSchedule(18);
  expect(refs(Prefab, 'prefab/tip')).toBeUndefined();
});

test('a folder loads and preloads whole', async () => {
  let found: unknown[] | null = null;
  res.loadResourceAll(JsonAsset, 'config', (_, assets) => {
    found = assets;
  });
  await loadsSettled();
  expect(found).toHaveLength(1);
  let ready = false;
  res.preloadResource(JsonAsset, 'config/vip', (error) => {
    ready = !error;
  });
  await loadsSettled();
  expect([ready, refs(JsonAsset, 'config/vip')]).toEqual([true, undefined]);
});

test('names of assets', () => {
  const names = ['', 'audio/scene/caoyuan', 'ui/ranking/ranking_004.png', 'icon/pet/10001/spriteFrame'];
  expect(names.map((path) => res.getResourcesName(path))).toEqual(['', 'caoyuan', 'ranking_004', '10001']);
});
