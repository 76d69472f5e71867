import { copyOf, onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

export default {
  'prefab/tips/setteaminfotip': () =>
    tipsmanager.instance.showSetTeamInfoTip(
      copyOf(onlinebattlemanager.instance.getFormationDB()),
      { index: 2 },
      SYS_VIEW_ENUM.ARENA_ONLINE,
    ),
} satisfies Samples;
