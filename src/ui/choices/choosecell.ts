import type { Label } from '#engine/text/label';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { c_counter } from '#ui/purchase/c_counter';

/** One reward of a box, and how many boxes are opened for it. */
export class choosecell extends basecomponent {
  icon_item!: c_icon;
  text_name!: Label;
  count_use!: c_counter;
}
