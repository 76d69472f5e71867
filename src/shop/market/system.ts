import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  MARKET_MAIN_VIEW: { id: 3700, prefab: 'prefab/market/marketview', name: '集市', hall: 'market', doors: { bar: 10 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
