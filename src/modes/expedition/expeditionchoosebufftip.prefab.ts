import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { blessingCard } from '#modes/expedition/expeditionbuffcell';
import { expeditionchoosebufftip } from '#modes/expedition/expeditionchoosebufftip';
import { colour, heading, smallJadeButton } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

/** The upper bar of the screen behind it. */
const BAR = 112;

const card = (_: unknown, i: number) =>
  node(
    '',
    { at: [(i - 1) * 232, 0] },
    sprite('img_shine', 'effect/glow', { size: [420, 620], color: colour.straw, opacity: 170 }),
    blessingCard('card'),
    smallJadeButton('btn_sel', 110053, { at: [0, -168], width: 176 }),
  );

export default () =>
  node(
    'expeditionchoosebufftip',
    { with: part(expeditionchoosebufftip) },
    node('', {
      with: [part(Button, { zoom: 1 }), part(Widget, { to: 'screen', left: 0, right: 0, top: BAR, bottom: 0 })],
    }),
    node(
      'node_panel',
      { size: [720, 700], with: part(Widget, { to: 'screen', bottom: 0 }) },
      sprite('', 'ui/mask/white', { at: [0, -110], size: [960, 920], color: 0x0a1626, opacity: 236 }),
      sprite('', 'ui/line/gold', { at: [0, 350], size: [700, 8] }),
      sprite('', 'effect/rays', { at: [0, 40], size: [1100, 1100], color: colour.straw, opacity: 50 }),
      heading('', '选一道祝福', { at: [0, 296], fontSize: 50, color: colour.straw }),
      node('node_cards', {}, ...Array.from({ length: 3 }, card)),
      pricedButton('btn_refresh', 111040, 'jade', 'price_refresh', { at: [0, -284], width: 250, height: 92 }),
    ),
  );
