import { loadsSettled } from '#engine/bundle';
import { play } from '#engine/engine';
import { openPath } from '#ui/popups/opentip';
import type { Samples } from '#ui/sampling';

export default {
  /** Waits until both heroes are there. */
  'prefab/rolecreatetip/rolecreatetip': async () => {
    openPath('prefab/rolecreatetip/rolecreatetip');
    for (let i = 0; i < 3; i++) {
      await loadsSettled();
      play(2, 0.1);
    }
  },
} satisfies Samples;
