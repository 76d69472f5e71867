import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { BEAST_CAGE, EXPERIENCE } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { allOf, find, press, showScene, textOf } from '#engine/testing';
import { TextBase } from '#engine/text/textbase';
import { animalmanager } from '#growth/beasts/animalmanager';
import { catchNotice, catchnotice } from '#growth/beasts/bag/catchnotice';
import bag from '#growth/beasts/bag/contentbag.prefab';
import catching from '#growth/beasts/bag/contentcatch.prefab';
import { tipschooseanl } from '#growth/beasts/bag/tipschooseanl';
import choice from '#growth/beasts/bag/tipschooseanl.prefab';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const beasts = animalmanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});

const client = await startClient();
beforeEach(async () => {
  await client.enter();
  ways.mockClear();
});

const outfit = (level: number) => client.grow(level, 30);

async function show(prefab: Prefab): Promise<Node> {
  const root = instantiate(prefab);
  showScene(root);
  root.getComponent(basepagecontent)?.updatePage();
  play(0.1);
  await loadsSettled();
  return root;
}
/** Presses buttons, and waits until the cage has opened. */
async function pressed(...names: string[]): Promise<string[]> {
  const says = await client.ask(() => {
    for (const one of names) press(one);
    play(1.1);
  });
  await client.ask(() => {});
  play(0.1);
  return says;
}

test('the free catch, then cages; one cage is none for ten, and no press counts twice', async () => {
  await client.give(EXPERIENCE, 60_000);
  const page = await show(catching);
  await client.give(BEAST_CAGE, 2 - countOf(BEAST_CAGE));
  const told = vi.spyOn(tipsmanager.instance, 'showHelpTip').mockReturnValue();
  press('btn_odds');
  expect(told.mock.calls[0][1]).toMatchObject({ title2: '每第10次', content2: expect.stringContaining('赤凤碎片') });
  expect([textOf('txt_num'), textOf('txt_timetip')]).toEqual(['30', '本次免费']);
  await pressed('btn_catch_1', 'btn_catch_1', 'btn_catch_2');
  expect([countOf(BEAST_CAGE), beasts.getCatchTimes(), textOf('txt_num')]).toEqual([2, 1, '29']);
  expect(textOf('txt_timetip')).toBe('7天后免费');
  await client.pass(7 * DAY - 3660);
  play(1.1);
  expect(textOf('txt_timetip')).toMatch(/^01:0[01]:\d\d后免费$/);
  await pressed('btn_catch_1');
  await pressed('btn_catch_2');
  expect([countOf(BEAST_CAGE), beasts.getCatchTimes(), ways.mock.calls]).toEqual([1, 2, [[BEAST_CAGE]]]);
  // If the player leaves the page before the cage opens, the catch still counts.
  await client.ask(() => {
    press('btn_catch_1');
    page.active = false;
    play(1.1);
  });
  expect([countOf(BEAST_CAGE), beasts.getCatchTimes()]).toEqual([0, 3]);
});

test('what others are called is neither markup nor a place for values', () => {
  const row = instantiate(catchNotice).getComponent(catchnotice)!;
  row.setData({ roleName: '<size=90>{1}', itemID: 45101, itemNum: 10, time: 0 });
  const [line] = row.text_notice.layout.lines;
  expect(line.spans.map((span) => span.text).join('')).toBe('恭喜<size=90>{1}捕捉获得灵狐碎片*10');
});

test('the bag follows what the servers tell of a beast', async () => {
  await outfit(15);
  await show(bag);
  const record = { ...beasts.getPosAnimal(1)!.getData(), level: 29 };
  await client.ask(() => client.servers.control.push(client.player, 'Animal', 'onUpdateAnimalDB', { 1: record }));
  play(0.1);
  expect(allOf(find('lv_list')!, TextBase).map(({ text }) => text)).toContain('Lv.29');
});

test('places open with the level; a beast takes one and leaves it', async () => {
  await outfit(15);
  await show(bag);
  expect(await pressed('btn_unlock')).toEqual(['20级解锁']);
  expect(find('node_places')!.children.map((place) => textOf('txt_name', place))).toEqual([
    beasts.getPosAnimal(1)!.name,
    undefined,
  ]);

  await outfit(60);
  const [left, right] = [1, 2].map((pos) => beasts.getPosAnimal(pos)!);
  const open = async () => {
    const tip = instantiate(choice);
    showScene(tip);
    tip.getComponent(tipschooseanl)!.receive({ pos: 2 });
    await client.settle(0.1);
  };
  const listed = () =>
    find('lv_item/content')!
      .children.flatMap((row) => row.children[0].children)
      .filter(({ active }) => active)
      .map((cell) => textOf('txt_name', cell));
  await open();
  expect([listed().includes(left.name), listed().includes(right.name), find('btn_choose')]).toEqual([
    false,
    true,
    undefined,
  ]);
  await pressed('btn_down');
  expect(beasts.getPosAnimal(2)).toBeNull();
  await open();
  const [first] = listed();
  await pressed('btn_choose');
  expect([beasts.getPosAnimal(2)?.name, find('btn_choose')]).toEqual([first, undefined]);
});
