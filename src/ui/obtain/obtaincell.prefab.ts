import { part, sprite } from '#engine/prefab';
import { paperText, smallGoldButton } from '#ui/blocks';
import { obtaincell } from '#ui/obtain/obtaincell';

export default () =>
  sprite(
    'obtaincell',
    'ui/row/light',
    { size: [540, 108], with: part(obtaincell) },
    sprite('img_bg', 'ui/plate/3', { at: [-212, 0], size: [80, 80] }, sprite('img_icon', '', { size: [64, 64] })),
    paperText('text_name', '', { at: [-158, 20], anchor: [0, 0.5], size: [260, 34], bold: true }),
    paperText('text_desc', '', { at: [-158, -18], anchor: [0, 0.5], size: [260, 28], fontSize: 20 }),
    smallGoldButton('btn_go', 135014, { at: [184, -4] }),
  );
