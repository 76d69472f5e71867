import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

/** One tab of the activity hub. */
export class CActivityIcon extends basecomponent {
  btn_bg!: Button;
  img_icon!: Sprite;
  text_name!: Label;
  text_name_choose!: Label;
  #delegate: { onIndexChanged(index: number): void } | undefined;

  setData(index: number, activity: { activity_name: string; activity_icon: string }): void {
    this.img_icon.picture = `ui2/${activity.activity_icon}`;
    this.text_name.text = this.text_name_choose.text = activity.activity_name;
    this.onPress(this.btn_bg, () => this.#delegate?.onIndexChanged(index));
  }

  setDelegate(delegate: { onIndexChanged(index: number): void }): void {
    this.#delegate = delegate;
  }

  showSelEft(selected: boolean): void {
    this.text_name.node.active = !selected;
    this.text_name_choose.node.active = selected;
    replaceSpriteFrame(this.btn_bg.node, selected ? 'ui/tab/on' : 'ui/tab/off');
  }
}
