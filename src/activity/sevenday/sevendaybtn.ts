import { text } from '#data/text';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

const LOCKED = 0x9db0b8;
const CHOSEN = 0x8a2f1c;

interface Day {
  /** An object that the day gives. */
  gift: number;
  isLocked: boolean;
  isTaken?: boolean;
  isChosen: boolean;
  waits: boolean;
}

/** The button of a day, with the day's main gift. */
export class sevendaybtn extends basecomponent {
  node_glow!: Node;
  img_bg!: Sprite;
  icon_gift!: c_icon;
  node_lock!: Node;
  text_day!: Label;

  show(day: number, { gift, isLocked, isTaken, isChosen, waits }: Day): void {
    this.text_day.text = text(153004, day);
    this.icon_gift.setItemId(gift);
    this.icon_gift.setNoClicking();
    this.icon_gift.showTaken(isTaken);
    if (isLocked) this.icon_gift.gray();
    this.node_lock.active = isLocked;
    this.node_glow.active = isChosen;
    this.img_bg.picture = `ui/row/${isChosen ? 'chosen' : 'dark'}`;
    this.text_day.color = isChosen ? CHOSEN : isLocked ? LOCKED : colour.cream;
    showRedPoint(this.node, [38, 48], waits);
  }
}

/** `day`: 1 to 7, from left to right. */
export const dayButton = (day: number): Node =>
  button(
    `btn_day_${day}`,
    { at: [(day - 4) * 100, 0], size: [94, 112], with: part(sevendaybtn) },
    sprite('node_glow', 'effect/glow', { at: [0, 6], size: [170, 180], color: colour.gold }),
    sprite('img_bg', 'ui/row/dark', { size: [94, 112] }),
    itemIcon('icon_gift', { at: [0, 15], scale: 0.72 }),
    sprite('node_lock', 'ui/mark/lock', { at: [0, 14], size: [40, 40] }),
    label('text_day', '', { at: [0, -37], fontSize: 22, bold: true }),
  );
