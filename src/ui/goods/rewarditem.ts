import type { Label } from '#engine/text/label';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** A row of a reward list: the icon, and the name in the colour of its quality. */
export class rewarditem extends basecomponent {
  icon_item!: c_icon;
  text_name!: Label;

  setData(itemID: number, count: number): void {
    const row = this.icon_item.setItemId(itemID)?.getBase();
    this.icon_item.setCount(count);
    this.text_name.text = row?.name ?? '';
    this.text_name.color = uihelper.instance.getLabelColorByQuality(row?.quality ?? 1);
  }
}
