import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import { activityOf } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { did } from '#server/base/happenings';
import { Progress } from '#server/base/progress';
import { type Goods, perRole, type Role } from '#server/base/role';
import { anyOf, demand, rowOf } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { BEI, gain, instruments, STARTERS, ZHU } from '#server/growth/instruments';
import type { Drop } from '#ui/goods/goods';

type Pool = Pick<Row<'faqidraw'>, 'ticketId' | 'ticketNum' | 'itemId' | 'itemNum' | 'faqi' | 'faqiWeight'> &
  Partial<Pick<Row<'faqidraw'>, 'specialTimes1' | 'specialId1' | 'specialTimes2' | 'specialId2'>>;

const CARD_POOL = -1;
const TIMES = [1, 10, 30];
/** After so many draws a role has at least `count` new instruments of a kind: the first victories open their slots. */
const news: Record<number, [kind: number, count: number]> = { 8: [ZHU, 1], 9: [ZHU, 2], 10: [BEI, 1] };

export const gacha = new Progress(
  () => ({ lv: 1, prog: 0, nextFree: 0 }),
  (role, fields) => role.push('Faqi', 'onUpdate', { gacha: fields }),
);
/** Draws since the last instrument of each quality that is guaranteed after a number of draws. */
const dry = perRole((): Record<number, number> => ({}));

const kindOf = (id: number | string) => rowOf('faqi', { id: Number(id) }, 'common_game_config').faqiType;

/** The kind of which this draw of the card pool has to bring a new instrument, if any. */
function missing(role: Role, drawn: number): number | undefined {
  const [kind, count] = news[drawn] ?? [ZHU, 0];
  const has = Object.keys(instruments.of(role)).filter((id) => kindOf(id) === kind).length;
  return has < STARTERS[kind].length + count ? kind : undefined;
}

function draw(role: Role, pool: Pool, newKind?: number): Drop {
  const since = dry(role);
  const promised = [
    [pool.specialTimes2, pool.specialId2],
    [pool.specialTimes1, pool.specialId1],
  ].find(([times, quality]) => times && quality && (since[quality] ?? 0) + 1 >= times);
  const qualityOf = (id: number) => rowOf('faqi', { id }, 'common_game_config').quality;
  const candidates = pool.faqi.filter((id) =>
    promised ? qualityOf(id) === promised[1] : !newKind || (kindOf(id) === newKind && !instruments.of(role)[id]),
  );
  const id = anyOf(candidates, (one) => pool.faqiWeight[pool.faqi.indexOf(one)]);
  for (const quality of [5, 6]) since[quality] = qualityOf(id) >= quality ? 0 : (since[quality] ?? 0) + 1;
  return gain(role, id);
}

export const cardPool = (role: Role) => rowOf('faqidraw', { drawLv: gacha.of(role).lv }, 'common_game_config');

/** The pool of an activity; it needs a level of the card pool. */
function limitedPool(role: Role, activity: number): Pool {
  const { cases } = activityOf(role, activity, commondefine.ACTIVITY_TP.FAQI_DRAW);
  demand(gacha.of(role).lv >= setting('need_lv_limitedTimeGacha'), 'insufficient_conditions');
  return cases[1];
}

/** Counts draws of the card pool and raises its level. */
export function countDraws(role: Role, times: number): void {
  const prog = gacha.of(role).prog + times;
  gacha.change(role, { prog, lv: rows('faqidraw').findLast((row) => row.lvTimes <= prog)!.drawLv });
}

function countLimitedDraws(role: Role, activity: number, times: number): void {
  const { prog, extReward } = deeds.get(role, activity);
  const steps = Object.keys(activityOf(role, activity).extras ?? {}).map(Number);
  const reached = steps.filter((step) => step > prog && step <= prog + times);
  deeds.change(role, activity, { prog: prog + times, extReward: [...extReward, ...reached] });
}

/** Paid with tickets if there are enough, else with the pool's other item. */
export function pull(role: Role, activity: number, times: number): Drop[] {
  const isLimited = activity !== CARD_POOL;
  const pool = isLimited ? limitedPool(role, activity) : cardPool(role);
  const at = TIMES.indexOf(times);
  demand(pool.ticketNum[at], 'common_game_praram');
  const tickets: Goods = [pool.ticketId, pool.ticketNum[at]];
  const isHeld = role.count(tickets[0]) >= tickets[1];
  role.pay([isHeld ? tickets : [pool.itemId, pool.itemNum[at]]], 'faqi_pull_item_not_enough');
  const { prog } = gacha.of(role);
  const drops = Array.from({ length: times }, (_, i) =>
    draw(role, pool, isLimited ? undefined : missing(role, prog + i + 1)),
  );
  did(role, 'instrument draw', times);
  if (isLimited) countLimitedDraws(role, activity, times);
  else countDraws(role, times);
  return drops;
}

/** The reward for so many draws in an activity's pool. */
export function takeStep(role: Role, activity: number, step: number): Drop[] {
  const { extReward } = deeds.get(role, activity);
  demand(extReward.includes(step), 'faqi_gacha_limited_extreward_take_failde');
  const { rewardId, rewardNum } = activityOf(role, activity).extras![step];
  deeds.change(role, activity, { extReward: extReward.filter((one: number) => one !== step) });
  return role.give([[rewardId, rewardNum]]);
}
