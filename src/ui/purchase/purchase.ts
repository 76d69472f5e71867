import type { Node } from '#engine/node';
import { type Place, richtext, sprite } from '#engine/prefab';
import { colour, goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { counterBox } from '#ui/purchase/counterbox';
import type { purchasetip } from '#ui/purchase/purchasetip';

/** The prefab of a `purchasetip`. `content` goes into the upper part, at heights from 66 to 172. */
export function purchase(name: string, component: purchasetip, title: number, ...content: Node[]): Node {
  return popup(
    name,
    component,
    { height: 470, title },
    ...content,
    paperText('text_showbuy', 421002, { at: [-226, 18], size: [110, 32], fontSize: 22 }),
    counterBox('count_buy', { at: [54, 18] }),
    costPill('', { at: [0, -56] }),
    goldButton('btn_buy', 421000, { at: [0, -155] }),
  );
}

/** The price of the purchase. `mark` is added to the names of the nodes, for a second price. */
export const costPill = (mark: string, place: Place): Node =>
  sprite(
    `node_cost${mark}`,
    'ui/pill/paper',
    { ...place, size: [280, 46] },
    sprite(`img_cost${mark}`, '', { at: [-108, 0], size: [40, 40] }),
    richtext(`text_cost${mark}`, '', { at: [18, 0], size: [200, 32], fontSize: 24, color: colour.brown }),
  );
