import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import { grid } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { ScrollView } from '#engine/touch/scrollview';
import { colour, paperText } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/addattrtip': addattrtip;
  }
}

const HIGHEST = 720;

/** Damage of a critical hit without any attribute, in ten-thousandths of a usual hit. */
export const USUAL_DAMAGE = 14000;

/** Values by `ATTR_<id>`, rates in ten-thousandths. */
export type Attributes = Record<string, number>;

export interface AttributeGroup {
  /** Text over the group. */
  title?: number;
  rows: [name: string, value: string][];
}

/** Names and values as players read them; values of 0 are left out. */
export function attributeRows(values: [id: number, value: number][]): AttributeGroup['rows'] {
  const db = clientdb.instance;
  return values
    .filter(([, value]) => value)
    .map(([id, value]) => [`${db.getEffectTypeStr(id)}:`, db.getAttrChangeStr(id, value)]);
}

/** Lists attributes and their fight points. */
export class addattrtip extends basetip {
  sv_list!: ScrollView;
  text_power!: Label;

  override receive(attributes: unknown): void {
    this.list(attributes as Attributes);
  }

  protected list(attributes: Attributes): void {
    const { content } = this.sv_list;
    for (const { title, rows } of this.groups(attributes)) {
      if (!rows.length) continue;
      if (title) content.add(paperText('text_title', title, { bold: true, color: colour.cinnabar }));
      content.add(attributeGrid(rows));
    }
    content.getComponent(Layout)!.apply();
    this.frame!.fitList(this.sv_list, HIGHEST);
    this.text_power.text = commontool.instance.intToString(ask.fightPoint(attributes));
  }

  protected groups(attributes: Attributes): AttributeGroup[] {
    const values = Object.entries(attributes).map(([key, value]): [number, number] => [Number(key.slice(5)), value]);
    return [{ rows: attributeRows(values) }];
  }
}

export const attributeGrid = (rows: AttributeGroup['rows']): Node =>
  grid('group', { size: [540, 0], count: 2, spacingX: 12, spacingY: 8 }, ...rows.map(line));

const line = ([name, value]: [string, string]) =>
  sprite(
    'row',
    'ui/row/light',
    { size: [264, 46] },
    paperText('text_type', name, { at: [-118, 0], anchor: [0, 0.5], size: [130, 30], fontSize: 20 }),
    paperText('text_value', value, {
      at: [118, 0],
      anchor: [1, 0.5],
      size: [100, 30],
      fontSize: 20,
      bold: true,
    }),
  );
