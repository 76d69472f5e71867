import type { Label } from '#engine/label';
import { basecomponent } from '#ui/basecomponent';
import type { c_counter } from '#ui/c_counter';
import type { c_icon } from '#ui/c_icon';

/** One reward of a box, and how many boxes are opened for it. */
export class choosecell extends basecomponent {
  icon_item!: c_icon;
  text_name!: Label;
  count_use!: c_counter;
}
