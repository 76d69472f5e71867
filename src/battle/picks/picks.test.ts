import { beforeEach, expect, test, vi } from 'vitest';
import { addBattleMode } from '#battle/entry/battlemode';
import { gathermanager } from '#battle/entry/gathermanager';
import { startBattle, startFighter, wait } from '#battle/entry/testbattle';
import { practice } from '#battle/pilot/practice';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { requests } from '#data/requests';
import { clientdb } from '#data/tables/clientdb';
import { find, press, tap, textOf } from '#engine/testing';
import { playerdata } from '#main/player/playerdata';
import { openTip } from '#ui/popups/opentip';
import { tipsmanager } from '#ui/popups/tipsmanager';

let battle: gathercontrol;

const client = await startFighter('picker');

beforeEach(async () => {
  localstoragemanager.instance.setItem('auto_selected', 'false');
  battle = await startBattle(client);
});

const levels = () => [...battle.skillPool.mySkill.values()].reduce((sum, level) => sum + level, 0);
const diamonds = () => clientdb.instance.getDataByID(DIAMOND)!.getCount();
const scrolls = () => clientdb.instance.getDataByID(40013)!.getCount();
const offered = () => [1, 2, 3].map((i) => textOf(`node_skill_${i}/text_name`));

test('each level brings a choice; what is chosen fights at once, and the battle rests until the last one', async () => {
  battle.levelUp(2);
  await wait(1);
  const name = textOf('node_skill_2/text_name');
  press('node_skill_2');
  expect(levels()).toBe(2);
  await wait(1.5);
  expect([battle.clock.paused, battle.state.battleLevel]).toEqual([true, 2]);
  press('node_skill_1');
  press('node_skill_2');
  await wait(0.5);
  expect([levels(), battle.clock.paused, !!find('skillselected')]).toEqual([3, false, false]);
  expect(name).toBeTruthy();
});

test('who lets it choose gets a skill after five seconds; the battle rests until that was shown', async () => {
  localstoragemanager.instance.setItem('auto_selected', 'true');
  battle.levelUp(1);
  await wait(1);
  expect(textOf('text_time')).toBe('5秒');
  await wait(4.5);
  expect([levels(), battle.clock.paused]).toEqual([2, true]);
  expect([find('skillselected'), !!find('skillup')]).toEqual([undefined, true]);
  await wait(3.5);
  expect([find('skillup'), battle.clock.paused]).toEqual([undefined, false]);

  battle.levelUp(1);
  await wait(1);
  press('btn_now');
  await wait(0.5);
  expect([levels(), !!find('skillup')]).toEqual([3, true]);
  tap();
  await wait(0.5);
  expect([find('skillup'), battle.clock.paused]).toEqual([undefined, false]);
});

test('other skills cost a scroll, then more crystals each time; without enough the offer stays', async () => {
  await client.give(40013, 1 - scrolls());
  battle.levelUp(1);
  await wait(1);
  await client.believe(40013, 0);
  await wait(0.1);
  expect(textOf('price_refresh/text_price')).toContain('/10');
  await client.believe(40013, 1);
  const before = diamonds();
  for (const left of [before, before - 20, before - 50]) {
    await client.ask(() => press('btn_refresh'));
    await wait(0.5);
    expect([scrolls(), diamonds()]).toEqual([0, left]);
  }
  playerdata.instance.updateRoleData({ diamond: 39 });
  const offer = offered();
  const said = await client.ask(() => press('btn_refresh'));
  expect([said, offered()]).toEqual([['结晶不足'], offer]);
  press('node_skill_1');
  await wait(0.5);
  expect(battle.clock.paused).toBe(false);
});

test('other skills whose answer was lost with the link come with the next one, and are paid once', async () => {
  await client.give(DIAMOND, 100);
  const before = diamonds();
  battle.levelUp(1);
  await wait(1);
  const deal = vi.spyOn(battle.skillPool, 'getThreeRandomValues');
  await client.loseAnswer(() => press('btn_refresh'));
  await client.until(() => deal.mock.calls.length);
  expect([deal.mock.calls.length, diamonds()]).toEqual([1, before - 10]);
});

test('a book turns the wheel; its gains are told before the battle goes on', async () => {
  battle.rolesystem.pickUpItem(clientdb.instance.getData('fightitem')![1104], battle.rolesystem.getMyRole()!);
  await wait(0.5);
  expect(levels()).toBeGreaterThan(1);
  await wait(12);
  expect([find('skillwheel'), battle.clock.paused]).toEqual([undefined, !!find('skillup')]);
  await wait(4);
  expect([find('skillup'), battle.clock.paused]).toEqual([undefined, false]);
});

test('the pause shows what is learnt, and leads out of the battle', async () => {
  tipsmanager.instance.showTip('prefab/gather/tips/myskill');
  await wait(1);
  expect([battle.clock.paused, textOf('node_list_zhu/known/text_lv')]).toEqual([true, '第1重']);
  press('btn_exit');
  await wait(1);
  press('btn_1');
  expect([battle.clock.paused, battle.state.result]).toEqual([true, undefined]);
  press('btn_continue');
  expect(battle.clock.paused).toBe(false);
});

test('a battle with drawn skills begins with these, by a tap or after a while; another draw has its price', async () => {
  const type = 77;
  let answered = () => {};
  const send = vi.fn(() => {
    answered = requests.wait();
    return true;
  });
  const cost = () => ({ itemId: DIAMOND, need: 30 });
  const rules = { isArmed: false };
  addBattleMode({ ...practice, type, rules, draw: { times: () => 9, again: { cost, send } } });
  const begun = vi.spyOn(gathermanager.instance, 'onGatherStart').mockResolvedValue();
  const drawn = () => {
    const [{ skillPool }] = begun.mock.lastCall!;
    return [...skillPool!.mySkill.values()].reduce((sum, level) => sum + level, 0);
  };
  openTip('prefab/tips/randomskillstip', { battleType: type, otherData: { damage: 1_234_567 } });
  await wait(1);
  expect([textOf('text_value'), textOf('text_time')]).toEqual(['累计伤害:123万', '90秒后自动开始战斗']);

  playerdata.instance.updateRoleData({ diamond: 29 });
  expect(await client.ask(() => press('btn_again'))).toEqual(['结晶不足']);
  playerdata.instance.updateRoleData({ diamond: 30 });
  press('btn_again');
  press('btn_go');
  expect([send.mock.calls.length, begun.mock.calls.length]).toEqual([1, 0]);
  answered();
  eventmanager.getInstance().emit(UI_EVT.RAND_SKILL);
  press('btn_go');
  expect([drawn(), find('randomskillstip')]).toEqual([9, undefined]);

  openTip('prefab/tips/randomskillstip', { battleType: type });
  await wait(91);
  expect([begun.mock.calls.length, drawn(), find('randomskillstip')]).toEqual([2, 9, undefined]);
});
