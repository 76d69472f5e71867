import { beforeEach, expect, test } from 'vitest';
import { addBattleMode } from '#battle/entry/battlemode';
import { mainLine } from '#battle/mainline/mainline';
import { startClient } from '#channel/testclient';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { faqimanager } from '#growth/instruments/faqimanager';
import view from '#growth/instruments/plans/faqimainview.prefab';
import { Server } from '#net/link/csdefmanager';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';

const instruments = faqimanager.instance;
/** A battle mode that only exists in these tests. */
const TRIED = 77;
/** A new player's active instruments, and one that comes later. */
const [FIRST, OTHER, THIRD, NEW] = [233001, 233002, 233003, 234001];

const client = await startClient();
client.openPopups();
beforeEach(async () => {
  await client.enter();
  await open();
});

async function open(): Promise<void> {
  showScene(instantiate(view), tipLayers());
  await client.settle();
}
async function give(id: number, count: number): Promise<void> {
  await client.give(id, count);
  await client.settle();
}
const slot = (number: number) => find(`node_faqi_1/slot_${number}`)!;
const placed = () => [1, 2, 3].map((number) => instruments.getFaQiByPos(1, number));
/** An instrument of the list, by its name. */
function listed(id: number): Node {
  const rows = find('lv_scroll')!.find('view')!.children[0].children;
  const cells = rows.flatMap((row) => row.children[0].children);
  return cells.find((cell) => textOf('txt_name', cell) === instruments.getFaqiData(id).name)!;
}

test('an instrument takes the place of another, leaves it, and is put into the free slot; the last one stays', async () => {
  await give(NEW, 1);
  await open();
  await client.tapIn(listed(NEW), 'faqi_shown');
  expect(textOf('btn_equipt/text_btn')).toBe('激活');
  await client.tap('btn_equipt');
  find('faqiupstaronetips')!.destroy();
  await client.tapIn(listed(NEW), 'faqi_shown');
  await client.tap('btn_equipt');
  // No slot is free. A message from the server doesn't end the choice.
  await give(NEW, 1);
  await client.tapIn(find('ring_main/slot_2')!, 'icon');
  expect([placed(), find('ring_main'), textOf('txt_main')]).toEqual([[FIRST, NEW, THIRD], undefined, '3/6']);

  for (const number of [2, 3]) {
    await client.tapIn(slot(number), 'icon');
    await client.tap('btn_down');
  }
  expect(placed()).toEqual([FIRST, 0, 0]);
  // In the main line other instruments fill the empty slots, and the slots show them.
  const standIns = [2, 3].map(
    (number) => find('relic_standin/img_icon', slot(number))!.getComponent(Sprite)!.frame?.path,
  );
  expect(standIns).toEqual([OTHER, THIRD].map((id) => `icon/faqi/${instruments.getFaqiData(id).getBase()!.icon}`));
  await client.tapIn(slot(1), 'icon');
  expect(await client.tap('btn_down')).toEqual(['至少需要保留一件该类型的法器']);

  await client.tapIn(slot(2), 'img_show_add');
  // The best instrument without a slot is chosen already.
  await client.tap('btn_choose');
  expect(placed()).toEqual([FIRST, NEW, 0]);
  expect(await client.tapIn(slot(4), 'img_show_lock')).toEqual(['第1-1关解锁']);
});

test('stars: not with one draw too few, once for two taps; several at once tell each effect', async () => {
  const cost = clientdb.instance.getData('faqiStarLv')![OTHER][1].costNum;
  await give(OTHER, cost - 1);
  expect(find('btn_lvup')).toBeUndefined();
  await client.tapIn(slot(2), 'icon');
  await client.tap('btn_info');
  await client.tap('btn_lvup');
  expect(instruments.getFaqiData(OTHER).star).toBe(0);
  await give(OTHER, 1);
  await client.ask(() => {
    press('faqiinfotips/btn_lvup');
    press('faqiinfotips/btn_lvup');
  });
  await client.settle();
  expect([instruments.getFaqiData(OTHER).star, !!find('faqiupstaronetips')]).toEqual([1, true]);

  await give(FIRST, 300);
  await give(THIRD, 300);
  await open();
  await client.tap('btn_lvup');
  expect(find('faqiupstarmoretips/lv_cell')).toBeDefined();
  await client.tap('btn_close');
  // From no star to more than ten: the skill gets two better forms.
  expect(textOf('faqiupstaronetips/node_info/txt_desc')!.match(/招式升为「/g)).toHaveLength(2);
  expect(find('faqiupstaronetips/node_star_list')!.children[0].opacity).toBe(120);
  expect(find('btn_lvup')).toBeUndefined();
});

test('plans: another name stays, an empty one does not; a locked plan says why; closing takes the chosen one', async () => {
  client.servers.control.outfit(client.player, 30, 6);
  await client.ask(() => {});
  // First the popup about the new level opens.
  await client.settle();
  await open();
  await client.tap('plan_main');
  const second = find('plan_2')!;
  const rename = async (text: string) => {
    await client.tapIn(second, 'btn_edit');
    const box = find('input_name', second)!.getComponent(EditBox)!;
    box.type(text);
    box.finish();
  };
  await rename('打首领');
  await rename('');
  expect(textOf('txt_title', second)).toBe('打首领');
  expect(await client.tapIn(find('plan_3')!, 'img_unlock')).toEqual(['第1-10关解锁']);
  await client.tapIn(second, 'img_sel');
  await client.tap('btn_close');
  expect([instruments.curSelIndex, textOf('plan_main/txt_name')]).toEqual([2, '打首领']);

  // A mode with its own plan sends no request and takes no empty plan. The main line does, and fills the empty slots.
  addBattleMode({ ...mainLine, type: TRIED, ownPlan: 'worldBossIndex' });
  const chosenFor = async (type: number) => {
    tipsmanager.instance.showFaQiSelTips((plan) => instruments.setSkillIndex(type, plan), type);
    await client.settle();
    await client.tapIn(find('plan_2')!, 'img_sel');
    await client.tap('btn_close');
    return [instruments.getSkillIndex(type), instruments.curSelIndex];
  };
  expect(await chosenFor(TRIED)).toEqual([2, 2]);
  instruments.setSkillIndex(TRIED, 1);
  const content = [{ type: 1, comb: [{ pos: 1, protoId: 0 }] }];
  await client.ask(() =>
    client.servers.control.push(client.player, 'Faqi', 'onUpdate', { plans: [{ id: 2, content }] }),
  );
  expect(await chosenFor(TRIED)).toEqual([1, 2]);
  await client.ask(() => Server.Faqi.pickPlan(1));
  expect(await chosenFor(mainLine.type)).toEqual([2, 2]);
});
