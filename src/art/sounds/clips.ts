import { effectScore } from '#art/sounds/effects';
import { musicScore } from '#art/sounds/music';
import { makers } from '#engine/bundle';
import type { Score } from '#engine/sounds/score';

/** `audio/<folder>/<name>`: music in `scene`, the rest short sounds. */
function clipFor(path: string): Score | undefined {
  const [, folder, name] = /^audio\/(\w+)\/(?:.*\/)?(\w[\w-]*)$/.exec(path) ?? [];
  if (!name) return undefined;
  return folder === 'scene' ? musicScore(name) : effectScore(folder, name);
}

makers.set('AudioClip', { has: (path) => clipFor(path) !== undefined, make: clipFor });
