import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/animals/tipschooseanl': () => tipsmanager.instance.showTip('prefab/animals/tipschooseanl', { pos: 2 }),
} satisfies Samples;
