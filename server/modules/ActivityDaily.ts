import { DIAMOND, GOLD } from '#data/goods';
import {
  type Activity,
  activityOf,
  claims,
  isOver,
  runAll,
  runningFor,
  turnRounds,
} from '#server/activitykinds/calendar';
import { configuration } from '#server/activitykinds/configuration';
import { deeds, gifts, onceGifts, purchases, themeGoals } from '#server/activitykinds/deeds';
import { sendLeft } from '#server/activitykinds/goals';
import { dig, goldMine, renewDigs } from '#server/activitykinds/goldmine';
import { monthCards } from '#server/activitykinds/monthcards';
import type { Happenings, Hearer } from '#server/base/happenings';
import { Refusal } from '#server/base/refusal';
import { type Goods, perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { rows } from '#server/base/tables';
import type { ServerModule } from '#server/modules/module';
import { vip } from '#server/player/vip';
import { buyWeeklyPack, openAward, renewAwards, takeDailyAward, vipAwards } from '#server/shop/vipawards';

/** Gift codes, good once for each role. */
const GIFTS: Record<string, Goods[]> = {
  TORNWAKE: [
    [DIAMOND, 200],
    [GOLD, 20_000],
  ],
};

const used = perRole(() => new Set<string>());

const daily = (role: Role) => ({
  activityDB: deeds.of(role),
  topupDB: purchases.of(role),
  themeDB: themeGoals.of(role),
  actVipDB: vipAwards.of(role),
  monthDB: monthCards.of(role),
  goldMineDB: goldMine.of(role),
  limitedDB: gifts.of(role),
  limitedOnceDB: onceGifts.of(role),
});

/** Requests that the activity in their first argument answers. */
const claimed = Object.fromEntries(
  claims.map((request) => [
    request,
    (role: Role, id: number, ...values: unknown[]) => {
      const activity = activityOf(role, Number(id));
      const answer = activity.requests?.[request] as ((...all: unknown[]) => object) | undefined;
      demand(answer, 'common_game_praram');
      return answer(role, activity, ...values);
    },
  ]),
);

function beginDay(role: Role, activities: readonly Activity[]): void {
  for (const { control, daily, newDay } of activities) {
    role.give(daily ?? []);
    newDay?.(role, control.activity);
  }
}

/** Ends and begins rounds, by the role's day, level and payments. Returns the activities that have begun. */
function renew(role: Role): Activity[] {
  const { ended, begun } = turnRounds(role);
  for (const activity of ended) {
    sendLeft(role, activity.control.activity_name, activity.left?.(role) ?? []);
    activity.ended?.(role);
  }
  for (const { control, fresh, sells, store = deeds } of begun) {
    const record = fresh ? fresh(role) : {};
    if (record) store.put(role, control.activity, record);
    else store.remove(role, control.activity);
    if (sells && store !== purchases) purchases.put(role, control.activity, { package: {} });
  }
  if (ended.length || begun.length) role.note(configuration, 0);
  return begun;
}

const openFor = (role: Role) => runningFor(role).filter((one) => !isOver(role, one));

/** Passes an event on to the role's running activities. */
function pass<What extends keyof Happenings>(what: What, role: Role, ...values: Happenings[What]): void {
  for (const activity of openFor(role)) {
    const hearer: Hearer<[id: number]> = activity;
    hearer[what]?.(role, activity.control.activity, ...values);
  }
}

export default {
  load: { onSetDailyDB: daily },

  newDay(role) {
    renewAwards(role);
    renewDigs(role);
    renew(role);
    beginDay(role, openFor(role));
  },

  levelUp(role) {
    beginDay(role, renew(role));
    pass('levelUp', role);
  },
  paid(role, yuan) {
    openAward(role);
    beginDay(role, renew(role));
    pass('paid', role, yuan);
  },
  stageWon: (role) => pass('stageWon', role),
  spent: (role, id, count) => pass('spent', role, id, count),
  did: (role, deed, times) => pass('did', role, deed, times),

  /** The role has paid a little, because some activities need that. */
  outfit(role) {
    vip.change(role, { vipExp: Math.max(vip.of(role).vipExp, rows('vip')[1].exp) });
    runAll(role);
    beginDay(role, renew(role));
    pass('levelUp', role);
  },

  requests: {
    ...claimed,

    queryActivityConfig(role) {
      role.note(configuration, 0);
      return {};
    },
    queryDailyDB(role) {
      role.push('ActivityDaily', 'onUpdateDailyDB', daily(role));
      return {};
    },

    digGoldMine: (role) => dig(role),

    takeVipDailyAward: takeDailyAward,
    buyVipWeeklyAward: buyWeeklyPack,

    useGiftCode(role, text: string) {
      const code = text.trim().toUpperCase();
      if (!Object.hasOwn(GIFTS, code)) throw new Refusal('activity_giftcode_invalid');
      if (used(role).has(code)) throw new Refusal('activity_giftcode_state');
      used(role).add(code);
      return { dropData: role.give(GIFTS[code]) };
    },
  },
} satisfies ServerModule<'ActivityDaily'>;
