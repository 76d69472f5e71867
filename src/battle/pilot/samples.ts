import { instantiate } from '#engine/prefab';
import { layOut, type Samples } from '#ui/sampling';

export default {
  // In a bundle of its own, which players never get.
  'scene/testscene': () => import('#battle/pilot/testscene.scene').then((scene) => layOut(instantiate(scene.default))),
} satisfies Samples;
