import { beforeAll, expect, test } from 'vitest';
import { instantiate, type Prefab } from '#engine/prefab';
import { loadGame } from '#ui/testing';

const prefabs = import.meta.glob<Prefab>('/src/*/**/*.{prefab,scene}.ts', { eager: true, import: 'default' });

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
