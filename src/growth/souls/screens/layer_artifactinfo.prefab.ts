import { column, row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { layer_artifactinfo } from '#growth/souls/screens/layer_artifactinfo';
import { iconButton, nightText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

const fact = (name: string, y: number) =>
  nightText(name, '', { at: [-40, y], anchor: [0, 0.5], size: [188, 28], fontSize: 20 });

export default () =>
  node(
    'layer_artifactinfo',
    { size: [340, 560], with: part(layer_artifactinfo) },
    sprite('', 'ui/panel/medium', { size: [368, 588], with: new Control() }),
    sprite('img_ground', 'ui/banner/1', { at: [0, 196], size: [316, 144] }),
    nightText('text_name', '', { at: [-16, 242], size: [240, 36], fontSize: 26, bold: true }),
    itemIcon('icon_soul', { at: [-96, 178], scale: 0.86 }),
    fact('text_type', 200),
    fact('text_equiped', 164),
    iconButton(
      'btn_lock',
      'ui/pill/dark',
      { at: [128, 242], size: [52, 52] },
      sprite('img_lock', 'ui/mark/lock', { size: [36, 36] }),
    ),
    column('node_body', { at: [0, 112], anchor: [0.5, 1], spacingY: 10 }),
    row(
      '',
      { at: [0, -228], spacingX: 8 },
      smallJadeButton('btn_off', 101133),
      smallJadeButton('btn_up', 203643),
      smallGoldButton('btn_use', ''),
      smallGoldButton('btn_grow', 203643),
    ),
  );
