import { afterEach, beforeAll, expect, test } from 'vitest';
import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { loadsSettled } from '#engine/bundle';
import '#startup/bundles';
import { resmanager } from '#startup/resmanager';
import { isRowOpen } from '#ui/rewards/rowgate';
import { claimTime, dayTime, phaseTime, weekTime } from '#ui/rewards/timeleft';

beforeAll(async () => {
  resmanager.instance.loadBundle('res', () => resmanager.instance.loadResource('JsonAsset', 'config/textnode'));
  await loadsSettled();
  clientdb.instance.loadTextNode();
});

const { serverTime, vipLevel, roleVo } = ask;
afterEach(() => {
  Object.assign(ask, { serverTime, vipLevel, roleVo });
});

test('countdowns follow the servers’ clock, through both phases, and never fall below nothing', () => {
  const at = (time: string) => {
    ask.serverTime = () => Date.parse(`${time}+08:00`) / 1000;
  };
  const ends = { to_end_time: '20260301000000', podium_deadline: '20260302010101' };
  at('2026-02-28T23:59:59');
  expect([phaseTime(ends), claimTime(ends)]).toEqual(['活动剩余：0天0时0分1秒', '剩余：1天1时1分2秒']);
  at('2026-03-01T00:00:00');
  expect([phaseTime(ends), dayTime(), weekTime()]).toEqual([
    '领奖剩余：1天1时1分1秒',
    '剩余时间：24:00:00',
    '重置倒计时：01天00小时00分00秒',
  ]);
  at('2026-03-09T00:00:00');
  expect([phaseTime(ends), claimTime(ends)]).toEqual(['领奖剩余：0天0时0分0秒', '剩余：0天0时0分0秒']);
});

/** For a player of level 30 and VIP 3. */
test.each([
  ['no levels', {}, 'open kind'],
  ['VIP 5 alone', { vipLevel: 5 }, 'kind'],
  ['VIP 5, and level 0', { vipLevel: 5, userLv: 0 }, 'strict open kind paired'],
  ['VIP 5 or level 40', { vipLevel: 5, userLv: 40 }, 'paired'],
  ['VIP 5 or level 30', { vipLevel: 5, userLv: 30 }, 'strict open kind paired'],
  ['VIP 3 alone', { vipLevel: 3 }, 'strict open kind paired'],
])('a row with %s', (_, row, rules) => {
  Object.assign(ask, { vipLevel: () => 3, roleVo: () => ({ level: 30 }) });
  const open = (['strict', 'open', 'kind', 'paired'] as const).filter((rule) => isRowOpen(row, rule));
  expect(open.join(' ')).toBe(rules);
});
