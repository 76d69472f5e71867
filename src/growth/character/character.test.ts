import { expect, test } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { EXPERIENCE, WORLD_COIN } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { TextBase } from '#engine/text/textbase';
import { equipdata } from '#equipment/gear/equipdata';
import { equipmanager } from '#equipment/gear/equipmanager';
import { equipslotdata } from '#equipment/gear/equipslotdata';
import { holydata } from '#equipment/gems/holydata';
import bagView from '#growth/bag/bagview.prefab';
import view from '#growth/character/teamview_new.prefab';
import { petmanager } from '#heroes/hero/petmanager';
import { Server } from '#net/link/csdefmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';

/** Helmets of the first and the second grade. */
const [PLAIN, BETTER] = [30604, 30605];
const BRACERS = 30800;

const client = await startPlayer('lin');

const power = () => petmanager.instance.getTeamFightPoint();

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  play(0.1);
  await loadsSettled();
}
const places = () => find('node_slots')!.children.filter(({ active }) => active);
const things = () =>
  find('img_paper')!
    .parent!.children.slice(1)
    .flatMap((row) => row.children[0].children);

test('the ways to what grows lie below the power, also on a phone whose own bars cover much', async () => {
  const [width, height] = [engine.visible.width, engine.visible.height];
  Object.assign(engine.covered, { top: 0.056, bottom: 0.04 });
  engine.resize(780, 1688);
  await open();
  const [ways, power] = [find('node_entrances')!, find('text_power')!.parent!];
  expect(ways.toWorld(0, ways.height / 2).y).toBeLessThan(power.toWorld(0, -power.height / 2).y);
  Object.assign(engine.covered, { top: 0, bottom: 0 });
  engine.resize(width, height);
});

test('a piece of the bag is worn: refused below its level, then the hero is stronger, also after a new login', async () => {
  await client.ask(() => Server.Equip.enhance(2, 3));
  await open();
  const before = power();
  expect([places().length, textOf('text_power')]).toEqual([4, String(before)]);
  const had = things().filter(({ active }) => active).length;
  for (const id of [PLAIN, BETTER]) await client.give(id);
  press('text', find('tabs_bag/content')!.children[1]);
  press('text', find('tabs_bag/content')!.children[0]);
  expect(things().filter(({ active }) => active).length).toBe(had + 2);

  // The better piece comes first.
  await client.tapIn(things()[0], 'icon_thing');
  expect(find('node_cards')!.children.map((card) => textOf('text_grade', card))).toEqual(['阶数：1阶', '阶数：2阶']);
  expect(await client.tap('btn_wear')).toEqual(['玩家等级不足']);
  find('equipinfotip')!.destroy();
  await client.tapIn(things()[1], 'icon_thing');
  // The power that is shown includes what the slot adds.
  const worth = textOf('text_power', find('node_cards')!.children[1]);
  await client.tap('btn_wear');
  play(1);
  expect([find('equipinfotip'), power() > before, textOf('text_power')]).toEqual([undefined, true, String(power())]);
  await client.tapIn(places()[1], 'icon_piece');
  expect(textOf('text_power', find('node_cards')!)).toBe(worth);

  const now = power();
  await client.enter('lin');
  expect([power(), equipmanager.instance.getEquipBySlotIdx(2)?.getBase().ID]).toEqual([now, PLAIN]);
});

test('an empty place asks for a piece, or offers that of the bag', async () => {
  equipmanager.instance.delEquip([4]);
  await open();
  expect(await client.tapIn(places()[3], 'icon_piece')).toEqual(['请先装备一件装备']);
  await client.give(BRACERS);
  expect(await client.tapIn(places()[3], 'icon_piece')).toEqual([]);
  await client.tap('btn_wear');
  expect(equipmanager.instance.getEquipBySlotIdx(4)?.getBase().ID).toBe(BRACERS);
});

test("another player's piece: its own gems and suit, and nothing to press", async () => {
  const [piece, slot] = [new equipdata(PLAIN), new equipslotdata(2)];
  piece.setData(901, { id: PLAIN, quality: 4, ext: [], suit: 1, state: 0 });
  slot.setData({ slotID: 2, equipID: 901, enhance: 9, star: 0, luck: 0, soul: 0, stone: { 0: 77 } });
  slot.gemOf = () => new holydata(62001);
  slot.equip = piece;
  await open();
  tipsmanager.instance.showEquipInfoTip([piece], 2, { 2: slot });
  await client.settle();
  const told = texts(find('node_body')!);
  const gem = clientdb.instance.getData('gongfa')![62001];
  expect(told).toContain(`+${gem.effectValue1}`);
  expect(told.filter((line) => /^(青龙|强化|升星)/.test(line))).toEqual(['强化', '青龙·1阶 (0/8)']);
  expect([find('btn_lock'), find('node_buttons')]).toEqual([undefined, undefined]);
});

const texts = (root: Node): string[] =>
  root.children.flatMap((child) => [child.getComponent(TextBase)?.text ?? [], texts(child)].flat());

test('the bag view has every stack that is not hidden, and follows what is used', async () => {
  const [BOX, COIN] = [42111, WORLD_COIN];
  await client.give(BOX, 3);
  await client.give(COIN, 5);
  showScene(instantiate(bagView), tipLayers());
  await client.settle(1);
  const shown = () => texts(find('lv_content')!);
  expect(shown()).toContain('铜钱袋');
  expect(shown()).not.toContain('山海币');
  await client.ask(() => Server.Item.openBox(BOX, 3, 0));
  await client.settle(1);
  expect(shown()).not.toContain('铜钱袋');
});

test('what a new level opens comes while the lineup shows', async () => {
  await open();
  const ways = () => find('sv_btn/content')!.children.map(({ name }) => name);
  const others = () => ['btn_remove', 'artslot'].filter((name) => find(name));
  const before = [ways().length, others()];
  await client.give(EXPERIENCE, 5_000_000);
  await client.settle();
  expect(before).toEqual([1, []]);
  expect(ways()).toEqual(systemmanager.instance.getTrainEntrance().map((id) => `btn_${id}`));
  expect(others()).toEqual(['btn_remove', 'artslot']);
});
