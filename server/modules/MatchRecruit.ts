import type { ServerModule } from '#server/module';
import { perRole } from '#server/role';

/** `nonFriend` 1: players who are no friends may invite the player too. */
const match = perRole(() => ({ setting: { nonFriend: 1 } }));

export default {
  load: { onLoad: match },

  requests: {
    callModifySetting(role, change: { nonFriend?: unknown }) {
      match(role).setting.nonFriend = change.nonFriend === 1 ? 1 : 0;
      return match(role).setting;
    },
  },
} satisfies ServerModule<'MatchRecruit'>;
