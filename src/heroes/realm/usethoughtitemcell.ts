import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A talisman and what it does. */
export class usethoughtitemcell extends basecomponent {
  icon_item!: c_icon;
  txt_name!: Label;
  txt_effect!: Label;
  btn_call!: Button;

  setData(id: number, effect: string, choose: () => void): void {
    const record = this.icon_item.setItemId(id);
    this.icon_item.setCount(record?.getCount?.() ?? 0);
    this.txt_name.text = record?.getBase().name ?? '';
    this.txt_effect.text = effect;
    this.onPress(this.btn_call, choose);
  }
}
