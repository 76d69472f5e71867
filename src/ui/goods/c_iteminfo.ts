import { commondefine } from '#data/commondefine';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { fieldTypes } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { c_icon, IconRecord } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';

const { ITEM_TYPE, ITEM_QUALITY } = commondefine;
const BOX = 401003;
const THING = 401001;
const TYPE_TEXTS: Record<number, number | undefined> = {
  [ITEM_TYPE.MATERIAL]: 401000,
  [ITEM_TYPE.BOX_RANDOM]: BOX,
  [ITEM_TYPE.BOX_CONTORL]: BOX,
  [ITEM_TYPE.ITEM_NUM]: 401000,
  [ITEM_TYPE.FRAGEMENT]: 401002,
  [ITEM_TYPE.NORMAL]: THING,
};

/** The head of popups about an object: icon, kind, quality, level and count. */
export class c_iteminfo extends basecomponent {
  icon_item!: c_icon;
  text_type!: Label;
  text_quality!: Label;
  text_lv!: Label;
  text_count!: Label;

  show(record: IconRecord): void {
    const row = record.getBase();
    this.icon_item.setItem(record);
    this.icon_item.setNoClicking();
    // Only items have a type. Pills have that of fragments, but also an effect.
    const type = row.effect ? THING : (TYPE_TEXTS[row.itemType] ?? THING);
    this.text_type.text = row.itemType ? text(421004) + text(type) : '';
    const quality = ITEM_QUALITY[row.quality];
    this.text_quality.text = quality ? text(421005) + text(quality) : '';
    this.text_lv.text = text(421006) + (row.needLevel ? row.needLevel + text(421008) : text(101226));
    this.setCount(commontool.instance.intToString(record.getCount?.() ?? 0));
  }

  setCount(count: string): void {
    this.text_count.text = text(421007) + count;
  }
}

fieldTypes.info = c_iteminfo;
