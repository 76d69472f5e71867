import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  SEVEN_ACTIVITY: { id: 1700, prefab: 'prefab/sevenday/sevendayview', name: '七日活动', ruled: true, hides: 'bars' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
