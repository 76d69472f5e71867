/*
 * Lays out the end-of-battle screen: a large result heading above a panel with the time, the kills
 * and a grid of goods. The texts start blank and are filled at run time.
 */
import { gameover } from '#battle/result/gameover';
import { node, part, sprite } from '#engine/prefab';
import { colour, heading, paperText } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { clickContinue } from '#ui/popups/clickcontinue';

/**
 * The panel reaches down to y -200, so the continue hint at -250 stands clear below it.
 */
export default () =>
  node(
    'gameover',
    { with: part(gameover) },
    sprite('', 'ui/mask/light', { at: [0, 300], size: [700, 300] }),
    heading('text_result', '', { at: [0, 300], fontSize: 96, color: colour.straw }),
    sprite('', 'ui/panel/large', { size: [700, 400] }),
    paperText('text_time', '', { at: [-150, 146], fontSize: 26 }),
    paperText('text_kills', '', { at: [150, 146], fontSize: 26 }),
    goodsGrid('lv_cell', { at: [0, -30], size: [600, 288] }),
    clickContinue({ at: [0, -250] }),
  );
