import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ANIMAL_MAIN_VIEW: { id: 4000, prefab: 'prefab/animals/animalsview', name: 410200, level: 130001, hides: 'bars', icon: 'plate/fox-head@2', doors: { training: 50 } },
  ANIMAL_CATCH_CONTENT: { id: 4010, prefab: 'prefab/animals/contentcatch', name: 410201, tab: { sys: 410201 } },
  ANIMAL_BAG_CONTENT: { id: 4020, prefab: 'prefab/animals/contentbag', name: 410202, tab: { sys: 410200 } },
  ANIMAL_TRAIN_VIEW: { id: 4100, prefab: 'prefab/animals/animalstrainview', name: 410200, hides: 'bars', icon: 'plate/fox-head@5' },
  ANIMAL_LEVELUP_CONTENT: { id: 4110, prefab: 'prefab/animals/contentlvup', name: 410203, tab: { sys: 410203, isActive: 1 } },
  ANIMAL_SOUL_CONTENT: { id: 4120, prefab: 'prefab/animals/contentsoul', name: 410204, level: 130004, tab: { sys: 410204, isActive: 1 } },
  ANIMAL_UPSTAR_CONTENT: { id: 4130, prefab: 'prefab/animals/contentupstar', name: 410205, level: 130005, tab: { sys: 410205, isActive: 1 } },
  ANIMAL_ACTIVE_CONTENT: { id: 4140, prefab: 'prefab/animals/contentactive', name: 410207, tab: { sys: 410207, isActive: 0 } },
  ANIMAL_SKIN_CONTENT: { id: 4150, prefab: 'prefab/animals/contentskin', name: 410206, level: 180011, tab: { sys: 410206, isActive: 2 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
