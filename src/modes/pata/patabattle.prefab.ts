import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { land } from '#main/landscape/landscape';
import { hero } from '#main/rolemodel/rolemodel';
import { patabattle } from '#modes/pata/patabattle';
import { pictures } from '#modes/pata/pictures';
import { colour, darkOutline, nightText } from '#ui/blocks';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'patabattle',
    { with: part(patabattle) },
    land('land_place', { at: [0, -420] }),
    node(
      'node_board',
      {},
      sprite('node_ourTop', pictures.oursTop, { anchor: [0.5, 0.78] }),
      sprite('node_theirTop', pictures.theirsTop, { anchor: [0.5, 0.78] }),
      node('node_floors'),
      node(
        'node_hero',
        { size: [150, 170], anchor: [0.5, 0.1], with: new Control() },
        sprite('', 'effect/glow', { at: [0, 50], size: [210, 210], color: colour.straw, opacity: 120 }),
        hero('hero', { scale: 0.3 }),
        label('text_power', '', { at: [0, 124], fontSize: 36, bold: true, color: colour.gain, outline: darkOutline }),
      ),
    ),
    node(
      'node_hint',
      { size: [720, 60], with: part(Widget, { to: 'screen', top: 96 }) },
      nightText('', '拖动主角\n找打得过的对手', {
        at: [-176, -20],
        size: [320, 90],
        fontSize: 28,
        lineHeight: 42,
        bold: true,
      }),
    ),
    topBar('top_bar'),
  );
