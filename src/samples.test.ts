import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { loadsSettled } from '#engine/bundle';
import { node } from '#engine/prefab';
import { play, stage } from '#engine/stage';
import { loadGame } from '#ui/testing';
import { tipLayers } from '#ui/tiphost';
import { samples } from './samples';

beforeAll(loadGame);
beforeEach(() => stage.run(node('scene', { at: [360, 640] }, tipLayers())));

test.each(Object.keys(samples))('%s shows sample data', async (path) => {
  const warn = vi.spyOn(console, 'warn');
  samples[path]();
  await loadsSettled();
  play(0.5);
  const [tips, ...widgets] = stage.scene!.children;
  const shown = [...widgets, ...tips.children[0].children, ...tips.children[1].children];
  expect(shown.length).toBeGreaterThan(0);
  expect(warn).not.toHaveBeenCalled();
});
