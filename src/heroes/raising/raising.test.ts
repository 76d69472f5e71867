import { beforeEach, expect, test, vi } from 'vitest';
import { startClient } from '#channel/testclient';
import { GOLD, TRAINING_PILL } from '#data/goods';
import { text } from '#data/text';
import { instantiate } from '#engine/prefab';
import { find, press, showScene, textOf } from '#engine/testing';
import { canAwaken } from '#heroes/awakening/awakening';
import { petmanager } from '#heroes/hero/petmanager';
import { funcsview } from '#heroes/raising/funcsview';
import view from '#heroes/raising/funcsview.prefab';
import { countOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { scenemanager } from '#ui/views/scenemanager';

const heroes = petmanager.instance;
const ways = vi.spyOn(obtainmanager.instance, 'showObtainTip').mockImplementation(() => {});
const tips = tipsmanager.instance;
const feasts = {
  grade: vi.spyOn(tips, 'showGradeSuccessTip').mockImplementation(() => {}),
  awake: vi.spyOn(tips, 'showAwakeSuccessTip').mockImplementation(() => {}),
  pick: vi.spyOn(tips, 'showAwakeItemPreview').mockImplementation(() => {}),
};
const [SPEAR, CARD] = [10031, 49944];
const [LEVEL, GRADE, AWAKE] = [1, 2, 3];
let player = '';

const client = await startClient();
beforeEach(async (context) => {
  player = `raising${context.task.id}`.replace(/\W/g, '');
  await client.enter(player);
  ways.mockClear();
});

async function open(params: Parameters<funcsview['receive']>[0]): Promise<funcsview> {
  const root = instantiate(view);
  showScene(root);
  const shown = root.getComponent(funcsview)!;
  shown.receive(params);
  await client.settle();
  return shown;
}
const name = () => textOf('text_topname');
const tabs = () =>
  find('tabs_pages/content')!
    .children.filter(({ active }) => active)
    .map((tab) => textOf('text', tab));

test('heroes are paged through, in the list of whoever asks; places of a team that stand empty don’t count', async () => {
  const back = vi.spyOn(scenemanager.instance, 'returnToRecordPreview').mockImplementation(() => {});
  await open({});
  expect([client.says.at(-1), back.mock.calls]).toEqual([text(101291), [[]]]);
  for (const hero of [SPEAR, SPEAR + 1, SPEAR + 2, SPEAR]) await client.give(hero);
  await open({ idex: 2 });
  expect([name(), tabs()]).toEqual(['石破', ['升级', '进阶', '觉醒']]);
  await client.tap('btn_right');
  expect(name()).toBe('云遥');
  await client.tap('btn_left');
  expect(name()).toBe('石破');
  const formations = [0, 7, 0, 8].map((petID) => ({ petID }));
  await open({ idex: 3, petList: heroes.getRoster().slice(0, 2), params: { formations } });
  expect(name()).toBe('青黛');
  await open({ petList: heroes.getRoster().slice(0, 1) });
  expect([name(), find('btn_left')]).toEqual(['云遥', undefined]);
  back.mockRestore();
});

test('levels: five for whoever can pay them, else one, and none beyond the last', async () => {
  await client.give(SPEAR);
  await client.stock({ [GOLD]: 1_000_000, [TRAINING_PILL]: 6 });
  await open({ pageIdx: LEVEL });
  const [hero] = heroes.getRoster();
  expect(await client.tap('btn_onekey')).toEqual(['升级成功！']);
  expect(hero.getLevel()).toBe(2 + 4);
  await client.tap('btn_onekey');
  await client.tap('btn_onekey');
  expect([hero.getLevel(), ways.mock.calls]).toEqual([6, [[TRAINING_PILL], [TRAINING_PILL]]]);
  await client.stock({ [TRAINING_PILL]: 1000 });
  await client.tap(...Array<string>(12).fill('btn_onekey'));
  while (hero.getLevel() < 60) await client.tap('btn_onekey');
  expect([await client.ask(() => {}), textOf('text_numlv')]).toEqual([[], '60/60']);
  await client.tap('btn_uplv');
  expect(client.says.at(-1)).toBe(text(400047));
});

test('a grade asks for a level, and its ninth step is a feast', async () => {
  await client.give(SPEAR);
  await client.stock({ [GOLD]: 1_000_000, [TRAINING_PILL]: 1000 });
  await open({ pageIdx: GRADE });
  const [hero] = heroes.getRoster();
  await client.tap('btn_grade');
  expect([hero.getGrade(), client.says.at(-1)]).toEqual([0, text(203054)]);
  await open({ pageIdx: LEVEL });
  await client.tap('btn_onekey');
  await open({ pageIdx: GRADE });
  client.servers.control.refuseNext('Pet', 'advanceGrade', 'insufficient_conditions');
  for (let step = 0; step < 9; step++) await client.tap('btn_grade');
  expect([hero.getGrade(), textOf('btn_grade/text_btn')]).toEqual([8, text(101225)]);
  expect(feasts.grade).not.toHaveBeenCalled();
  await client.tap('btn_grade');
  expect([hero.getBigGrade(), feasts.grade.mock.calls]).toEqual([1, [[hero]]]);
});

test('copies lie ready for an awakening, who stands in for others is chosen', async () => {
  await client.ask(() => client.servers.control.outfit(player, 60, 30));
  const [spear, , fist] = heroes.getRoster();
  const awakened = () => [spear.getAwake(), fist.getAwake(), heroes.getCopies().length, countOf(CARD)];
  const before = countOf(CARD);
  expect(awakened()).toEqual([4, 2, 0, before]);

  await open({ pageIdx: AWAKE });
  await client.tap('btn_awake');
  expect([spear.getAwake(), client.says.at(-1)]).toEqual([4, text(101103)]);
  await client.give(SPEAR);
  await open({ pageIdx: AWAKE });
  await client.tap('btn_awake');
  expect([awakened(), feasts.awake.mock.calls]).toEqual([[5, 2, 0, before], [[spear]]]);
  await client.tap('btn_awake');
  expect(client.says.at(-1)).toBe(text(203865, 6));

  // Without a card, a copy of another hero can be given.
  await client.ask(() => client.servers.control.push(player, 'Item', 'onUpdateItemDB', { [CARD]: 0 }));
  const can = [canAwaken(fist)];
  await client.give(SPEAR + 1);
  expect([...can, canAwaken(fist), canAwaken(spear)]).toEqual([false, true, false]);
  await open({ idex: 2, pageIdx: AWAKE });
  press('icon_material', find('layer_geniusawake/node_items')!.children[1]);
  const [material, hero, need, , slot, chosen] = feasts.pick.mock.lastCall!;
  expect([material, hero, need, slot]).toEqual([CARD, fist, 1, 2]);
  chosen([{ petID: heroes.getCopies()[0].getID(), count: 1 }], 1);
  await client.tap('btn_awake');
  expect(awakened().slice(0, 3)).toEqual([5, 3, 0]);
});
