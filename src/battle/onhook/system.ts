import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ONHOOK: { id: 5500, prefab: 'prefab/onhook/onhookview', name: '探险', frameless: true, hall: 'idle', doors: { bar: 30 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
