import type { FASHION_TYPE } from '#data/commondefine';
import type { fashiondata } from '#growth/fashion/fashiondata';

/** What a fashion page asks its view to show. */
export interface FashionPreview {
  /** The hero in a whole set, not the single look. */
  showSuit: boolean;
  /** Fashions of the set by their type. */
  showFashionList?: readonly (number | undefined)[];
  /** The fashion that is tried on; without it the hero shows what he wears. */
  selFashion?: fashiondata;
}

/** What a view tells its fashion page: which type to list, and whom to call for a preview. */
export interface FashionSubject {
  type1: FASHION_TYPE;
  type2: number;
  callBack: (preview: FashionPreview) => void;
}
