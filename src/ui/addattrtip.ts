import { ask } from '#data/ask';
import { clientdb } from '#data/clientdb';
import { commontool } from '#data/commontool';
import { grid } from '#engine/build';
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { ScrollView } from '#engine/scrollview';
import { basetip } from '#ui/basetip';
import { colour, paperText } from '#ui/blocks';

/** Values by `ATTR_<id>`, rates in ten-thousandths. */
export type Attributes = Record<string, number>;

export interface AttributeGroup {
  /** Text over the group. */
  title?: number;
  values: [id: number, value: number][];
}

/** Lists attributes and what they are worth as fight point. */
export class addattrtip extends basetip {
  sv_list!: ScrollView;
  text_power!: Label;

  override receive(attributes: Attributes): void {
    for (const { title, values } of this.groups(attributes)) {
      const rows = values.filter(([, value]) => value).map(([id, value]) => this.#row(id, value));
      if (!rows.length) continue;
      if (title) this.sv_list.content.add(paperText('text_title', title, { bold: true, color: colour.cinnabar }));
      this.sv_list.content.add(grid('group', { size: [540, 0], count: 2, spacingX: 12, spacingY: 8 }, ...rows));
    }
    this.text_power.text = commontool.instance.intToString(ask.fightPoint(attributes));
  }

  protected groups(attributes: Attributes): AttributeGroup[] {
    return [{ values: Object.entries(attributes).map(([key, value]) => [Number(key.slice('ATTR_'.length)), value]) }];
  }

  #row(id: number, value: number): Node {
    const db = clientdb.instance;
    const text = { size: [150, 30], fontSize: 20 } as const;
    return sprite(
      'row',
      'ui/row/light',
      { size: [264, 46] },
      paperText('text_type', `${db.getEffectTypeStr(id)}:`, {
        ...text,
        at: [-118, 0],
        anchor: [0, 0.5],
        align: 'left',
      }),
      paperText('text_value', db.getAttrChangeStr(id, value), {
        ...text,
        at: [118, 0],
        anchor: [1, 0.5],
        size: [100, 30],
        align: 'right',
        bold: true,
      }),
    );
  }
}
