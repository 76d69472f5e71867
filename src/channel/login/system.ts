import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  LOGIN: { id: 92000, prefab: 'prefab/login/loginview', name: '登录', hides: 'bars', music: 'dengluyinyue' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
