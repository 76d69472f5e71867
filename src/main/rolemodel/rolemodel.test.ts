import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { FASHION_TYPE, SEX_TYPE } from '#data/commondefine';
import { ownedrecord } from '#data/records/ownedrecord';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { features } from '#main/features';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { loadGame } from '#ui/testing';

let model: rolemodel;

beforeAll(loadGame);
beforeEach(() => {
  model = engine.scene!.add(instantiate(() => hero('hero'))).getComponent(rolemodel)!;
});
afterEach(() => {
  model.node.destroy();
  vi.restoreAllMocks();
});

/** The skeletons above the shadow, from back to front, with their animations. */
function layers(): string[] {
  const skeletons = model.node.children.slice(1).map((child) => child.getComponent(Skeleton)!);
  return skeletons.map((one) => `${one.data?.name} ${one.current()?.name}`);
}

test('mount, wings and auras come with the level; a rider sits', async () => {
  model.setData(29, SEX_TYPE.BOY, 1, []);
  await loadsSettled();
  expect(layers()).toEqual(['role_001_1_st wait01', 'broadsword wait', 'role_001_1_sb wait']);
  model.setData(60, SEX_TYPE.GIRL, 1, []);
  await loadsSettled();
  expect(layers()).toHaveLength(8);
  expect(layers().slice(4, 7)).toEqual(['role_001_2_st wait03', 'broadsword wait', 'role_001_2_sb wait']);
  model.setAnimation(0, 'run', true);
  expect(layers()[4]).toBe('role_001_2_st run03');
  model.setData(1, SEX_TYPE.GIRL, 1, []);
  expect(layers()).toEqual(['role_001_2_st run03', 'broadsword run', 'role_001_2_sb run']);
});

test('a weapon of another type is left out, the last of a kind counts', async () => {
  model.setData(1, SEX_TYPE.BOY, 1, [0, 191202, 192002, 192003, 999999]);
  await loadsSettled();
  expect(layers().map((layer) => layer.split(' ')[0])).toEqual(['role_003_1_st', 'broadsword', 'role_003_1_sb']);
});

test('what the player puts on shows on the own hero at once; a look that is tried on stays until then', async () => {
  const worn = new ownedrecord(() => ({ ids: [] as number[] }));
  features.fashion = () => worn.fields.ids;
  model.showPlayer();
  model.updateFashionByType(FASHION_TYPE.CLOTHING, 192003, 1);
  worn.update({ ids: [] });
  play(0.1);
  await loadsSettled();
  expect(layers()[0]).toBe('role_003_2_st wait01');
  worn.update({ ids: [192002] });
  play(0.1);
  await loadsSettled();
  expect(layers()[0]).toBe('role_002_2_st wait01');
  model.setData(1, SEX_TYPE.GIRL, 1, []);
  worn.update({ ids: [192003] });
  play(0.1);
  await loadsSettled();
  expect(layers()[0]).toBe('role_001_2_st wait01');
});

test('a look that loads later than a newer one is dropped', async () => {
  const loads: (() => void)[] = [];
  const create = spinemanager.instance.createClothing.bind(spinemanager.instance);
  const late: (spinebase | null)[] = [];
  vi.spyOn(spinemanager.instance, 'createClothing').mockImplementation((sex, code, created) => {
    loads.push(() =>
      create(sex, code, (made) => {
        late.push(...made);
        created(made);
      }),
    );
  });
  model.setData(1, SEX_TYPE.BOY, 1, [192002]);
  model.updateFashionByType(FASHION_TYPE.CLOTHING, 192003, 1);
  for (const load of loads.reverse()) {
    load();
    await loadsSettled();
  }
  expect(layers()[0]).toBe('role_003_1_st wait01');
  expect(late.map((made) => made?.valid)).toEqual([true, true, false, false]);
});

test('a look that does not come leaves the old one, and is asked for again', async () => {
  model.setData(1, SEX_TYPE.BOY, 1, []);
  await loadsSettled();
  const worn = layers();
  const load = vi.spyOn(spinemanager.instance, 'createClothing').mockImplementation((_sex, _code, created) => {
    created([null, null]);
  });
  for (let i = 0; i < 2; i++) model.updateFashionByType(FASHION_TYPE.CLOTHING, 192003, 1);
  expect([layers(), load.mock.calls.length]).toEqual([worn, 2]);
});

test('a weapon that is tried on lies in the hand of its own type', async () => {
  model.setData(1, SEX_TYPE.BOY, 1, []);
  model.updateFashionByType(FASHION_TYPE.WEAPON, 191202, 1);
  await loadsSettled();
  const [body, weapon] = model.node.children.slice(1) as spinebase[];
  const hand = body.getSkeleton().boneInWorld(body.findBone('weapon_l')!);
  expect([weapon.worldPosition.x, weapon.worldPosition.y]).toEqual([hand.x, hand.y].map((at) => expect.closeTo(at)));
});

test('the arm stays at the shoulder in every frame', async () => {
  model.setData(60, SEX_TYPE.BOY, 1, []);
  await loadsSettled();
  const find = (name: string) =>
    model.node.children.find((child) => child.getComponent(Skeleton)?.data?.name === name) as spinebase;
  const [body, arm] = [find('role_001_1_st'), find('role_001_1_sb')];
  for (let frame = 0; frame < 5; frame++) {
    play(0.3);
    const shoulder = body.getSkeleton().boneInWorld(body.findBone('arm_r')!);
    expect(arm.worldPosition.x).toBeCloseTo(shoulder.x);
    expect(arm.worldPosition.y).toBeCloseTo(shoulder.y);
  }
});
