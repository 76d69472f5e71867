import { beforeAll, expect, test } from 'vitest';
import { instantiate, type Prefab } from '#engine/prefab';
import { loadGame } from '#ui/testing';

// The battle's prefabs of foes, fires and maps hold records instead of nodes.
const prefabs = import.meta.glob<Prefab>(
  ['/assets/*/{prefab,scene}/**/*.ts', '!**/*.test.ts', '!/assets/res/prefab/gather/{enemy,fire,map}/*.ts'],
  { eager: true, import: 'default' },
);

beforeAll(loadGame);

test('every prefab has the nodes that its classes name', () => {
  const faults: string[] = [];
  for (const [path, prefab] of Object.entries(prefabs)) {
    try {
      instantiate(prefab);
    } catch (error) {
      faults.push(`${path}: ${error}`);
    }
  }
  expect(faults).toEqual([]);
});
