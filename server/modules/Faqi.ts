import { commondefine } from '#data/commondefine';
import type { Row } from '#data/tables/tables';
import type { FaqiGrid, FaqiPlan } from '#net/link/protocol';
import { Belongings } from '#server/belongings';
import type { ServerModule } from '#server/module';
import { progress } from '#server/modules/MainLine';
import { Progress } from '#server/progress';
import { type Goods, perRole, type Role } from '#server/role';
import { anyOf, demand, rowOf } from '#server/rules';
import { rows } from '#server/tables';
import type { Drop } from '#ui/goods/goods';

type Pool = Pick<Row<'faqidraw'>, 'ticketId' | 'ticketNum' | 'itemId' | 'itemNum' | 'faqi' | 'faqiWeight'> &
  Partial<Pick<Row<'faqidraw'>, 'specialTimes1' | 'specialId1' | 'specialTimes2' | 'specialId2'>>;
/** Instrument ids by slot. */
type Slots = Record<number, number>;

const { ZHU, BEI } = commondefine.FAQI_TYPE;
const KINDS = [ZHU, BEI];
const CARD_POOL = -1;
const TIMES = [1, 10, 30];

const NOT_ACTIVATED = -1;
/** A new account owns the plainest ones and has them in place. */
const STARTERS = { [ZHU]: [233001, 233002, 233003], [BEI]: [233004, 233005] };

export const instruments = new Belongings<FaqiGrid>(
  () =>
    Object.fromEntries(
      Object.values(STARTERS)
        .flat()
        .map((protoId) => [protoId, { protoId, star: 0, prog: 0 }]),
    ),
  (role, changed) => role.push('Faqi', 'onUpdate', { grids: Object.values(changed) }),
);

const plans = new Belongings<Record<number, Slots>>(
  () =>
    Object.fromEntries(
      rows('faqiplanslot').map(({ ID }) => [ID, { [ZHU]: {}, [BEI]: {}, ...(ID === 1 && inSlots(STARTERS)) }]),
    ),
  (role, changed) => role.push('Faqi', 'onUpdate', { plans: tell(role, changed) }),
);

const current = new Progress(
  () => ({ currPlanId: 1 }),
  (role, fields) => role.push('Faqi', 'onUpdate', fields),
);

const gacha = new Progress(
  () => ({ lv: 1, prog: 0, nextFree: 0 }),
  (role, fields) => role.push('Faqi', 'onUpdate', { gacha: fields }),
);
/** Draws since the last one of each quality that so many draws promise. */
const dry = perRole((): Record<number, number> => ({}));

/** The highest level taken of each handbook group. */
const claims = new Progress(
  (): Record<number, number> => ({}),
  (role) => role.push('Faqi', 'onUpdate', { guide: guideOf(role) }),
);
const guideOf = (role: Role) => Object.entries(claims.of(role)).map(([id, rewarded]) => ({ id: Number(id), rewarded }));

// --- plans

function inSlots(lists: Record<number, number[]>): Record<number, Slots> {
  const slots = Object.entries(lists).map(([kind, ids]) => [kind, Object.fromEntries(ids.map((id, i) => [i + 1, id]))]);
  return Object.fromEntries(slots);
}

const openSlots = (role: Role, kind: number) =>
  rows('faqislot')
    .filter((row) => row.faqiType === kind && row.openMap <= progress(role).last)
    .map((row) => row.slotNum);

/** Plans as the client takes them: the unlocked slots, 0 for an empty one. */
function tell(role: Role, some: Record<number, Record<number, Slots>>): FaqiPlan[] {
  return Object.entries(some).map(([id, slots]) => ({
    id: Number(id),
    content: KINDS.map((type) => ({
      type,
      comb: openSlots(role, type).map((pos) => ({ pos, protoId: slots[type][pos] ?? 0 })),
    })),
  }));
}

// --- stars and draws

const starRow = (protoId: number, star: number) =>
  rows('faqistarlv').find((row) => row.faqiID === protoId && row.faqiLv === star);

/** One more of an instrument: progress towards its next star, or essence once it has them all. */
function gain(role: Role, protoId: number): Drop {
  const { invertItem, invertNum } = rowOf('faqi', { id: protoId }, 'common_game_config');
  const { star, prog = 0 } = instruments.of(role)[protoId] ?? { star: NOT_ACTIVATED };
  if (!starRow(protoId, star + 1)) {
    const [drop] = role.give([[invertItem, invertNum]]);
    return { ...drop, originalId: protoId };
  }
  instruments.put(role, protoId, { protoId, star, prog: prog + 1 });
  return { objectID: protoId, objectCount: 1 };
}

/** Raises it as long as its progress reaches; whether it has risen. */
function starUp(role: Role, protoId: number): boolean {
  const { star, prog = 0 } = instruments.get(role, protoId);
  const next = starRow(protoId, star + 1);
  if (!next || prog < next.costNum) return false;
  instruments.change(role, protoId, { star: star + 1, prog: prog - next.costNum });
  starUp(role, protoId);
  return true;
}

function draw(role: Role, pool: Pool): Drop {
  const since = dry(role);
  const promised = [
    [pool.specialTimes2, pool.specialId2],
    [pool.specialTimes1, pool.specialId1],
  ].find(([times, quality]) => times && quality && (since[quality] ?? 0) + 1 >= times);
  const qualityOf = (id: number) => rowOf('faqi', { id }, 'common_game_config').quality;
  const candidates = pool.faqi.filter((id) => !promised || qualityOf(id) === promised[1]);
  const id = anyOf(candidates, (one) => pool.faqiWeight[pool.faqi.indexOf(one)]);
  for (const quality of [5, 6]) since[quality] = qualityOf(id) >= quality ? 0 : (since[quality] ?? 0) + 1;
  return gain(role, id);
}

