import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { text } from '#data/text';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { find, press, showScene, textOf } from '#engine/testing';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import mountPoints from '#growth/mounts/layer_mounts_heart.prefab';
import mountLevel from '#growth/mounts/layer_mounts_levelup.prefab';
import wingPoints from '#growth/mounts/layer_wing_fly.prefab';
import wingLevel from '#growth/mounts/layer_wing_levelup.prefab';
import mountView from '#growth/mounts/mountsview.prefab';
import { MOUNT, WINGS } from '#growth/mounts/rides';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basepagecontent } from '#ui/views/basepagecontent';
import { tabview } from '#ui/views/tabview';

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  await client.grow(60, 30);
  ways.mockClear();
});

function show(prefab: Prefab): Node {
  const root = instantiate(prefab);
  showScene(root);
  root.getComponent(basepagecontent)?.updatePage();
  play(0.1);
  return root;
}

test.each([
  ['mount', MOUNT, mountLevel],
  ['wings', WINGS, wingLevel],
])(
  'the level of the %s: one step for two quick taps, none without the last thing, none at the cap',
  async (_, { manager }, page) => {
    show(page);
    const level = manager.getLevel();
    const [{ itemId, need }] = manager.getLevelCost();
    const left = countOf(itemId) - need;
    await client.believe(itemId, need);
    await client.tap('btn_confirem', 'btn_confirem');
    expect([manager.getLevel(), countOf(itemId), textOf('text_lv')]).toEqual([level + 1, left, `${level + 1}/120`]);
    await client.believe(itemId, manager.getLevelCost()[0].need - 1);
    expect(await client.tap('btn_confirem')).toEqual([expect.stringContaining('不足')]);
    expect([manager.getLevel(), ways.mock.calls]).toEqual([level + 1, [[itemId]]]);

    await client.give(itemId, 1e8);
    await client.ask(() =>
      Array.from({ length: 118 - level }, () =>
        manager === MOUNT.manager ? Server.Mounts.upgrade() : Server.Wing.upgrade(),
      ),
    );
    await client.tap('btn_confirem');
    expect([manager.getLevel(), find('btn_confirem'), !!find('node_max')]).toEqual([120, undefined, true]);
  },
);

test.each([
  ['mount', MOUNT, mountPoints],
  ['wings', WINGS, wingPoints],
])('points of the %s: the first gives way at the level of the weakest', async (_, { manager, texts }, page) => {
  show(page);
  const titles = [textOf('text_point')];
  const first = manager.getLevelByPoindIdx(0);
  while (manager.isOpenPoint(0)) {
    await client.tap('btn_confirem');
    titles.push(textOf('text_point'));
  }
  expect(manager.getLevelByPoindIdx(0) - first).toBe(2);
  expect(titles).toEqual([17, 17, 18].map((id) => text(texts + id)));
  press('txt_attr', find('node_points')!.children[0]);
  expect([textOf('text_point'), find('btn_confirem')]).toEqual([text(texts + 17), undefined]);
  press('txt_attr', find('node_points')!.children[4]);
  const before = manager.getLevelByPoindIdx(4);
  await client.believe(manager.getPointCost(4)[0].itemId, manager.getPointCost(4)[0].need - 1);
  await client.tap('btn_confirem');
  expect([manager.getLevelByPoindIdx(4), ways.mock.calls.length]).toEqual([before, 1]);
});

test('a refusal sets the button free; the view shows the mount that is worn', async () => {
  const root = show(mountView);
  root.getComponent(tabview)!.receive({ pageIdx: 0 });
  await client.settle(0.1);
  const models = () => find('node_ride')!.children.map((one) => one.getComponent(Skeleton)!.data!.name);
  const { manager } = MOUNT;
  const worn = fashionmanager.instance.getFashionByType(manager.kind.fashion)!;
  expect(models()).toEqual([`${worn.getBase().code}_1`, `${worn.getBase().code}_2`]);
  await client.ask(() => Server.Fashion.takeOff(worn.baseID));
  await loadsSettled();
  expect(models()).toEqual(['donkey_1', 'donkey_2']);

  const [level, power] = [manager.getLevel(), Number(textOf('text_power'))];
  client.servers.control.refuseNext('Mounts', 'upgrade', 'insufficient_conditions');
  expect(await client.tap('btn_confirem')).toHaveLength(1);
  expect(manager.getLevel()).toBe(level);
  await client.tap('btn_confirem');
  play(1);
  expect([manager.getLevel(), Number(textOf('text_power')) > power]).toEqual([level + 1, true]);
});
