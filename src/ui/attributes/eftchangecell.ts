import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { basecomponent } from '#ui/nodes/basecomponent';

export interface AttributeChange {
  /** Attribute id. */
  type: number;
  cur?: number;
  /** Absent: it stays. */
  next?: number;
}

/** One attribute before and after a step of growth; `changeRow` builds it. */
export class eftchangecell extends basecomponent {
  img_bg!: Sprite;
  img_type!: Sprite;
  text_type!: Label;
  text_title!: Label;
  text_cur!: Label;
  text_next!: Label;
  img_arrow!: Sprite;

  setData({ type, cur = 0, next }: AttributeChange): void {
    const value = (number: number) => clientdb.instance.getAttrChangeStr(type, number);
    this.setShowData(type, value(cur), value(next || cur));
  }

  /** An attribute id or any other title, and two values as they are to be read. */
  setShowData(title: number | string, cur: number | string, next: number | string): void {
    this.text_title.text = `${clientdb.instance.getEffectTypeStr(title as number)}:`;
    this.text_cur.text = cur;
    this.text_next.text = next;
  }

  /** 0: plain; 1: a basic attribute on a ground; 2: an additional one; 3: the highest level, only its value. */
  setType(kind = 0): void {
    const isLast = kind === 3;
    const marked = kind === 1 || kind === 2;
    this.img_bg.active = kind === 1;
    this.img_type.active = marked;
    if (marked) {
      this.img_type.picture = `ui/tag/${kind === 1 ? 3 : 5}`;
      this.text_type.text = text(kind === 1 ? 411132 : 411133);
    }
    this.text_next.active = this.img_arrow.active = !isLast;
    this.text_cur.node.x = isLast ? this.text_next.node.x : 36;
  }

  setBgShow(shown: boolean): void {
    this.img_bg.active = shown;
  }
}

fieldTypes.eft = eftchangecell;
