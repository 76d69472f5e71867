import { afterAll, beforeAll, expect, test } from 'vitest';
import { startClient, type TestClient } from '#channel/testclient';
import { engine } from '#engine/engine';
import { instantiate, node } from '#engine/prefab';
import { find, middle, tap, textOf } from '#engine/testing';
import { petmanager } from '#heroes/hero/petmanager';
import petlist from '#heroes/roster/petlist.prefab';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { pxlistview } from '#ui/lists/pxlistview';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { c_uitablist } from '#ui/views/c_uitablist';

const [SPEAR, FIST] = [10031, 10033];
const [SPEAR_JADE, FIST_JADE] = [47001, 47003];
let client: TestClient;

beforeAll(async () => {
  client = await startClient();
  await client.enter('lin');
});
afterAll(() => client.end());

const names = () => petmanager.instance.getRoster().map((one) => one.getBase().ID);
const isMarked = () => systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.PET_LIST);

test('gifts of jades call the first companions: each is met in person, and stands in the list once', async () => {
  expect(isMarked()).toBe(false);
  await client.give(43101, 300_000);
  await client.ask(() => Server.AwardCenter.oneTakeAward());
  expect([SPEAR_JADE, FIST_JADE].map(countOf)).toEqual([20, 20]);
  expect(isMarked()).toBe(true);

  engine.run(node('scene', { at: [360, 640] }, instantiate(petlist)));
  await client.settle();
  client.popups.length = 0;
  const firstCard = () => find('lv_heroes')!.getComponent(pxlistview)!.getItemByIdx(0)!.content!.children[0];
  expect([textOf('text_num'), textOf('text_name', firstCard())]).toEqual(['数量: 0/12', '云遥']);
  // Pressed twice in haste he comes once.
  await client.give(SPEAR_JADE, 20);
  await client.ask(() => {
    const { x, y } = middle(firstCard());
    for (let i = 0; i < 2; i++) tap(x, y);
  });
  await client.settle();
  expect([names(), countOf(SPEAR_JADE)]).toEqual([[SPEAR], 20]);
  expect(client.popups).toEqual([['prefab/summon/s_tenpetshow', SPEAR]]);
  expect([textOf('text_num'), textOf('text_support')]).toEqual(['数量: 1/12', '助战：全属性 +1%']);

  find('tabs_pages')!.getComponent(c_uitablist)!.gotoTab(1);
  await client.settle();
  await client.tap('btn_comp');
  expect([names(), petmanager.instance.getHeroes().length, isMarked()]).toEqual([[SPEAR, FIST], 4, false]);
  expect(client.popups.at(-1)).toEqual(['prefab/summon/s_tenpetshow', FIST]);
});
