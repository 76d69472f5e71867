import { activityOf, begunFor, claims, runningFor } from '#server/activities';
import { deeds, purchases } from '#server/deeds';
import type { ServerModule } from '#server/module';
import { configuration } from '#server/modules/ActivityConfig';
import { Refusal } from '#server/refusal';
import { DIAMOND, GOLD, type Goods, perRole, type Role } from '#server/role';
import { demand } from '#server/rules';
import { buyWeeklyPack, renewAwards, takeDailyAward, vipAwards } from '#server/vipawards';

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
  actVipDB: vipAwards.of(role),
});

/** The activity that a request names answers it. */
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

export default {
  load: { onSetDailyDB: daily },

  newDay(role) {
    renewAwards(role);
    for (const { control, fresh, ended, sells } of begunFor(role)) {
      if (deeds.of(role)[control.activity]) ended?.(role);
      deeds.put(role, control.activity, fresh?.(role) ?? {});
      if (sells) purchases.put(role, control.activity, { package: {} });
    }
    for (const { control, daily, newDay } of runningFor(role)) {
      role.give(daily ?? []);
      newDay?.(role, control.activity);
    }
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
