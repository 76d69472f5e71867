import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { countUp, stopCount } from '#ui/nodes/countup';
import { passingNote } from '#ui/nodes/passingnote';

export interface AttributeChange {
  /** Attribute id. */
  type: number;
  cur?: number;
  /** Absent: the value doesn't change. */
  next?: number;
}

/** One attribute before and after an upgrade; `changeRow` builds it. */
export class eftchangecell extends basecomponent {
  img_bg!: Sprite;
  img_type!: Sprite;
  text_type!: Label;
  text_title!: Label;
  text_cur!: Label;
  text_next!: Label;
  img_arrow!: Sprite;
  #shown: AttributeChange = { type: 0 };

  /** `grew`: after an upgrade; the value counts up from what the row showed before, with the gain beside it. */
  setData(change: AttributeChange, grew = false): void {
    const { type, cur = 0, next } = change;
    const before = this.#shown;
    // A redraw with the same values must not stop the counting.
    if (before.type === type && before.cur === change.cur && before.next === next) return;
    const value = (number: number) => clientdb.instance.getAttrChangeStr(type, Math.round(number));
    this.setShowData(type, value(cur), value(next || cur));
    this.#shown = change;
    const gain = cur - (before.cur ?? 0);
    if (!grew || before.type !== type || gain <= 0) return;
    passingNote(this.node, `+${value(gain)}`, { at: [-74, 0], anchor: 1, fontSize: 28, color: colour.green });
    countUp(this.text_cur, cur - gain, cur, 0.6, (number) => `${value(number)}`);
  }

  /** `title`: the id of an attribute, or any text. */
  setShowData(title: number | string, cur: number | string, next: number | string): void {
    this.#shown = { type: 0 };
    stopCount(this.text_cur);
    this.text_title.text = `${clientdb.instance.getEffectTypeStr(title as number)}:`;
    this.text_cur.text = cur;
    this.text_next.text = next;
    this.text_next.color = this.text_next.text === this.text_cur.text ? colour.brown : colour.green;
  }

  /**
   * `kind` 0: plain; 1: basic attribute, with a background; 2: additional attribute; 3: plain, at the highest level.
   * `isLast`: shows only the present value.
   */
  setType(kind = 0, isLast = kind === 3): void {
    const marked = kind === 1 || kind === 2;
    this.img_bg.active = kind === 1;
    this.img_type.active = marked;
    if (marked) {
      this.img_type.picture = `ui/tag/${kind === 1 ? 3 : 5}`;
      this.text_type.text = text(kind === 1 ? 411132 : 411133);
    }
    this.text_title.node.x = marked ? -222 : -300;
    this.text_next.active = this.img_arrow.active = !isLast;
    this.text_cur.node.x = isLast ? 300 : 62;
  }

  setBgShow(shown: boolean): void {
    this.img_bg.active = shown;
  }
}

fieldTypes.eft = eftchangecell;
