import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GUILD: { id: 2900, prefab: 'prefab/guild/guildmainview', name: 116001, level: 'open_lv_guild', hides: 'bars', music: 'guild' },
  GUILD_APPLY: { id: 2960, prefab: 'prefab/guild/guildapplyview', name: 116001, level: 'open_lv_guild', tip: true, doors: { trials: 100 }, window: { land: [10, 300], guests: [['lion', 112, -50, 0.9], ['hero', 40, -52, 0.32]] } },
  GUILD_INFO: { id: 2970, prefab: 'prefab/guild/guildinfotip', name: 116018, level: 'open_lv_guild', tip: true },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