const poolRow = (role: Role) => rowOf('faqidraw', { drawLv: gacha.of(role).lv }, 'common_game_config');

/** Counts draws of the card pool, which rises with them. */
function countDraws(role: Role, times: number): void {
  const prog = gacha.of(role).prog + times;
  gacha.change(role, { prog, lv: rows('faqidraw').findLast((row) => row.lvTimes <= prog)!.drawLv });
}

// --- the handbook

/** The lowest star of a group, -1 with one missing. */
function groupLevel(role: Role, group: number): number {
  const row = rowOf('faqiguide', { id: group }, 'common_game_praram');
  const members = ([1, 2, 3, 4, 5, 6] as const).map((n) => row[`faqiID${n}`]).filter((id) => id > 0);
  return Math.min(...members.map((id) => instruments.of(role)[id]?.star ?? NOT_ACTIVATED));
}

export default {
  load: {
    onLoad: (role) => ({
      grids: Object.values(instruments.of(role)),
      ...current.of(role),
      plans: tell(role, plans.of(role)),
      gacha: gacha.of(role),
      guide: guideOf(role),
    }),
  },

  gives: {
    [commondefine.T_FAQI](role, id, count) {
      for (let i = 0; i < count; i++) gain(role, id);
    },
  },

  shows(role) {
    const [plan] = tell(role, { 0: plans.of(role)[current.of(role).currPlanId] });
    return { faqi: { grids: Object.values(instruments.of(role)), plan } };
  },

  /** As many draws as a player of this level has made, shared out evenly; then one of each kind and quality, unopened. */
  outfit(role) {
    const draws = Math.round(role.record.level ** 2.5 / 18);
    countDraws(role, draws);
    const { faqi, faqiWeight } = poolRow(role);
    for (const [i, id] of faqi.entries()) {
      for (let left = Math.round((draws * faqiWeight[i]) / 1_000_000); left > 0; left--) gain(role, id);
    }
    for (const id in instruments.of(role)) starUp(role, Number(id));
    const best = (kind: number) =>
      rows('faqi')
        .filter(({ id, faqiType }) => faqiType === kind && instruments.of(role)[id])
        .map(({ id }) => id)
        .reverse();
    const starter = STARTERS[ZHU][0];
    plans.change(role, 1, inSlots({ [ZHU]: [starter, ...best(ZHU)].slice(0, 6), [BEI]: best(BEI).slice(0, 6) }));
    const seen = new Set<string>();
    for (const { id, quality, faqiType } of rows('faqi')) {
      if (!seen.has(`${quality} ${faqiType}`)) gain(role, id);
      seen.add(`${quality} ${faqiType}`);
    }
  },

  /** Victories unlock slots. */
  stageWon(role) {
    for (const id in plans.of(role)) plans.change(role, Number(id), {});
  },

  requests: {
    /** Into a slot of the current plan; out of the one that already holds it. */
    modifySlot(role, id: number, slot: number) {
      const { currPlanId } = current.of(role);
      const { faqiType } = rowOf('faqi', { id }, 'common_game_praram');
      demand(instruments.get(role, id).star > NOT_ACTIVATED, 'insufficient_conditions');
      demand(openSlots(role, faqiType).includes(slot), 'copyscene_challenge_active');
      const slots = plans.get(role, currPlanId)[faqiType];
      const others = Object.entries(slots).filter(([, held]) => held !== id);
      const added = slots[slot] === id ? {} : { [slot]: id };
      plans.change(role, currPlanId, { [faqiType]: { ...Object.fromEntries(others), ...added } });
    },

    pickPlan(role, id: number) {
      const { openMap } = rowOf('faqiplanslot', { ID: id }, 'common_game_praram');
      demand(openMap <= progress(role).last, 'copyscene_challenge_active');
      current.change(role, { currPlanId: id });
    },

    starUp(role, id: number) {
      demand(instruments.get(role, id) && starUp(role, id), 'faqi_starup_failed');
      role.push('Faqi', 'onStarUpSucc', { ids: [id] });
    },

    oneClickStarUp(role) {
      const ids = Object.keys(instruments.of(role)).map(Number);
      const risen = ids.filter((id) => starUp(role, id));
      demand(risen.length, 'faqi_starup_failed');
      role.push('Faqi', 'onStarUpSucc', { ids: risen });
    },

    /** Paid with tickets if there are enough, else with the pool's other item. */
    gachaPull(role, activity: number, times: number) {
      demand(activity === CARD_POOL, 'common_game_praram');
      const pool = poolRow(role);
      const at = TIMES.indexOf(times);
      demand(pool.ticketNum[at], 'common_game_praram');
      const tickets: Goods = [pool.ticketId, pool.ticketNum[at]];
      const isHeld = role.count(tickets[0]) >= tickets[1];
      role.pay([isHeld ? tickets : [pool.itemId, pool.itemNum[at]]], 'faqi_pull_item_not_enough');
      const dropData = Array.from({ length: times }, () => draw(role, pool));
      countDraws(role, times);
      return { dropData, times };
    },

    takeNextGuideReward(role, group: number) {
      const [taken, level] = [claims.of(role)[group] ?? -1, groupLevel(role, group)];
      const next = rows('faqiguidelv').find(
        (row) => row.guideId === group && row.guideLv > taken && row.rewardItem && row.rewardNum,
      );
      demand(next && next.guideLv <= level, 'faqi_guide_reward_condition_is_not_satisfied');
      claims.change(role, { [group]: next.guideLv });
      return { dropData: role.give([[next.rewardItem, next.rewardNum]]) };
    },
  },
} satisfies ServerModule<'Faqi'>;
