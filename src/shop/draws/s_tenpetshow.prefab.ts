import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { s_tenpetshow } from '#shop/draws/s_tenpetshow';
import { colour, heading, nightText } from '#ui/blocks';
import { softSides } from '#ui/nodes/softsides';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    's_tenpetshow',
    { with: part(s_tenpetshow) },
    sprite('', 'ui/scene/splash', { at: [0, -78], size: [1190, 1984], color: 0x435468 }),
    softSides(),
    sprite('img_light', 'effect/rays', { at: [0, 130], size: [1000, 1000], opacity: 150 }),
    sprite('', 'effect/glow', { at: [0, -180], size: [620, 150], color: colour.straw, opacity: 120 }),
    node('node_imgBg', { at: [0, -190] }),
    node(
      'node_msg',
      {},
      sprite('', 'ui/mask/light', { at: [0, -340], size: [700, 320] }),
      row(
        '',
        { at: [0, -262], size: [0, 76], spacingX: 14 },
        sprite('img_camp', 'ui/camp/1', { size: [58, 58] }),
        heading('text_name', '', { fontSize: 58 }),
        sprite(
          'img_quality',
          'ui/tag/5',
          { size: [78, 42] },
          nightText('text_quality', '', { size: [70, 36], fontSize: 24, bold: true }),
        ),
      ),
      nightText('text_hurt', '', { at: [0, -328], fontSize: 28, bold: true }),
      nightText('text_power', '', { at: [0, -376], fontSize: 28, bold: true, color: colour.straw }),
      nightText('text_desc', '', { at: [0, -426], size: [660, 36], fontSize: 26 }),
      clickContinue({ at: [0, -520] }),
    ),
  );
