import { beforeAll, expect, test } from 'vitest';
import { instantiate, type Prefab } from '#engine/prefab';
import { startGame } from '#ui/testing';

const files = import.meta.glob<{ default: Prefab }>(['/assets/*/{prefab,scene}/**/*.ts', '!**/*.test.ts']);

beforeAll(startGame);

test('every prefab has the nodes that its classes name', async () => {
  const faults: string[] = [];
  for (const [path, load] of Object.entries(files)) {
    const { default: prefab } = await load();
    try {
      instantiate(prefab);
    } catch (error) {
      faults.push(`${path}: ${error}`);
    }
  }
  expect(faults).toEqual([]);
});
