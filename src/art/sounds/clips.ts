import { makers } from '#engine/bundle';
import { fetchModule } from '#engine/fetchmodule';

const CLIP = /^audio\/(\w+)\/(?:.*\/)?([\w-]+)$/;

// Sounds are made from their path. The module with their notes is loaded when the first one is needed.
makers.set('AudioClip', {
  has: (path) => CLIP.test(path),
  async make(path) {
    const [, folder, name] = CLIP.exec(path)!;
    const { soundFor } = await fetchModule(() => import('#art/sounds/sounds'));
    return soundFor(folder, name);
  },
});
