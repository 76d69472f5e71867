import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GUILD_COPY: { id: 2930, prefab: 'prefab/guild/guildcopyview', name: 401017, level: 'open_lv_guild', hides: 'bars', music: 'guild' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
