import { loadsSettled } from '#engine/bundle';
import { guildmanager } from '#social/guild/guildmanager';
import { openPath } from '#ui/popups/opentip';
import type { Samples } from '#ui/sampling';

export default {
  // Whoever has a guild goes through at once.
  'prefab/guild/guildapplyview': async () => {
    const guild: Partial<guildmanager> = guildmanager.instance;
    guild.hasGuild = () => false;
    openPath('prefab/guild/guildapplyview');
    await loadsSettled();
    delete guild.hasGuild;
  },
} satisfies Samples;
