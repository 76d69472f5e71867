import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_LIST: { id: 3800, prefab: 'prefab/team/petlist', name: '武将', level: 'open_lv_recruit', hides: 'bars', icon: 'plate/swordman@5', doors: { training: 60 } },
  ALTAR_REBIRTH: { id: 7230, prefab: 'prefab/altar/petrebirth', name: 110042, tab: { sys: 110042 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
