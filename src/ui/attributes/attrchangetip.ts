import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/attrchangetip': attrchangetip;
  }
}

export interface PowerChange {
  titleData: { title: string; oldValue: number; value: number; addValue?: number };
}

const GAP = 12;
const PULSE = 0x9e;
/** What grew is seen first; the sum comes last. */
const LATE = 0.4;

/** Counts the hero's power to its new value. One popup serves all changes and stays for the next. */
export class attrchangetip extends basetip {
  node_power!: Node;
  text_title!: Label;
  text_power!: Label;
  text_change!: Label;
  img_sign!: Sprite;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
    // Nobody waits for it: the player goes on at once.
    this.setAnimEnabled(false);
  }

  /** Never leaving. */
  getStatus(): number {
    return 0;
  }

  override receive({ titleData }: PowerChange): void {
    const { title, oldValue, value, addValue = 0 } = titleData;
    this.text_title.text = title;
    this.text_change.active = this.img_sign.active = addValue !== 0;
    this.text_change.text = addValue > 0 ? `+${addValue}` : addValue;
    this.text_change.color = addValue > 0 ? colour.gain : colour.loss;
    this.img_sign.picture = `ui/mark/${addValue > 0 ? 'rise' : 'fall'}`;
    this.#place(Math.max(oldValue, value));
    uihelper.instance.createLabelChangeAct(this.text_power, oldValue, value, 0.7);
    this.#pulse();
  }

  /** In a row, with room for the longer number, all of it in the middle. */
  #place(longest: number): void {
    this.text_power.text = longest;
    const parts = [this.text_title, this.text_power, this.text_change, this.img_sign].filter((part) => part.active);
    const widths = parts.map((part) => part.node.width);
    let x = -(widths.reduce((sum, width) => sum + width + GAP, -GAP) / 2);
    parts.forEach((part, i) => {
      part.node.x = x;
      x += widths[i] + GAP;
    });
  }

  #pulse(): void {
    const node = this.node_power;
    stopTweens(this.node, PULSE);
    const pulse = tween(node, this.node)
      .delay(node.active ? 0 : LATE)
      .call(() => (node.active = true));
    for (let beat = 0; beat < 7; beat++) pulse.to(0.1, { scale: beat % 2 ? 1 : 0.95 });
    pulse
      .to(0.2, { scale: 1.1 })
      .to(0.2, { scale: 1 })
      .delay(0.5)
      .call(() => (node.active = false))
      .start(PULSE);
  }
}
