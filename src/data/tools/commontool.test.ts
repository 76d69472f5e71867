import { beforeAll, expect, test } from 'vitest';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { DAY, openFor, opensIn } from '#data/tools/calendar';
import { commontool, handler } from '#data/tools/commontool';
import { bundles, loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { AssetType, resmanager } from '#startup/resmanager';
import '#startup/bundles';

const tool = commontool.instance;

bundles.define(
  'words',
  {
    '/assets/words/config/sensitivewords.txt': async () => ({
      default: '/* a\n b */\n// 好人\n坏蛋|外挂|\n加微信|A+|\n',
    }),
  },
  false,
);

beforeAll(async () => {
  for (const name of ['res', 'words']) resmanager.instance.loadBundle(name, () => {});
  await loadsSettled();
  resmanager.instance.loadResource(AssetType.JsonAsset, 'config/textnode');
  await loadsSettled();
  clientdb.instance.loadTextNode();
});

test('texts are filled from lists', () => {
  const cases: [string | undefined, unknown[], string][] = [
    [undefined, [5], ''],
    ['{0}分{1}秒', [5], '5分{1}秒'],
    ['{0}{1}', ['', '云鹤'], '云鹤'],
    ['%d%%，%s', [0, 'a'], '0%，a'],
    ['%.1f|%02d|{0}', [12.34, 7], '12.34|7|12.34'],
    ['100%', [1], '100%'],
    ['%%d', [1], '%d'],
  ];
  for (const [text, list, filled] of cases) expect(tool.format(text, list)).toBe(filled);
});

test('clocks', () => {
  const cases: [Parameters<typeof tool.formatclock>, string | undefined][] = [
    [[3, 1], '3.00'],
    [[65, 2], '01:05'],
    [[-1, 2], '00:00'],
    [[6000, 2], '00:00'],
    [[307, 2, 1], '05分07秒'],
    [[90061, 3], '25:01:01'],
    [[90061, 4], '01:01:01:01'],
    [[90061, 4, 1], '01天01小时01分01秒'],
    [[3661, 4, 1], '01小时01分01秒'],
    [[90061, 5], '01:01:01'],
    [[1, 6], undefined],
  ];
  for (const [args, shown] of cases) expect(tool.formatclock(...args)).toBe(shown);
});

test('numbers as players read them', () => {
  const shown = [[0], [999999], [1000000], [12345, 10000], [2.9], [-2.5]].map(([n, limit]) =>
    tool.intToString(n, limit),
  );
  expect(shown).toEqual(['0', '999999', '100万', '1万', '2', '-3']);
  const numerals = [1, 10, 11, 20, 105, 1005, 1050, 100000, 1000000000].map((n) => tool.intToChineseNumeral(n));
  expect(numerals).toEqual(['一', '十', '一十一', '二十', '一百零五', '一千零五', '一千零五十', '一十万', '一十亿']);
  expect([tool.PrefixInteger(7, 2), tool.PrefixInteger(123, 2)]).toEqual(['07', '23']);
});

test('times ago, and times of the calendar', () => {
  expect([59, 60, 8 * DAY, 400 * DAY].map((s) => tool.getOfflineFormatString(s))).toEqual([
    undefined,
    '1分钟前',
    '1周前',
    '1年前',
  ]);
  expect([86341, 86340].map((s) => tool.getIntervalDay(1000, 1000 + s))).toEqual([1, 0]);
  const noon = Date.parse('2024-03-05T12:00+08:00') / 1000;
  expect(tool.getActivityTime('20240305120000')).toBe(noon);
  expect(tool.timestampToDate(noon)).toBe('2024/03/05/12:00:00');
  expect(tool.getStampTime('2024030512000')).toBe(Date.parse('1970-02-01T00:00+08:00'));
  ask.serverTime = () => noon;
  expect([tool.getTimeTo24(), tool.getTimeTo24('sec'), tool.getWeekday()]).toEqual(['11:59:60', 60, 2]);
});

test.each([
  ['Monday', '2024-03-04T10:00', [1, 2, 7], 38, 0],
  ['Sunday, with two days behind it', '2024-03-03T10:00', [1, 2, 7], 62, 0],
  ['Wednesday', '2024-03-06T10:00', [1, 2, 7], 0, 86],
  ['the only day', '2024-03-03T10:00', [7], 14, 0],
  ['every day', '2024-03-03T10:00', [1, 2, 3, 4, 5, 6, 7], Infinity, 0],
  ['never', '2024-03-03T10:00', [], 0, Infinity],
])('what opens on weekdays: %s', (_, time, weekdays, left, until) => {
  const now = Date.parse(`${time}+08:00`) / 1000;
  expect([openFor(weekdays, now) / 3600, opensIn(weekdays, now) / 3600]).toEqual([left, until]);
});

test('a text is refused only for a listed word', async () => {
  const check = (text: string) =>
    new Promise((done) => tool.checkSensitiveWords(text, ({ isOk, checkString }) => done(isOk && checkString)));
  expect(await check('你好，道友！一起 a b&c 😀')).toBe('你好道友一起abc');
  expect(await check('大坏，蛋')).toBe(false);
  expect(await check('加微信吧')).toBe(false);
  expect(await check('外')).toBe('外');
  expect([await check('Alan'), await check('xA+')]).toEqual(['Alan', false]);
  expect(await check('好人')).toBe('好人');
  expect(await check(' & ！')).toBe(false);
});

test('mission texts name stages, qualities and realms', () => {
  ask.stage = (id) => (id === 205 ? { chapter: 2, map: 5 } : null);
  ask.teamStage = (id) => (id === 7 ? { mapNumber: 3 } : null);
  const { T_BATTLE_LEVEL, T_TEAM_THREE_CNT, T_EQUIP_WEAR_QUALITY, T_TEAM_ADVANCE_CNT } = commondefine;
  expect(tool.getMissionData('通关%s', T_BATTLE_LEVEL, 1, [205])).toEqual({
    str: '通关(2-5)',
    prgNum: 1,
    totalNum: 205,
  });
  expect(tool.getMissionData('%d', T_TEAM_THREE_CNT, 0, [7])).toEqual({ str: '3', prgNum: 0, totalNum: 3 });
  expect(tool.getMissionData('%d', T_TEAM_ADVANCE_CNT, 205, [99])).toEqual({ str: '0', prgNum: 2, totalNum: 99 });
  expect(tool.getMissionData('%d件%s', T_EQUIP_WEAR_QUALITY, 2, [4, 5]).str).toBe('4件橙色');
  expect(tool.getMissionData('%s次', 0, 2, [20000]).str).toBe('2万次');
});

test('copies, angles, folders, callbacks', () => {
  class Hero {
    gear = { gems: [1] };
  }
  const hero = new Hero();
  const copy = tool.clone(hero);
  copy.gear.gems.push(2);
  expect(copy).toBeInstanceOf(Hero);
  expect(hero.gear.gems).toEqual([1]);
  expect(tool.copyValue([1, null])).toEqual({ 0: 1, 1: {} });
  const angles = [
    [0, 1],
    [0, -1],
    [-1, 0],
    [0, 0],
  ].map(([x, y]) => tool.getAngle({ x: 0, y: 0 }, { x, y }));
  expect(angles).toEqual([90, 270, 180, 0]);
  expect(['faqi_01', 'x_sword', 'weapon3'].map((code) => tool.getCodeFolder(code))).toEqual([
    'faqismall/',
    'pet/',
    'weapon/',
  ]);
  expect(
    handler(hero, function (this: Hero, n: number) {
      return this.gear.gems[n];
    })(0),
  ).toBe(1);
});

test('a delayed call ends with its scene', () => {
  const calls: string[] = [];
  engine.run(new Node('first'));
  tool.delayTime(1, () => calls.push('first'));
  engine.run(new Node('second'));
  tool.delayTime(1, () => calls.push('second'));
  play(1.1);
  expect(calls).toEqual(['second']);
});
