import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { drawButton } from '#shop/draws/drawbutton';
import { smallJadeButton } from '#ui/blocks';
import type { baseview } from '#ui/views/baseview';
import { onPaper } from '#ui/views/tabview';
import { topBar } from '#ui/views/topbar';

/** A screen for one draw or ten: `above`, and below it a paper with `content` and the two buttons. */
export const drawHall = (name: string, view: baseview, above: Node[], ...content: Node[]): Node =>
  node(
    name,
    { with: view },
    ...above,
    smallJadeButton('btn_odds', 433020, { at: [278, 92], width: 136 }),
    onPaper(
      'node_paper',
      sprite('', 'ui/panel/large', { at: [0, -386], size: [728, 650] }),
      ...content,
      drawButton('draw_one', false, 204302, { at: [-165, -512], width: 300 }),
      drawButton('draw_ten', true, 204303, { at: [165, -512], width: 300 }),
    ),
    topBar('top_bar'),
  );
