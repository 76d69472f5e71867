import { expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { GOLD, TREASURE_ORDER } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import type { treasuretip } from '#growth/treasures/treasuretip';
import popup from '#growth/treasures/treasuretip.prefab';
import view from '#growth/treasures/treasureview.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';

// Three that make a suit: the first is the player's, with one star.
const [JADE, GOLDEN, SILVER] = [170004, 170027, 170050];
const treasures = treasuremanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startPlayer('lin', 60, 30);

const star = (id: number) => {
  const treasure = treasures.getTreasureByTypeID(id);
  return treasure.isActive() ? treasure.getLevel() : -1;
};
const chipOf = (id: number) => treasures.getTreasureByTypeID(id).getBase().chipId;
const chips = (id: number) => treasures.getTreasureFragmentByTypeID(chipOf(id)).getCount();
const give = (id: number, count: number) => client.give(chipOf(id), count - chips(id));

function open(id: number, isShowUp?: boolean): void {
  const root = instantiate(popup);
  showScene(root);
  (root.getComponent(basetip) as treasuretip).receive({ treasure: treasures.getTreasureByTypeID(id), isShowUp });
  play(0.1);
}

test('fragments make a treasure and raise its stars up to the fifth', async () => {
  await give(GOLDEN, 49);
  open(GOLDEN);
  await client.tap('btn_active', 'btn_active');
  expect([star(GOLDEN), ways.mock.lastCall]).toEqual([-1, [chipOf(GOLDEN)]]);
  await give(GOLDEN, 50);
  client.servers.control.refuseNext('Treasure', 'active', 'insufficient_conditions');
  await client.tap('btn_active', 'btn_active');
  expect([star(GOLDEN), chips(GOLDEN)]).toEqual([-1, 50]);
  expect(await client.tap('btn_active', 'btn_active')).toEqual([text(204327)]);
  expect([star(GOLDEN), chips(GOLDEN), find('btn_active')]).toEqual([0, 0, undefined]);

  await give(GOLDEN, 450);
  await client.give(GOLD, 20_000_000);
  for (let next = 1; next <= 5; next++) expect(await client.tap('btn_upgrade', 'btn_upgrade')).toEqual([text(204328)]);
  expect([star(GOLDEN), chips(GOLDEN), find('btn_upgrade'), textOf('text_max')]).toEqual([
    5,
    0,
    undefined,
    text(204323),
  ]);
  open(JADE, false);
  expect([find('btn_upgrade'), textOf('text_max'), find('node_cost')?.name]).toEqual([
    undefined,
    text(204326),
    'node_cost',
  ]);
});

test('a suit counts once its last treasure is made; only the other page is pointed to', async () => {
  showScene(instantiate(view));
  play(0.1);
  const suit = () => find('lv_suits')!.getComponent(pxlistview)!.getItemByIdx(0)!;
  const points = () => find('tabs_kinds/content')!.children.map((tab) => tab.store.redPoint!.active);
  expect([textOf('text_no', suit()), points()]).toEqual(['未激活', [false, true]]);
  await give(SILVER, 50);
  open(SILVER);
  await client.tap('btn_active', 'btn_active');
  showScene(instantiate(view));
  play(0.1);
  expect([textOf('text_no', suit()), textOf('text_yes', suit())]).toEqual([undefined, '已激活']);
  press('tabs_kinds/content/node_nor');
  play(0.1);
  expect([find('lv_suits'), points()[1]]).toEqual([undefined, false]);
});

test('the way to the list is open from its level on, from a thing in the bag too', () => {
  const [way] = obtainmanager.instance.waysTo(clientdb.instance.getDataByID(TREASURE_ORDER)).slice(-1);
  expect([way.jump, obtainmanager.instance.isWayOpen(way)]).toEqual([5900, true]);
});
