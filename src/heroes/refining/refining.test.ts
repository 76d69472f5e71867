import { beforeAll, expect, test, vi } from 'vitest';
import { startPlayer } from '#channel/testclient';
import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { play } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { petmanager } from '#heroes/hero/petmanager';
import page from '#heroes/refining/contentrefiningup.prefab';
import { SLOTS } from '#heroes/refining/slots';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const METAL = 40051;

const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const client = await startPlayer('max', 60, 30);
beforeAll(async () => {
  const root = instantiate(page);
  showScene(root);
  root.getComponent(basepagecontent)!.updatePage();
  play(0.2);
});

const hero = () => petmanager.instance.getOnePosPet()!;
const slots = () => find('node_refiningeft')!.children;
const chosen = () => slots().findIndex((slot) => slot.find('node_chosen')!.active) + 1;

test('raises fill the chosen element; a full one gives way to the next, and is refused', async () => {
  const { times, costNum } = clientdb.instance.getPointByLv(hero().bodyLv)![1];
  const [raises, before] = [hero().bodyInfo[1], countOf(METAL)];
  expect([chosen(), times - raises]).toEqual([1, 11]);
  await client.tap('btn_lv_2');
  await client.tap('btn_lv_1');
  expect([hero().bodyInfo[1], countOf(METAL), chosen()]).toEqual([times, before - 11 * costNum, 2]);
  expect(textOf('lv_changes/text_title')).toBe('木系伤害:');
  const says = await client.ask(() => press('txt_attr', slots()[0]));
  expect([says, chosen()]).toEqual([['该属性已达本级上限'], 2]);
});

test('a full body is quenched for gold until it succeeds; the next needs a higher realm', async () => {
  const fill = async () => {
    for (const slot of SLOTS) {
      while (hero().bodyInfo[slot] < clientdb.instance.getPointByLv(hero().bodyLv)![slot].times) {
        await client.give(40050 + slot, 2000);
        await client.tap('btn_lv_2');
      }
    }
  };
  await fill();
  const [body, before] = [hero().bodyLv, countOf(GOLD)];
  const { costNum1 } = clientdb.instance.getBodyCfgByLv(body)!;
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  await client.tap('btn_lv_1');
  expect([hero().bodyLv, countOf(GOLD), textOf('txt_percent')]).toEqual([body, before - costNum1, '20.00%']);
  for (const _ of [2, 3, 4, 5]) await client.tap('btn_lv_1');
  expect([hero().bodyLv, textOf('txt_percent'), textOf('txt_rate')]).toEqual([body, '100.00%', '成功率：100.00%']);
  await client.tap('btn_lv_1');
  luck.mockRestore();
  expect([hero().bodyLv, client.popups.at(-1)?.[0], chosen()]).toEqual([body + 1, 'prefab/actor/refiningsuctips', 5]);

  await fill();
  expect(await client.tap('btn_lv_1')).toEqual([expect.stringMatching(/^境界达到.+后才可继续炼体$/)]);
  expect([hero().bodyLv, ways.mock.calls]).toEqual([body + 1, []]);
});
