import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/team/selectpettip': () =>
    tipsmanager.instance.showTip('prefab/team/selectpettip', { idx: 2, list: [petmanager.instance.getOnePosPet()!] }),
} satisfies Samples;
