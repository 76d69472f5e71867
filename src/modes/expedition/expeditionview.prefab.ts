import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { land } from '#main/landscape/landscape';
import { expeditionview } from '#modes/expedition/expeditionview';
import { snowRoad } from '#modes/expedition/snowroad';
import { colour, heading, nightText, sideDoor, thinOutline, wholeScreen } from '#ui/blocks';
import { topBar } from '#ui/views/topbar';

/** The road lies in the scroll view, so that a finger anywhere on it moves the player along. */
function way() {
  const list = scroll('sv_content', { size: [720, 1280], with: wholeScreen() }, node('content'));
  list.find('view')!.add(snowRoad('road_up'));
  return list;
}

const feast = () =>
  node(
    'node_max',
    { at: [0, 60] },
    sprite('', 'effect/rays', { size: [900, 900], color: colour.straw, opacity: 170 }),
    sprite('', 'ui/title/ribbon', { size: [520, 130] }),
    heading('', '恭喜通关', { at: [0, 2], fontSize: 62, color: colour.straw }),
    nightText('', '恭喜完成本次魔教雪域', { at: [0, -96], fontSize: 30, bold: true }),
  );

export default () =>
  node(
    'expeditionview',
    { with: part(expeditionview) },
    land('land_place', { at: [0, 250] }),
    way(),
    node(
      'node_doors',
      { size: [720, 460], with: part(Widget, { to: 'screen', top: 130 }) },
      sideDoor('btn_bag', 'plate/knapsack@4', '祝福', { at: [-300, 160] }),
      sideDoor('btn_shop', 'plate/shop@3', '商店', { at: [300, 160] }),
      node(
        'btn_reset',
        { at: [300, 34], size: [110, 110], with: part(Button) },
        sprite('picture', 'plate/cycle@2', { at: [0, 14], size: [80, 80] }),
        nightText('', 116157, { at: [0, -42], fontSize: 23, bold: true }),
      ),
      label('text_time', '', { at: [300, -40], fontSize: 22, bold: true, color: colour.loss, outline: thinOutline }),
      nightText('text_best', '', { at: [-344, 62], anchor: [0, 0.5], fontSize: 23, bold: true, color: colour.straw }),
    ),
    feast(),
    topBar('top_bar'),
  );
