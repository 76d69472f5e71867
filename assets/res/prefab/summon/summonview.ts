/*
 * Builds the summon screen: a moon gate with three places for figures behind a paper area that
 * holds the pool tabs, the special prizes, the score box and the draw buttons. The gate is built
 * first because figures have to go in among its own layers. The top bar comes last, above the
 * rest.
 */
import tablist from '#assets/res/prefab/common/c_uitablist';
import { row } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { drawButton } from '#shop/draws/drawbutton';
import { summonview } from '#shop/summon/summonview';
import { bar, colour, nightText, paperText, sheet } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { itemIcon } from '#ui/icons/itemicon';
import { onPaper } from '#ui/views/tabview';
import { topBar } from '#ui/views/topbar';

/**
 * Each call makes a new empty node, so the three places are separate. They start at the same point
 * and are spread out later.
 */
const hero = () => node('', { at: [0, -186], scale: 0.58 });

/**
 * The gate has to exist before the figures can be slotted in at index 1, counted from 0, so one
 * layer of the gate stays behind them. Adding them at the end would put them in front of the wall.
 */
export default () => {
  const gate = moonGate('main');
  // Between the view and the wall, which hides who leaves.
  gate.insert(node('node_pet', { at: GATE }, hero(), hero(), hero()), 1);
  // In the score box the bar is centred at 53 and 486 wide, so it runs from -190 to 296, the same
  // points where the title starts and the count ends. Changing one of these means changing the
  // others. text_time shares x -165 with draw_one and so belongs to that button.
  return node(
    'summonview',
    { with: part(summonview) },
    gate,
    onPaper(
      'node_paper',
      sprite('', 'ui/panel/large', { at: [0, -386], size: [728, 650] }),
      nested('tabs_pools', tablist, { at: [0, -42] }),
      paperText('text_special', '', { at: [0, -106], fontSize: 26, bold: true }),
      row('node_special', { at: [0, -188], spacingX: 22 }, ...[1, 2, 3, 4].map(() => itemIcon())),
      sheet(
        'node_box',
        [640, 112],
        { at: [0, -322] },
        sprite(
          'btn_box',
          'plate/strongbox@5',
          { at: [-256, 2], size: [92, 92], with: part(Button) },
          nightText('text_boxnum', '', { at: [26, -30], fontSize: 24, bold: true }),
        ),
        paperText('', '招募积分', { at: [-190, 24], anchor: [0, 0.5], fontSize: 24, bold: true }),
        paperText('text_bar', '', { at: [296, 24], anchor: [1, 0.5], fontSize: 24, bold: true }),
        bar('bar_score', 'gold', { at: [53, -18], width: 486 }),
      ),
      paperText('text_time', '', { at: [-165, -418], fontSize: 24, bold: true, color: colour.green }),
      drawButton('draw_one', false, 204302, { at: [-165, -504], width: 300 }),
      drawButton('draw_ten', true, 204303, { at: [165, -504], width: 300 }),
    ),
    topBar('top_bar'),
  );
};
