import { loadsSettled } from '#engine/bundle';
import { guildmanager } from '#social/guild/guildmanager';
import { openPath } from '#ui/popups/opentip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  // With a guild the popup would lead to it at once.
  'prefab/guild/guildapplyview': async () => {
    const guild: Partial<guildmanager> = guildmanager.instance;
    guild.hasGuild = () => false;
    openPath('prefab/guild/guildapplyview');
    await loadsSettled();
    delete guild.hasGuild;
  },
  'prefab/guild/guildjoinconditiontip': () => tipsmanager.instance.showGuildJoinConditionTip(1, () => {}),
} satisfies Samples;
