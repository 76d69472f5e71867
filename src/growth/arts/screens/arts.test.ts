import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { EXPERIENCE, MIND_PAGE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import methods from '#growth/arts/screens/layer_wuxue_1.prefab';
import techniques from '#growth/arts/screens/layer_wuxue_2.prefab';
import ultimates from '#growth/arts/screens/layer_wuxue_3.prefab';
import divines from '#growth/arts/screens/layer_wuxue_4.prefab';
import type { wuxueequip } from '#growth/arts/screens/wuxueequip';
import choice from '#growth/arts/screens/wuxueequip.prefab';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { basepagecontent } from '#ui/views/basepagecontent';

const { xinfa, jueji, shengong } = wuxuemanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startClient();
beforeEach(async () => {
  ways.mockClear();
  await client.enter();
});

const grown = (level: number) => client.grow(level, 30);

function open(prefab: Prefab): void {
  const root = instantiate(prefab);
  showScene(root);
  root.getComponent(basepagecontent)!.updatePage();
  play(0.1);
}

const cell = (row: number): Node => find('lv_arts')!.getComponent(pxlistview)!.getItemByIdx(row)!.content!.children[0];

/** Two quick taps. */
const pressed = (button: string, row = 0) => client.tapIn(cell(row), button, button);

test('an art rises and glows once for two quick taps, if there is enough; a refusal changes nothing', async () => {
  await client.give(EXPERIENCE, 60_000);
  await client.give(MIND_PAGE, 7);
  open(methods);
  await pressed('btn_up');
  expect([xinfa.getLevel(1001), ways.mock.lastCall]).toEqual([1, [MIND_PAGE]]);
  await client.give(MIND_PAGE, 1);
  play(0.1);
  expect(textOf('text_refreshCost', cell(0))).toContain('>8</color>/8');
  await pressed('btn_up');
  expect([xinfa.getLevel(1001), countOf(MIND_PAGE), textOf('text_name', cell(0))]).toEqual([2, 0, '吐纳诀 (2级)']);
  expect([find('img_max', cell(0)), find('img_need', cell(0)), textOf('text_need', cell(1))]).toEqual([
    undefined,
    undefined,
    '练气中期领悟',
  ]);

  await client.give(MIND_PAGE, 1000);
  client.servers.control.refuseNext('WuxueEffect1', 'levelUp', 'insufficient_conditions');
  await pressed('btn_up');
  expect(xinfa.getLevel(1001)).toBe(2);
  await pressed('btn_up');
  expect(xinfa.getLevel(1001)).toBe(3);

  const glow = () => find('node_eft', cell(0))!.children.length;
  const glows = [glow()];
  play(5);
  for (const row of [4, 0]) find('lv_arts')!.getComponent(pxlistview)!.scrollToItem(row);
  await client.settle();
  expect([...glows, glow()]).toEqual([1, 0]);
});

test('a way may lead to techniques before they open: they rise no sooner', async () => {
  await grown(45);
  open(techniques);
  expect([textOf('text_need_lv', cell(0)), await pressed('btn_up')]).toEqual([
    '主角46级可继续升级',
    ['主角46级方可继续升级', '主角46级方可继续升级'],
  ]);
});

test('a scroll in the bag puts its skill first; what is complete comes last', async () => {
  await grown(60);
  open(ultimates);
  expect(textOf('text_name', cell(0))).toBe('剑舞九天 (1级)');
  await pressed('btn_active');
  expect([jueji.getLevel(3009), textOf('text_name', cell(0))]).toEqual([1, '地裂 (1级)']);
  while (jueji.getLevel(3001)! < 9) await client.ask(() => Server.WuxueSkill1.levelUp(3001));
  play(0.1);
  find('lv_arts')!.getComponent(pxlistview)!.scrollToItem(11);
  expect([textOf('text_name', cell(11)), !!find('img_max', cell(11)), find('btn_up', cell(11))]).toEqual([
    '一剑开天 (9级)',
    true,
    undefined,
  ]);
});

test('a divine skill waits for its three ultimate ones', async () => {
  await grown(60);
  open(divines);
  const names = () => [0, 1].map((row) => textOf('text_name', cell(row)));
  expect(names()).toEqual(['雷火劫 (1级)', '天地无锋 (3级)']);
  await pressed('btn_activated');
  expect([shengong.isLearned(4002), names()]).toEqual([true, ['雷火劫 (3级)', '天地无锋 (3级)']]);
  find('lv_arts')!.getComponent(pxlistview)!.scrollToItem(3);
  expect(await pressed('btn_activated', 3)).toContain('需要激活所需的绝技');
});

test('a skill of the other slot changes places; the chosen one can be taken out', async () => {
  await grown(60);
  const choose = () => {
    const root = instantiate(choice);
    showScene(root);
    (root.getComponent(basetip) as wuxueequip).receive({ index: 1 });
    play(0.1);
  };
  const held = () => wuxuemanager.instance.getWuXueEquipList().map(({ id }) => id);
  const captions = () => ['btn_select', 'btn_unequip'].map((button) => textOf(`${button}/text_btn`));
  choose();
  expect([held(), captions()]).toEqual([
    [3001, 3002],
    [undefined, '卸下'],
  ]);
  press('text_name', find('lv_scroll')!.getComponent(pxlistview)!.getItemByIdx(1)!);
  play(0.1);
  expect(captions()).toEqual(['交换', undefined]);
  await client.ask(() => press('btn_select'));
  expect(held()).toEqual([3002, 3001]);
  choose();
  await client.ask(() => press('btn_unequip'));
  expect(held()).toEqual([3002, 0]);
});

test('the stage that a skill’s page names brings its scroll', () => {
  const silent = jueji.ids.filter((id) => {
    const { unlockItem, conditionMap } = jueji.getConfigData(id, 1)!;
    return !clientdb.instance.find('map', { ID: conditionMap })?.firstRewardId.includes(unlockItem);
  });
  expect(silent).toEqual([]);
});
