import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TASK: { id: 1900, prefab: 'prefab/task/taskmainview', name: 420008, level: 'open_lv_task', tip: true, icon: 'plate/scroll-unfurled@5', tabs: [108038, 204183], doors: { idle: 30 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
