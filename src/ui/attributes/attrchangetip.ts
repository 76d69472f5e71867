import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour, darkOutline } from '#ui/blocks';
import { PxLabel } from '#ui/nodes/pxlabel';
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
/** Seconds before it appears, so that the player first sees what grew. */
const LATE = 0.4;

/** Shows the hero's power, counting to its new value. The popup stays open and also shows later changes. */
export class attrchangetip extends basetip {
  node_power!: Node;
  text_title!: Label;
  text_power!: Label;
  text_change!: Label;
  img_sign!: Sprite;
  /** It waits to appear; further changes don't prolong that. */
  #isComing = false;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
    // No opening animation: it would block the screen until it ends.
    this.setAnimEnabled(false);
  }

  /** Never closing, see `LEAVING` in `tips.ts`. */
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
    if (this.node_power.active) this.#pulse();
    else if (!this.#isComing) {
      this.#isComing = true;
      this.once(() => {
        this.#isComing = false;
        this.node_power.active = true;
        this.#pulse();
      }, LATE);
    }
  }

  /** The gain flies up from the strip and fades. */
  #fly(): void {
    const { node, text } = this.text_change;
    const gain = this.node_power.add(new PxLabel(text, 34, colour.gain));
    Object.assign(gain.getLabelComponent(), { bold: true, outline: darkOutline });
    gain.setPosition(node.x + node.width / 2, 30);
    tween(gain).to(0.9, { y: 64 }, { ease: 'quadOut' }).start();
    tween(gain)
      .delay(0.5)
      .to(0.4, { opacity: 0 })
      .call(() => gain.destroy())
      .start();
  }

  /** Places the parts in a row around the middle, with room for the longer of both numbers. */
  #place(longest: number): void {
    this.text_power.text = '0'.repeat(String(longest).length);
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
    if (this.text_change.color === colour.gain) this.#fly();
    stopTweens(this.node, PULSE);
    const pulse = tween(node, this.node);
    for (let beat = 0; beat < 7; beat++) pulse.to(0.1, { scale: beat % 2 ? 1 : 0.95 });
    pulse
      .to(0.2, { scale: 1.1 })
      .to(0.2, { scale: 1 })
      .delay(0.5)
      .call(() => (node.active = false))
      .start(PULSE);
  }
}
