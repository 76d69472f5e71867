import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  DAILY_ACTIVITY: { id: 1800, prefab: 'prefab/activity/activityview', name: '日常活动', hides: 'bars' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
