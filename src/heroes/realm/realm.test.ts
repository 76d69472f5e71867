import { expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { ask } from '#data/ask';
import { BREAK_PILL, CULTIVATION, DIAMOND, THUNDER_CHARM } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { realmStage } from '#heroes/hero/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import page from '#heroes/realm/contentlevelup.prefab';
import cooling from '#heroes/realm/usecditemtips.prefab';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { basepagecontent } from '#ui/views/basepagecontent';

/** Makes tribulations likelier, and shortens the wait after a failed one. */
const TALISMAN = 40003;

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const client = await startClient();

const hero = () => petmanager.instance.getOnePosPet()!;

function show(prefab: Prefab): Node {
  const root = instantiate(prefab);
  showScene(root);
  return root;
}
function showPage(): void {
  show(page).getComponent(basepagecontent)!.updatePage();
  play(0.1);
}

test('steps and breakthroughs: once for two quick taps, again after a refusal, never without the goods', async () => {
  await client.enter('lin');
  showPage();
  const before = countOf(CULTIVATION);
  const { times, costNum1 } = clientdb.instance.getPetLvInfoByLv(hero().getLevel())!;
  expect([textOf('txt_percent'), find('btn_lv_2')]).toEqual(['修炼进度：93.75%', undefined]);
  await client.tap('btn_lv_1', 'btn_lv_1');
  expect([hero().curTimes, countOf(CULTIVATION), textOf('txt_percent')]).toEqual([
    times,
    before - costNum1,
    '修炼进度：100.00%',
  ]);

  client.servers.control.refuseNext('Pet', 'break', 'common_game_config');
  expect(await client.tap('btn_break')).toHaveLength(1);
  await client.ask(() => Server.Item.decomposeItem(BREAK_PILL, countOf(BREAK_PILL) - 1));
  await client.tap('btn_break');
  await client.tap('btn_break');
  expect([hero().breakLv, ways.mock.calls]).toEqual([1, [[BREAK_PILL]]]);
  await client.give(BREAK_PILL, 1);
  await client.tap('btn_break');
  expect([hero().breakLv, countOf(BREAK_PILL)]).toEqual([2, 0]);
});

test('a failed tribulation makes the next one likelier and has to be waited for, bought off or shortened', async () => {
  await client.enter('max');
  await client.ask(() => client.servers.control.outfit('max', 60, 30));
  showPage();
  await client.tap('btn_lv_2');
  await client.tap('btn_lv_2');
  while (realmStage(hero()) === 'break') await client.tap('btn_break');
  expect(textOf('node_through/txt_percent')).toBe('成功率：45.00%');
  const choose = async () => {
    await client.tap('icon_help');
    (client.popups.at(-1)![1] as (index: number) => void)(0);
    play(0.1);
  };
  await choose();
  expect(textOf('node_through/txt_percent')).toBe('成功率：50.00%( +5.00% )');
  await choose();
  expect(textOf('node_through/txt_percent')).toBe('成功率：45.00%');
  await choose();

  const [charms, diamonds] = [countOf(THUNDER_CHARM), countOf(DIAMOND)];
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  await client.tap('btn_break');
  expect([client.popups.at(-1)?.[0], countOf(THUNDER_CHARM)]).toEqual(['prefab/actor/throughfailtips', charms - 1]);
  expect(textOf('txt_showfailtime')).toMatch(/^02:(30:00|29:5\d)$/);

  show(cooling).getComponent(basetip)!.show();
  play(0.5);
  const talismans = countOf(TALISMAN);
  await client.tap('btn_max');
  expect(textOf('edit_count/text')).toBe('30');
  // After some time one talisman less is needed.
  await client.pass(400);
  await client.settle(1.5);
  expect(textOf('edit_count/text')).toBe('29');
  press('btn_sub');
  await client.tap('btn_use');
  expect([countOf(TALISMAN), textOf('edit_count/text')]).toEqual([talismans - 28, '1']);

  showPage();
  const price = Math.ceil((hero().throughFailTime - ask.serverTime()) / 20);
  await client.tap('btn_lv_1');
  expect(countOf(DIAMOND)).toBe(diamonds - price);
  expect(textOf('node_through/txt_percent')).toBe('成功率：50.00%');
  luck.mockReturnValue(0.4);
  const level = hero().getLevel();
  await client.tap('btn_break');
  expect([client.popups.at(-1)?.[0], hero().getLevel()]).toEqual(['prefab/actor/throughsuctips', level + 1]);
  luck.mockRestore();
});

test('at the end of the way only the sum is left', () => {
  const last = clientdb.instance.rows('petlv').at(-1)!;
  const way = { level: last.level, curpercent: last.times, breakLv: last.condition1, throughLv: last.condition2 };
  petmanager.instance.updatePet({ [hero().getID()]: { ...hero().getData(), ...way } });
  showPage();
  const parts = find('contentlevelup')!.children.filter(({ name }) => name !== 'node_stage');
  expect(parts.filter(({ active }) => active).map(({ name }) => name)).toEqual(['node_lvmax']);
});
