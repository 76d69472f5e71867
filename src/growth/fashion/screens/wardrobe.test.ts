import { beforeAll, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { FASHION_TYPE } from '#data/commondefine';
import { CLOTH, EXPERIENCE } from '#data/goods';
import { text } from '#data/text';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import type { FashionPreview } from '#growth/fashion/preview';
import active from '#growth/fashion/screens/fashionactivetip.prefab';
import bonds from '#growth/fashion/screens/fashionreasontip.prefab';
import star from '#growth/fashion/screens/fashionstartip.prefab';
import { fashionview } from '#growth/fashion/screens/fashionview';
import wardrobe from '#growth/fashion/screens/fashionview.prefab';
import page from '#growth/fashion/screens/layer_fashion_info.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { basepagecontent } from '#ui/views/basepagecontent';

const GOWN = 192002;
const fashions = fashionmanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startPlayer('lin');
beforeAll(async () => {
  // Enough for level 13.
  await client.give(EXPERIENCE, 200_000);
});

const gown = () => fashions.getFashionById(GOWN)!;

function open(prefab: Prefab, record?: unknown): Node {
  const root = instantiate(prefab);
  showScene(root);
  if (record) (root.getComponent(basetip) as { receive(record: unknown): void } | null)?.receive(record);
  play(0.1);
  return root;
}

/** Two quick taps. */
const pressed = (button: string, root?: Node) => client.tapIn(root, button, button);

test('a fashion is activated for its item, once', async () => {
  const { costItem } = gown().getBase();
  open(active, gown());
  await pressed('btn_active');
  expect([gown().isActive, ways.mock.lastCall]).toEqual([false, [costItem]]);
  await client.give(costItem, 2);
  const power = petmanager.instance.getTeamFightPoint();
  await pressed('btn_active');
  expect([gown().isActive, countOf(costItem), petmanager.instance.getTeamFightPoint() > power]).toEqual([
    true,
    1,
    true,
  ]);
  expect(client.popups.at(-1)?.[0]).toBe('prefab/fashion/fashionactivesuccesstip');
});

test('a star costs what is chosen: what is covered by itself, else what the player touches', async () => {
  open(star, gown());
  await pressed('btn_star');
  expect([gown().star, countOf(gown().getBase().costItem)]).toEqual([1, 0]);
  open(star, gown());
  expect(await pressed('btn_star')).toContain(text(411130));
  const [, cloth] = find('node_costitem')!.children;
  press('icon_ts', cloth);
  await pressed('btn_star');
  expect([gown().star, ways.mock.lastCall]).toEqual([1, [CLOTH]]);

  await client.give(CLOTH, 5000);
  const { costItem } = gown().getBase();
  await client.give(costItem, 5);
  open(star, gown());
  press('icon_ts', find('node_costitem')!.children[1]);
  // A message from the server doesn't change the player's choice.
  await client.give(EXPERIENCE, 1);
  play(0.1);
  await pressed('btn_star');
  expect([gown().star, countOf(costItem)]).toEqual([2, 5]);
  while (gown().star < 9) await pressed('btn_star');
  expect([find('node_max'), find('btn_star')?.name]).toEqual([undefined, 'btn_star']);
  await pressed('btn_star');
  expect([gown().star, textOf('text_max'), find('btn_star')]).toEqual([10, '已提升至最大星级', undefined]);
});

test('what is touched is tried on, alone or with its suit; worn and taken off it is by the buttons', async () => {
  const seen: FashionPreview[] = [];
  const root = open(page).getComponent(basepagecontent)!;
  root.updatePage({
    type1: FASHION_TYPE.CLOTHING,
    type2: 1,
    callBack: (preview: FashionPreview) => seen.push(preview),
  });
  play(0.1);
  const cell = () => find('lv_icon')!.getComponent(pxlistview)!.getItemByIdx(0)!;
  const outfit = () => [...(seen.at(-1)!.showFashionList ?? [])];
  press('text_name', cell());
  expect(outfit()).toEqual([undefined, undefined, GOWN]);
  press('btn_showsuit');
  expect([textOf('btn_showsuit/text_btn'), outfit()]).toEqual([
    '单件展示',
    [undefined, 191102, GOWN, 193002, 194002, 195002, 196002],
  ]);
  press('btn_showsuit');
  expect(outfit()).toEqual([undefined, 0, GOWN, 0, 0, 0, 0]);

  client.servers.control.refuseNext('Fashion', 'useFashion', 'insufficient_conditions');
  await pressed('btn_on', cell());
  expect(gown().isEquipped).toBe(false);
  await pressed('btn_on', cell());
  expect([gown().isEquipped, find('img_install', cell())?.name]).toEqual([true, 'img_install']);
  await pressed('btn_off', cell());
  expect(gown().isEquipped).toBe(false);
});

test('a bond waits for all its fashions', async () => {
  open(bonds);
  const cell = () => find('lv_cell')!.getComponent(pxlistview)!.getItemByIdx(0)!;
  await pressed('btn_active', cell());
  expect([textOf('text_count'), textOf('text_power')]).toEqual(['0', '0']);
  for (const id of [193002, 194002, 195002]) {
    await client.give(fashions.getFashionById(id)!.getBase().costItem, 1);
    await client.ask(() => Server.Fashion.activeFashion(id));
  }
  const below = open(bonds).parent!.insert(instantiate(page), 0);
  below.getComponent(basepagecontent)!.updatePage({ type1: FASHION_TYPE.CLOTHING, type2: 1, callBack: () => {} });
  const isMarked = () => find('btn_suit', below)!.store.redPoint!.active;
  expect(isMarked()).toBe(true);
  await pressed('btn_active', cell());
  expect([textOf('text_count'), find('btn_active', cell()), textOf('text_power') === '0', isMarked()]).toEqual([
    '1',
    undefined,
    false,
    false,
  ]);
});

test('the wardrobe opens where something can be activated', async () => {
  await client.enter('mei');
  await client.give(EXPERIENCE, 200_000);
  const firstTab = () => {
    open(wardrobe).getComponent(fashionview)!.receive();
    play(0.1);
    return textOf('text', find('tabs_pages/content')!.children[0]);
  };
  const before = firstTab();
  await client.give(gown().getBase().costItem);
  expect([before, firstTab()]).toEqual(['刀', '服饰']);
  const power = () => Number(textOf('text_power', find('node_power')));
  const weak = power();
  await client.ask(() => Server.Fashion.activeFashion(GOWN));
  play(1);
  expect(power()).toBeGreaterThan(weak);
});
