import type { FASHION_TYPE } from '#data/commondefine';
import type { fashiondata } from '#growth/fashion/fashiondata';

/** What a fashion page asks its view to show. */
export interface FashionPreview {
  /** The hero in a whole set, not the single look. */
  showSuit: boolean;
  /** Fashions of the set by their type. */
  showFashionList?: readonly (number | undefined)[];
  /** The look that is tried on; what is worn without it. */
  selFashion?: fashiondata;
}

/** What the pages of a view get whose subject is worn. */
export interface FashionSubject {
  type1: FASHION_TYPE;
  type2: number;
  callBack: (preview: FashionPreview) => void;
}
