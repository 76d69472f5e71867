import { text } from '#data/text';
import { grid } from '#engine/build';
import type { Class, Component } from '#engine/component';
import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { instantiate, label, node, type Prefab, sprite } from '#engine/prefab';
import { pictures } from '#shop/market/pictures';
import { colour, thinOutline } from '#ui/blocks';
import { basepagecontent } from '#ui/views/basepagecontent';

/** Longest sign: on a longer page it stays at the top. */
const LONGEST_SIGN = 374;

/** A part of the market: its sign, and its goods beside it. Hidden if there is nothing to sell. */
export abstract class marketpage extends basepagecontent {
  node_info!: Node;

  /** Fills `node_info`. */
  protected abstract offer(): void;

  override redraw(): void {
    this.offer();
    this.node_info.getComponent(Layout)!.apply();
    const { height } = this.node_info;
    this.showIf(height > 0);
    this.node.height = height;
    const sign = this.node.find('img_sign');
    if (!sign) return;
    sign.height = Math.min(height, LONGEST_SIGN);
    sign.children[0].y = -sign.height / 2;
  }

  /** A cell for each entry; spare cells are hidden and reused. */
  protected fill<Entry, Cell extends Component & { setData(entry: Entry): void }>(
    list: Node,
    prefab: Prefab,
    type: Class<Cell>,
    entries: readonly Entry[],
  ): void {
    while (list.children.length < entries.length) list.add(instantiate(prefab));
    list.children.forEach((cell, i) => {
      cell.active = i < entries.length;
      if (cell.active) cell.getComponent(type)!.setData(entries[i]);
    });
  }
}

/** Its prefab; `goods` hold the cells, three side by side unless told otherwise. */
export const marketPage = (
  name: string,
  component: marketpage,
  title: string | number,
  goods = grid('node_info', { size: [632, 0], count: 3, spacingX: 7, spacingY: 8 }),
): Node => {
  const letters = [...text(title)];
  const look = letters.length > 2 ? { fontSize: 21, lineHeight: 23 } : { fontSize: 28, lineHeight: 44 };
  return node(
    name,
    { size: [720, 0], anchor: [0.5, 1], with: component },
    sprite(
      'img_sign',
      pictures.sign,
      { at: [-321, 0], anchor: [0.5, 1], size: [50, 0] },
      label('', letters.join('\n'), { ...look, bold: true, color: colour.straw, outline: thinOutline }),
    ),
    Object.assign(goods.setAnchor(0.5, 1), { x: 30 }),
  );
};
