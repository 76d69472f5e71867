import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  FAQI: { id: 4800, prefab: 'prefab/faqi/faqimainview', name: '法器', level: 210001, doors: { bar: 40 } },
  FAQI_HANDBOOK: { id: 4820, prefab: 'prefab/faqi/faqihandbooktips', name: '法器', level: 210001, tip: true },
  FAQI_DRAW: { id: 4830, prefab: 'prefab/faqi/faqidrawtips', name: '法器', level: 210001, hides: 'bars' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
