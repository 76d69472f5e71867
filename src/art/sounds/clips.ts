import { makers } from '#engine/bundle';
import { fetchModule } from '#engine/fetchmodule';

const CLIP = /^audio\/(\w+)\/(?:.*\/)?([\w-]+)$/;

// Sounds are made from their path. Their notes arrive when somebody asks for the first one.
makers.set('AudioClip', {
  has: (path) => CLIP.test(path),
  async make(path) {
    const [, folder, name] = CLIP.exec(path)!;
    const { soundFor } = await fetchModule(() => import('#art/sounds/sounds'));
    return soundFor(folder, name);
  },
});
