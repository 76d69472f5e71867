import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { colour, nightText } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { GATE } from '#ui/growth/moongate';
import { basecomponent } from '#ui/nodes/basecomponent';

/** By attribute. */
const ICONS: Record<number, string> = { 1: 'icon/hearts', 2: 'icon/broadsword', 3: 'icon/checked-shield' };

/** A step of a grade, on the rim of the gate: it lights up when it is made. */
export class gradenode extends basecomponent {
  img_disc!: Sprite;
  img_icon!: Sprite;
  node_next!: Node;
  text_value!: Label;
  #isLit = false;

  setData(type: number, value: number, state: 'lit' | 'next' | 'dark'): void {
    const isLit = state === 'lit';
    const db = clientdb.instance;
    if (isLit && !this.#isLit) burst(this.node, 130);
    this.#isLit = isLit;
    this.img_disc.picture = isLit ? 'ui/disc/7' : 'ui/disc/3';
    this.img_disc.grey = state === 'dark';
    this.img_icon.picture = ICONS[type];
    this.img_icon.node.opacity = isLit ? 255 : 150;
    this.node_next.active = state === 'next';
    this.text_value.text = `${db.getEffectTypeStr(type)}+${db.getAttrChangeStr(type, value)}`;
    this.text_value.color = isLit ? colour.gain : colour.cream;
  }
}

const gradeNode = (x: number, y: number): Node =>
  node(
    'node_attr',
    { at: [x, y], with: part(gradenode) },
    sprite('node_next', 'effect/ring', { size: [104, 104], color: colour.straw, active: false }),
    sprite('img_disc', 'ui/disc/3', { size: [72, 72] }),
    sprite('img_icon', ICONS[1], { at: [0, 2], size: [46, 46] }),
    nightText('text_value', '', { at: [0, -46], size: [126, 24], fontSize: 20, bold: true }),
  );

/** From the lower left over the top to the lower right. */
export const gradeNodes = (name: string, count: number): Node => {
  const places = Array.from({ length: count }, (_, i) => Math.PI * (1.19 - (1.38 * i) / (count - 1)));
  return node(name, {}, ...places.map((at) => gradeNode(GATE[0] + 206 * Math.cos(at), GATE[1] + 206 * Math.sin(at))));
};
