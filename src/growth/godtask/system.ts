import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GODTASK: { id: 5700, prefab: 'prefab/godtask/godtaskview', name: '拜将坛', level: 'open_lv_godtask', hides: 'top', icon: 'plate/star-altar@5', doors: { training: 120 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
