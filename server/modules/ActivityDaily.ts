import { Belongings } from '#server/belongings';
import type { ServerModule } from '#server/module';
import { Refusal } from '#server/refusal';
import { DIAMOND, GOLD, type Goods, perRole } from '#server/role';

/** Gift codes, good once for each role. */
const GIFTS: Record<string, Goods[]> = {
  TORNWAKE: [
    [DIAMOND, 200],
    [GOLD, 20_000],
  ],
};

/** What a role did in each activity, by its id; the activity knows what is kept there. */
export const deeds = new Belongings<object>(
  () => ({}),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { activityDB: deeds.of(role) }),
);

const used = perRole(() => new Set<string>());

export default {
  load: { onSetDailyDB: (role) => ({ activityDB: deeds.of(role) }) },

  requests: {
    useGiftCode(role, text: string) {
      const code = text.trim().toUpperCase();
      if (!Object.hasOwn(GIFTS, code)) throw new Refusal('activity_giftcode_invalid');
      if (used(role).has(code)) throw new Refusal('activity_giftcode_state');
      used(role).add(code);
      return { dropData: role.give(GIFTS[code]) };
    },
  },
} satisfies ServerModule<'ActivityDaily'>;
