import { fashionmanager } from '#growth/fashion/fashionmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;
const fashions = fashionmanager.instance;
const [OWNED, WANTED] = [192002, 192006];

export default {
  'prefab/fashion/fashionactivetip': () =>
    tips.showTip('prefab/fashion/fashionactivetip', fashions.getFashionById(WANTED)!),
  'prefab/fashion/fashionactivesuccesstip': () =>
    tips.showTip('prefab/fashion/fashionactivesuccesstip', fashions.getFashionById(WANTED)!),
  'prefab/fashion/fashionstartip': () => tips.showTip('prefab/fashion/fashionstartip', fashions.getFashionById(OWNED)!),
  'prefab/fashion/fashionreasontip': () => tips.showTip('prefab/fashion/fashionreasontip'),
} satisfies Samples;
