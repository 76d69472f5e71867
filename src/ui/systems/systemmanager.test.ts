import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ask } from '#data/ask';
import { CITY_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { hasPicture } from '#engine/picture/spriteframe';
import { resmanager } from '#startup/resmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM as ID, SYS_BTNSHOW_TYPE, SYSTEMS, type SystemRow, TABS } from '#ui/systems/systems';
import { loadGame } from '#ui/testing';

const systems = systemmanager.instance;
let level = 1;

beforeAll(loadGame);
beforeEach(() => {
  level = 1;
  vi.spyOn(systems, 'isThere').mockReturnValue(true);
  ask.roleVo = () => ({ level, gold: 0, diamond: 0, payDiamond: 0, hp: 0, exp: 0 });
});

afterEach(() => vi.restoreAllMocks());

test('every row has its open level, texts and picture', () => {
  const faults: unknown[] = [];
  const isText = (text: string | number | undefined) =>
    typeof text !== 'number' || clientdb.instance.getTextByID(text) !== String(text);
  for (const row of Object.values(SYSTEMS) as SystemRow[]) {
    if (!systems.getSysByID(row.id)?.level) faults.push(`${row.id}: level ${row.level}`);
    if (!isText(row.name) || !isText(row.itemdes)) faults.push(`${row.id}: text`);
    if (row.icon && !hasPicture(row.icon)) faults.push(`${row.id}: ${row.icon}`);
  }
  for (const tabs of Object.values(TABS)) {
    for (const tab of Object.values(tabs)) if (!isText(tab.sys)) faults.push(tab);
  }
  expect(faults).toEqual([]);
});

test('pages share the row of their ten and keep their id', () => {
  expect(systems.getSysByID(ID.ALTAR_ARTIFACT_REMOVE)).toMatchObject({ sysID: 7203, name: '分解', scroll_x: 1 });
  expect(systems.getSysByID(ID.WUXUE)).toMatchObject({ level: 10, btnShowType: SYS_BTNSHOW_TYPE.LOCK, scroll_x: 1.8 });
  expect([systems.getSysByID(123450), systems.getSysByID(Number.NaN)]).toEqual([null, null]);
  expect([systems.getPageIndex(4000, 4020), systems.getPageIndex(ID.DAILY_ACTIVITY, 102)]).toEqual([1, 0]);
  expect(systems.getSystemFuncsNames(ID.TASK)).toEqual({ 0: '每日修行', 1: '成就' });
});

test('systems open by level, or by the rule of their feature', () => {
  const open = (...ids: number[]) => ids.map((id) => systems.isOpenSys(id));
  expect(open(ID.TEAM, ID.WUXUE, ID.GUILD, 123450)).toEqual([true, false, false, false]);
  level = 12;
  expect(open(ID.WUXUE, ID.GUILD, ID.LIMIT_TIME_SHOP, ID.LIMIT_BATTLE)).toEqual([true, true, false, false]);
  systems.setOpenRule(ID.LIMIT_BATTLE, () => true);
  systems.setOpenRule(ID.SEVEN_ACTIVITY, (byLevel) => byLevel);
  expect(open(ID.LIMIT_BATTLE, ID.SEVEN_ACTIVITY)).toEqual([true, true]);
  // Other systems may stand between these.
  const [opened, doors] = [
    [510, 3800, 7000, 7200, 7201, 7202, 7203, 7205],
    [3200, 3100, 8000, 4000, 3800],
  ];
  expect(systems.getOpenSysIDByLevel(9).filter((id) => opened.includes(id))).toEqual(opened);
  expect(systems.getTrainEntrance().filter((id) => doors.includes(id))).toEqual(doors);
  expect(systems.getRiskViewsOpenLevel()).toBe(7);
});

test('a system whose screen this client lacks is closed', () => {
  level = 60;
  vi.restoreAllMocks();
  vi.spyOn(resmanager.instance, 'getBundle').mockReturnValue(null);
  expect([ID.BAG, ID.CHAT].map((id) => systems.isOpenSys(id))).toEqual([false, true]);
});

test('a red point shows on its system and on the way there, while that is open', () => {
  const asked: unknown[] = [];
  systems.addRedPoint(ID.WING_MAIN_VIEW, () => true);
  systems.addRedPoint(ID.DAILY_ACTIVITY, (params) => {
    asked.push(params.index);
    return params.index === 3;
  });
  expect(systems.isRedPoint(ID.TEAM)).toBe(false);
  level = 60;
  expect(systems.isRedPoint(ID.TEAM)).toBe(true);
  expect(systems.isRedPoint(ID.RISK)).toBe(false);
  expect([systems.isRedPoint(ID.DAILY_ACTIVITY, { index: 3 }), systems.isRedPoint(ID.DAILY_ACTIVITY)]).toEqual([
    true,
    false,
  ]);
  expect(asked).toEqual([3, undefined]);
});

test('a burst of changes costs one notice a system, over a change of scenes too', () => {
  const heard: unknown[] = [];
  eventmanager.getInstance().on(CITY_MSG.RED_POINT, ({ sysID }) => heard.push(sysID), heard);
  systems.dispathRedPoint(ID.TEAM);
  play(1);
  for (let i = 0; i < 4; i++) systems.dispathRedPoint(ID.TEAM);
  systems.dispathRedPoint();
  engine.run(new Node('other'));
  play(1.9);
  expect(heard).toEqual([]);
  play(0.2);
  expect(heard).toEqual([500]);
  systems.dispathRedPoint(ID.TEAM);
  play(3.1);
  expect(heard).toEqual([500, null, 500]);
});
