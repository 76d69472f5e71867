import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { node } from '#engine/prefab';
import { tipLayers } from '#ui/popups/tiphost';
import { loadGame } from '#ui/testing';
import { samples } from './samples';

beforeAll(loadGame);
beforeEach(() => engine.run(node('scene', { at: [360, 640] }, tipLayers())));

test.each(Object.keys(samples))('%s shows sample data', async (path) => {
  const warn = vi.spyOn(console, 'warn');
  samples[path]();
  await loadsSettled();
  play(0.5);
  const [tips, ...widgets] = engine.scene!.children;
  const shown = [...widgets, ...tips.children[0].children, ...tips.children[1].children];
  expect(shown.length).toBeGreaterThan(0);
  expect(warn).not.toHaveBeenCalled();
});
