import { commondefine } from '#data/commondefine';
import type { FaqiPlan } from '#net/link/protocol';
import { Belongings } from '#server/base/belongings';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { demand, rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { BEI, gain, instruments, NOT_ACTIVATED, STARTERS, starUp, ZHU } from '#server/growth/instruments';
import type { ServerModule } from '#server/modules/module';
import { progress } from '#server/player/mainline';
import { cardPool, countDraws, gacha, pull, takeStep } from '#server/shop/instrumentdraws';

/** Instrument ids by slot; 0 where the player has taken one out and wants none. */
type Slots = Record<number, number>;

const KINDS = [ZHU, BEI];

const plans = new Belongings<Record<number, Slots>>(
  () => Object.fromEntries(rows('faqiplanslot').map(({ ID }) => [ID, inSlots(STARTERS)])),
  (role, changed) => role.push('Faqi', 'onUpdate', { plans: tell(role, changed) }),
);

const current = new Progress(
  () => ({ currPlanId: 1 }),
  (role, fields) => role.push('Faqi', 'onUpdate', fields),
);

/** The highest level taken of each handbook group. */
const claims = new Progress(
  (): Record<number, number> => ({}),
  (role) => role.push('Faqi', 'onUpdate', { guide: guideOf(role) }),
);
const guideOf = (role: Role) => Object.entries(claims.of(role)).map(([id, rewarded]) => ({ id: Number(id), rewarded }));

const starOf = (role: Role, id: number) => instruments.of(role)[id]?.star ?? NOT_ACTIVATED;

// --- plans

function inSlots(lists: Record<number, number[]>): Record<number, Slots> {
  const slots = Object.entries(lists).map(([kind, ids]) => [kind, Object.fromEntries(ids.map((id, i) => [i + 1, id]))]);
  return Object.fromEntries(slots);
}

const openSlots = (role: Role, kind: number) =>
  rows('faqislot')
    .filter((row) => row.faqiType === kind && row.openMap <= progress(role).last)
    .map((row) => row.slotNum);

/** A role's activated instruments, the best first. */
const best = (role: Role, kind: number, likes = (id: number) => -id): number[] =>
  rows('faqi')
    .filter(({ id, faqiType }) => faqiType === kind && starOf(role, id) > NOT_ACTIVATED)
    .sort((a, b) => b.quality - a.quality || likes(b.id) - likes(a.id))
    .map(({ id }) => id);

/** In every plan new instruments take the free slots, the best first. */
function fill(role: Role): void {
  for (const [id, plan] of Object.entries(plans.of(role))) {
    for (const kind of KINDS) {
      const spare = best(role, kind).filter((one) => !Object.values(plan[kind]).includes(one));
      const free = openSlots(role, kind).filter((slot) => !(slot in plan[kind]));
      const taken = free.slice(0, spare.length).map((slot, i) => [slot, spare[i]]);
      if (taken.length) plans.change(role, Number(id), { [kind]: { ...plan[kind], ...Object.fromEntries(taken) } });
    }
  }
}

/** Plans in the clients' format: only unlocked slots, 0 for an empty one. */
function tell(role: Role, some: Record<number, Record<number, Slots>>): FaqiPlan[] {
  return Object.entries(some).map(([id, slots]) => ({
    id: Number(id),
    content: KINDS.map((type) => ({
      type,
      comb: openSlots(role, type).map((pos) => ({ pos, protoId: slots[type][pos] ?? 0 })),
    })),
  }));
}

// --- the handbook

/** The lowest star of a group, -1 with one missing. */
function groupLevel(role: Role, group: number): number {
  const row = rowOf('faqiguide', { id: group }, 'common_game_praram');
  const members = ([1, 2, 3, 4, 5, 6] as const).map((n) => row[`faqiID${n}`]).filter((id) => id > 0);
  return Math.min(...members.map((id) => starOf(role, id)));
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

  gives: { [commondefine.T_FAQI]: gain },

  shows(role) {
    const [plan] = tell(role, { 0: plans.of(role)[current.of(role).currPlanId] });
    return { faqi: { grids: Object.values(instruments.of(role)), plan } };
  },

  /** As many draws as a player of this level has made, shared out evenly; then one of each kind and quality, unopened. */
  outfit(role, _, likes) {
    const draws = Math.round(role.record.level ** 2.5 / 18);
    countDraws(role, draws);
    const { faqi, faqiWeight } = cardPool(role);
    for (const [i, id] of faqi.entries()) {
      const count = Math.round((draws * faqiWeight[i]) / 1_000_000);
      if (count > 0) gain(role, id, count);
    }
    for (const id in instruments.of(role)) starUp(role, Number(id));
    const active = [...new Set([STARTERS[ZHU][0], ...best(role, ZHU, likes)])].slice(0, 6);
    // Their order decides how battles begin.
    active.sort((a, b) => likes(b) - likes(a));
    const passive = best(role, BEI, likes).slice(0, 6);
    for (const id in plans.of(role)) plans.change(role, Number(id), inSlots({ [ZHU]: active, [BEI]: passive }));
    const seen = new Set<string>();
    for (const { id, quality, faqiType } of rows('faqi')) {
      if (!seen.has(`${quality} ${faqiType}`)) gain(role, id);
      seen.add(`${quality} ${faqiType}`);
    }
  },

  /** Victories unlock slots. */
  stageWon(role) {
    fill(role);
    for (const id in plans.of(role)) plans.change(role, Number(id), {});
  },

  requests: {
    /** Puts an instrument into a slot of the current plan. If it is there already, takes it out. */
    modifySlot(role, id: number, slot: number) {
      const { currPlanId } = current.of(role);
      const { faqiType } = rowOf('faqi', { id }, 'common_game_praram');
      demand(instruments.get(role, id).star > NOT_ACTIVATED, 'insufficient_conditions');
      demand(openSlots(role, faqiType).includes(slot), 'copyscene_challenge_active');
      const slots = plans.get(role, currPlanId)[faqiType];
      const others = Object.entries(slots).filter(([, held]) => held !== id);
      const held = slots[slot] === id ? 0 : id;
      plans.change(role, currPlanId, { [faqiType]: { ...Object.fromEntries(others), [slot]: held } });
      return {};
    },

    pickPlan(role, id: number) {
      const { openMap } = rowOf('faqiplanslot', { ID: id }, 'common_game_praram');
      demand(openMap <= progress(role).last, 'copyscene_challenge_active');
      current.change(role, { currPlanId: id });
      return {};
    },

    starUp(role, id: number) {
      demand(instruments.get(role, id) && starUp(role, id), 'faqi_starup_failed');
      fill(role);
      return { ids: [id] };
    },

    oneClickStarUp(role) {
      const ids = Object.keys(instruments.of(role)).map(Number);
      const risen = ids.filter((id) => starUp(role, id));
      demand(risen.length, 'faqi_starup_failed');
      fill(role);
      return { ids: risen };
    },

    gachaPull: (role, activity: number, times: number) => ({ dropData: pull(role, activity, times), times }),
    takeGachaExtReward: (role, activity: number, step: number) => ({ dropData: takeStep(role, activity, step) }),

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
