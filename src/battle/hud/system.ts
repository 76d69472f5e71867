import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GatherView: { id: 10000, prefab: 'prefab/gather/gatherview', name: '战斗界面', hides: 'bars', frameless: true },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
