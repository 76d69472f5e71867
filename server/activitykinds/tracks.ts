// Activities with two rewards for each step: one for everybody, one for those who paid.
import {
  BEAST_CAGE,
  CHEST_KEY,
  CLOTH,
  DIAMOND,
  GOLD,
  GRADE_STONE,
  INSTRUMENT_LOT,
  MIND_PAGE,
  SOUL_STONE,
  STAR_STONE,
} from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';
import { columns, demand } from '#server/base/rules';

/** By the number of the step modulo 7. */
const free: Goods[] = [
  [DIAMOND, 20],
  [GOLD, 14_000],
  [DIAMOND, 15],
  [CLOTH, 30],
  [INSTRUMENT_LOT, 2],
  [STAR_STONE, 20],
  [CHEST_KEY, 1],
];
const paid: Goods[] = [
  [CLOTH, 20],
  [STAR_STONE, 24],
  [MIND_PAGE, 9],
  [SOUL_STONE, 13],
  [GOLD, 30_000],
  [GRADE_STONE, 4],
  [CLOTH, 20],
];
const STEPS = 28;
const [FREE, PAID] = [
  ['rewardID#', 'rewardNum#'],
  ['buyRewardID#', 'buyRewardNum#'],
] as const;

export interface Step {
  fields: object;
  free: Goods[];
  paid: Goods[];
}

/** Twenty-eight steps with the usual rewards. */
export const usualSteps = (fieldsOf: (step: number) => object): Step[] =>
  Array.from({ length: STEPS }, (_, i) => {
    const step = i + 1;
    const extra: Goods[] = step % 14 === 0 ? [[BEAST_CAGE, 1]] : [];
    const diamonds: Goods = [DIAMOND, step === STEPS ? 53 : 30];
    return { fields: fieldsOf(step), free: [free[step % 7], ...extra], paid: [diamonds, paid[step % 7]] };
  });

interface Tracks extends Omit<Activity, 'cases' | 'extras' | 'fresh' | 'sells'> {
  claim: keyof NonNullable<Activity['requests']>;
  /** The column with the goal of a step. */
  goal: string;
  steps: readonly Step[];
  /** Where the player can go on: a system, or an obtain way. */
  pageid?: number;
  /** How far a role is as a round begins. */
  begins?: (role: Parameters<NonNullable<Activity['fresh']>>[0]) => number;
}

/** The pack that opens the second track. */
const PACK = 5310068;

export function tracks({ claim, goal, steps, pageid = 0, begins, ...activity }: Tracks): Activity {
  const { activity: id } = activity.control;
  const stageOf = (record: { awardNum: Record<number, number> }, row: { number_1: number }) =>
    record.awardNum[row.number_1] ?? 0;
  return goals({
    ...activity,
    cases: rows(
      steps.map(({ fields, ...step }) => [{ ...fields, ...columns(step.paid, ...PAID) }, ...step.free]),
      FREE,
    ),
    extras: { 1: { cost: PACK, pageid } },
    fresh: (role) => ({ accu: begins?.(role) ?? 0, state: 0, awardNum: {} }),
    sells(role, _, topupID) {
      demand(topupID === PACK, 'topup_illegal_topupid');
      demand(!deeds.get(role, id).state, 'activity_fund_already');
      deeds.change(role, id, { state: 1 });
      return [];
    },

    claim,
    rewards: (record, row) => (stageOf(record, row) ? PAID : FREE),
    isReached: (record, row) => record.accu >= row[goal] && (stageOf(record, row) !== 1 || record.state > 0),
    isTaken: (record, row) => stageOf(record, row) === 2,
    take: (record, row) => ({ awardNum: { ...record.awardNum, [row.number_1]: stageOf(record, row) + 1 } }),
  });
}
