import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { BEAST_EXPERIENCE, DIAMOND, FORGE_STONE } from '#data/goods';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { allOf, find, middle, press, showScene, textOf } from '#engine/testing';
import view from '#modes/dailycopy/dailycopyview.prefab';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { difficultycell } from '#modes/formation/difficultycell';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { tipLayers } from '#ui/popups/tiphost';
import { baseview } from '#ui/views/baseview';

const client = await startPlayer('copier', 62, 30);

/** Opens a copy; returns the cell of its recommended difficulty. */
async function open(idex: number): Promise<difficultycell> {
  showScene(instantiate(view), tipLayers());
  engine.scene!.find('dailycopyview')!.getComponent(baseview)!.receive({ idex });
  await client.settle(0.6);
  return allOf(engine.scene!, difficultycell).find((cell) => cell.img_recommend.node.active)!;
}
const shown = (cell: difficultycell) => [textOf('text_btn', cell.btn_fight.node), textOf('text_left')];

test('a difficulty is won once and swept from then on; the second use costs crystals, a third there is not', async () => {
  const [ore, crystals] = [FORGE_STONE, DIAMOND];
  const owned = () => [countOf(ore), countOf(crystals)];
  const before = owned();
  let cell = await open(2);
  expect([shown(cell), allOf(engine.scene!, difficultycell).length > 3]).toEqual([['挑战', '2'], true]);
  await client.ask(() => cell.btn_fight.click());
  const battle = await client.until(() => battlemanager.instance.getBattleConfig());
  expect([battle.battleType, battle.fought.won]).toEqual([G_BATTLE_TYPE_TAB.BattleDailyCopy, true]);
  await client.ask(() => battlemanager.instance.onWin(battle));
  expect(client.popups.at(-1)).toMatchObject([
    'prefab/gather/tips/gameover',
    { isWon: true, rewards: [{ objectID: ore, objectCount: 34 }] },
  ]);
  battlemanager.instance.leave();

  cell = await open(2);
  expect(shown(cell)).toEqual(['扫荡', '1']);
  cell.btn_fight.click();
  await client.settle();
  await client.ask(() => press('btn_buy'));
  expect(owned()).toEqual([before[0] + 2 * 34, before[1] - 50]);
  play(0.1);
  expect([shown(cell), await client.ask(() => cell.btn_fight.click())]).toEqual([['扫荡', '0'], ['今日次数已用完']]);
});

test('whoever presses several sweeps at once gets the free one, and pays for none', async () => {
  await open(0);
  find('lv_difficulties')!.getComponent(pxlistview)!.scrollToItem(0);
  await client.settle();
  const sweeps = allOf(engine.scene!, difficultycell).filter((cell) => shown(cell)[0] === '扫荡');
  const [experience, crystals] = [countOf(BEAST_EXPERIENCE), countOf(DIAMOND)];
  await client.ask(() => {
    for (const { node } of sweeps) press('btn_fight', node);
  });
  expect(sweeps.length).toBeGreaterThan(1);
  expect(countOf(BEAST_EXPERIENCE)).toBeGreaterThan(experience);
  expect(countOf(DIAMOND)).toBe(crystals);
});

test('whoever can play the hardest difficulty sees it as the copy opens', async () => {
  await client.grow(100, 99);
  await open(0);
  const list = find('lv_difficulties')!;
  const bottom = (node: Node) => middle(node).y - node.height / 2;
  const cells = allOf(list, difficultycell).map(({ node }) => node);
  expect(Math.min(...cells.map(bottom))).toBeGreaterThan(bottom(list));
});
