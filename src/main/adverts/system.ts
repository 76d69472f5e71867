import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ADREWARD: { id: 2000, prefab: 'prefab/ads/adsview', name: 420014, ruled: true, hides: 'bars', icon: 'plate/clapperboard@4', doors: { idle: 50 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
