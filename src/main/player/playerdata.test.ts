import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND, GOLD, PAID_DIAMOND, VIP_EXPERIENCE } from '#data/goods';
import { endRole } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { wallTime } from '#engine/time/scheduler';
import '#equipment/items/register';
import '#main/player/register';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { RoleRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { loadGame } from '#ui/testing';

const player = playerdata.instance;
const db = clientdb.instance;
const tips = tipsmanager.instance;
let now = 1_000_000;
let popups: unknown[][] = [];
let answers: ((button: number) => void)[] = [];

beforeAll(async () => {
  await loadGame();
  vi.spyOn(ask, 'serverTime').mockImplementation(() => now);
  Object.assign(tips, {
    showTip: (path: string, params: unknown) => popups.push([path, params]),
    flyMsg: (text: string) => popups.push(['says', text]),
    showLevelUpTip: () => popups.push(['level']),
    showBuyDiamondTip: () => popups.push(['shop']),
    showConfirm2: (answer: (button: number) => void, text: string, never: (on: boolean) => void) => {
      popups.push(['asks', text]);
      answers.push(answer);
      if (text.includes('前往')) never(true);
    },
  });
});
afterAll(() => vi.restoreAllMocks());

beforeEach(() => {
  endRole();
  popups = [];
  answers = [];
});

const enter = (record: Partial<RoleRecord> = {}) => player.setRoleData({ roleID: 7, level: 5, ...record });

test('before the first record the player is nobody at level 1', () => {
  expect([player.getRoleID(), player.getRoleName(), player.getLevel(), player.getFaceFrameID()]).toEqual([0, '', 1, 1]);
  expect([player.getMyVipLevel(), ask.roleVo()]).toEqual([0, null]);
});

test('currencies have the counts of the role record', () => {
  enter({ gold: 500, diamond: 3, frame: 0 });
  player.updateRoleData({ gold: 800 });
  expect([GOLD, DIAMOND, PAID_DIAMOND, VIP_EXPERIENCE].map((id) => db.getDataByID(id)?.getCount())).toEqual([
    800, 3, 0, 0,
  ]);
  expect(db.getDataByID(GOLD)?.getBase().ID).toBe(GOLD);
  expect(player.getFaceFrameID()).toBe(1);
});

test('a level beyond all tables counts as the highest one', () => {
  enter();
  player.updateRoleData({ level: 1e308 });
  expect([popups, player.getLevel()]).toEqual([[['level']], db.getMaxRoleLevel()]);
});

test('levels in quick succession are announced together', () => {
  enter();
  player.updateRoleData({ level: 5, exp: 3 });
  expect(popups).toEqual([]);
  player.updateRoleData({ level: 8 });
  player.updateRoleData({ level: 8, gold: 1 });
  player.updateRoleData({ level: 10 });
  expect([popups, player.getBeforeLevel()]).toEqual([[['level']], 5]);
  player.updateBeforeLevel();
  player.updateRoleData({ level: 11 });
  expect([popups, player.getBeforeLevel()]).toEqual([[['level'], ['level']], 10]);
});

test.each([
  [0, 0],
  [49, 0],
  [50, 1],
  [2_000_000, 15],
])('VIP experience %i is VIP level %i', (vipExp, level) => {
  player.setVipDB({ vipExp });
  expect([player.getMyVipLevel(), player.getVipDB().getBase?.().lv]).toEqual([level, level]);
});

test('cruise points come back by the second up to their cap', () => {
  const interval = Number(db.getCtrlCfgValueByName('cruise_interval'));
  enter({ cp: player.getCPMaxTimes() - 1, cpTime: now - interval + 2 });
  const seconds = (count: number) => {
    for (let i = 0; i < count; i++) wallTime.advance(1);
    return [player.getCpTimes(), player.getCPCurTimes()];
  };
  expect(seconds(2)).toEqual([player.getCPMaxTimes() - 1, 0]);
  expect(seconds(1)).toEqual([player.getCPMaxTimes(), interval]);
  expect(seconds(5)).toEqual([player.getCPMaxTimes(), interval]);
  // A phone that slept for a while.
  enter({ cp: 3, cpTime: now });
  wallTime.advance(interval + 100);
  expect(seconds(1)).toEqual([4, interval - 100]);
});

test('a free draw comes nearer, whatever else the servers tell of draws', () => {
  player.setDrawDB({ mediumFreeTime: 100 });
  now += 60;
  player.updateDrawDB({ score: 5 });
  expect(player.getFreeDrawTime('medium')).toBe(40);
});

test('bought diamonds are spent only when there are enough and the player agrees', () => {
  const buy = vi.fn();
  Object.assign(Server, { Topup: { usePaidCurrencyToBuy: buy } });
  const login = () => {
    endRole();
    db.setServerCfg({ topupgiftpack: { 1: { ID: 1, cost: 60 }, 2: { ID: 2, cost: 0 } } });
    enter({ payDiamond: 50 });
  };
  login();
  player.usePaidCurrencyToBuy({ topupID: 1 });
  answers[0](1);
  player.usePaidCurrencyToBuy({ topupID: 1 });
  expect(popups.map(([kind]) => kind)).toEqual(['asks', 'shop']);
  player.updateRoleData({ payDiamond: 60 });
  player.usePaidCurrencyToBuy({ topupID: 1, actID: 9 });
  expect(buy).not.toHaveBeenCalled();
  answers[1](2);
  player.usePaidCurrencyToBuy({ topupID: 2 });
  player.usePaidCurrencyToBuy({ topupID: 3 });
  expect(buy.mock.calls).toEqual([
    [1, 9, 0],
    [2, 0, 0],
  ]);
  expect(popups.at(-1)).toEqual(['says', '错误的topupId =========== 3']);
  // After the next login the player is asked again.
  login();
  player.usePaidCurrencyToBuy({ topupID: 1 });
  expect(popups.at(-1)?.[0]).toBe('asks');
});

test('every change is told once', () => {
  const told = vi.fn();
  const id = eventmanager.getInstance().on(UI_EVT.PLAYER_UPDATE_MSG, told, told);
  enter();
  player.updateRoleData({ gold: 5, hp: 1 });
  player.setVipDB({ first: [1] });
  eventmanager.getInstance().off(id);
  expect(told).toHaveBeenCalledTimes(1);
});
