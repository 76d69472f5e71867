import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import { find, press, showScene } from '#engine/testing';
import { EditBox } from '#engine/text/editbox';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { recordRequests } from '#net/link/testrequests';
import { tipLayers } from '#ui/popups/tiphost';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';
import { scenemanager } from '#ui/views/scenemanager';

const pass = async (seconds: number) => {
  for (let left = seconds; left > 0; left -= 0.1) {
    play(0.1);
    await loadsSettled();
  }
};
let asked: unknown[][] = [];
const said: string[] = [];

async function open(): Promise<void> {
  asked.length = said.length = 0;
  showScene(tipLayers());
  tipsmanager.instance.showTip('prefab/rolecreatetip/rolecreatetip');
  await loadsSettled();
}

beforeAll(async () => {
  await loadGame();
  asked = await recordRequests();
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation((text) => said.push(text));
});
beforeEach(open);

test('a name is cleaned and judged before it is sent', async () => {
  await pass(3);
  const field = find('input_name')!.getComponent(EditBox)!;
  expect(field.text).toMatch(/^[\u4e00-\u9fa5]{2,5}$/);

  const letters = 'a'.repeat(18);
  const cases = [
    [` ${letters} `, letters],
    [`${letters}a`, '姓名长度不能超过6个中文字或18个字母'],
    ['云中鹤云中鹤', '云中鹤云中鹤'],
    ['云中鹤云中鹤云', '姓名长度不能超过6个中文字或18个字母'],
    [' & ', '请输入名称'],
    ['!?', '内容含有敏感词，请重新输入'],
    ['我是官方 客服', '内容含有敏感词，请重新输入'],
  ];
  for (const [typed, outcome] of cases) {
    field.text = typed;
    press('btn_confirm');
    await loadsSettled();
    expect(asked.pop()?.[1] ?? said.pop(), typed).toBe(outcome);
    eventmanager.getInstance().emit(NET_EVT.ERROR_CODE, 'role_create_name_used');
  }
  // Forbidden characters are removed and the new name is shown; it isn't sent yet.
  for (const typed of ['云 中&鹤', '云·中鹤!']) {
    field.text = typed;
    press('btn_confirm');
    await loadsSettled();
    expect([field.text, asked]).toEqual(['云中鹤', []]);
  }
  press('btn_confirm');
  await loadsSettled();
  expect(asked[0][1]).toBe('云中鹤');
});

test('the choice rests while a hero enters; one device keeps its number', async () => {
  await pass(0.8);
  press('btn_girl');
  press('btn_confirm');
  expect([asked, !!find('btn_boy/img_sel')]).toEqual([[], true]);
  await pass(2);
  for (const sex of [0, 1]) {
    press(sex ? 'btn_boy' : 'btn_girl');
    await pass(2);
    press('btn_confirm');
    await loadsSettled();
    eventmanager.getInstance().emit(NET_EVT.ERROR_CODE, 'role_create_name_used');
  }
  expect(asked.map(([request, , camp, sex]) => [request, camp, sex])).toEqual([
    ['Player.roleCreate', 1, 0],
    ['Player.roleCreate', 1, 1],
  ]);
  expect(asked[0][4]).toMatch(/^[A-Z]{32}$/);
  expect(asked[1][4]).toBe(asked[0][4]);
});

test('without its figures the popup works all the same', async () => {
  const create = vi.spyOn(spinemanager.instance, 'createSpine').mockImplementation(() => {});
  await open();
  await pass(2.8);
  expect(!!find('node_ui')).toBe(false);
  await pass(0.4);
  expect(!!find('node_ui')).toBe(true);
  await pass(3.2);
  press('btn_girl');
  await pass(3.2);
  press('btn_confirm');
  await loadsSettled();
  expect(asked.map((request) => request[3])).toEqual([0]);
  create.mockRestore();
});

test('a lost answer and a battle that does not come hold nobody up', async () => {
  const ways: number[] = [];
  const change = vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation((id) => void ways.push(id));
  features.startStage = () => true;
  playerdata.instance.setRoleData({ roleID: 7, isNewPlayer: 0 });
  eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);
  await pass(9);
  expect([ways, !!find('loadingtip')]).toEqual([[], true]);
  await pass(2);
  expect(ways).toEqual([SYS_VIEW_ENUM.ONHOOK]);
  change.mockRestore();
});

test.each([
  [true, 'prefab/tips/loadingtip'],
  [false, SYS_VIEW_ENUM.ONHOOK],
])('a new role goes on once, told twice or not; with a battle (%s) to %s', (hasBattle, way) => {
  const ways: unknown[] = [];
  vi.spyOn(scenemanager.instance, 'changeViewBySysID').mockImplementation((id) => ways.push(id));
  vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation((path) => ways.push(path));
  features.startStage = (id) => id === 1 && hasBattle;
  playerdata.instance.setRoleData({ roleID: 7, isNewPlayer: 0 });
  eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);
  eventmanager.getInstance().emit(NET_EVT.PLAYER_CREATE_ROLE);
  expect(ways).toEqual([way]);
  vi.restoreAllMocks();
});
