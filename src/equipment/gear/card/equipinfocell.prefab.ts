import { column, row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { equipinfocell } from '#equipment/gear/card/equipinfocell';
import { colour, iconButton, nightText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

const fact = (name: string, y: number) =>
  nightText(name, '', { at: [-48, y], anchor: [0, 0.5], size: [196, 28], fontSize: 20 });

/** Its height follows its text. */
export default () =>
  node(
    'equipinfocell',
    { size: [340, 400], anchor: [0.5, 1], with: part(equipinfocell) },
    sprite('img_paper', 'ui/panel/medium', { at: [0, 14], anchor: [0.5, 1], size: [368, 428], with: new Control() }),
    sprite('img_ground', 'ui/banner/1', { at: [0, -104], size: [316, 184] }),
    nightText('text_name', '', { at: [-16, -36], size: [240, 36], fontSize: 26, bold: true }),
    itemIcon('icon_piece', { at: [-102, -104], scale: 0.92 }),
    fact('text_grade', -72),
    fact('text_type', -102),
    fact('text_level', -132),
    nightText('text_power', '', { at: [0, -172], size: [290, 36], fontSize: 26, bold: true, color: colour.straw }),
    iconButton(
      'btn_lock',
      'ui/pill/dark',
      { at: [128, -40], size: [52, 52] },
      sprite('img_lock', 'ui/mark/lock', { size: [36, 36] }),
    ),
    column('node_body', { at: [0, -208], anchor: [0.5, 1], spacingY: 12 }),
    row(
      'node_buttons',
      { spacingX: 8 },
      smallJadeButton('btn_remove', 411148),
      smallGoldButton('btn_wear', 411147),
      smallGoldButton('btn_train', 411149, { width: 200 }),
    ),
  );
