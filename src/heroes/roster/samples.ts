import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/team/selectawakeItem'() {
    const [hero] = petmanager.instance.getRoster();
    tipsmanager.instance.showAwakeItemPreview(49944, hero, 8, {}, 1, () => {});
  },
} satisfies Samples;
