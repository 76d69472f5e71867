import { column } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { holyinfocell } from '#equipment/gems/holyinfocell';
import { nightText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

const fact = (name: string, y: number) =>
  nightText(name, '', { at: [-48, y], anchor: [0, 0.5], size: [196, 28], fontSize: 20 });

export default () =>
  node(
    'holyinfocell',
    { size: [340, 260], anchor: [0.5, 1], with: part(holyinfocell) },
    sprite('img_paper', 'ui/panel/medium', { at: [0, 14], anchor: [0.5, 1], size: [368, 288], with: new Control() }),
    sprite('img_ground', 'ui/banner/1', { at: [0, -86], size: [316, 148] }),
    nightText('text_name', '', { at: [0, -36], size: [290, 36], fontSize: 26, bold: true }),
    itemIcon('icon_gem', { at: [-102, -104], scale: 0.88 }),
    fact('text_type', -88),
    fact('text_level', -120),
    column('node_body', { at: [0, -172], anchor: [0.5, 1] }),
  );
