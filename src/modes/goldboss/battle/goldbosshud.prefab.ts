import { node, part, sprite } from '#engine/prefab';
import { goldbosshud } from '#modes/goldboss/battle/goldbosshud';
import { bar, colour, heading, nightText, thinOutline } from '#ui/blocks';

const LEFT = { anchor: [0, 0.5], outline: thinOutline, bold: true } as const;
const MIGHT = { fontSize: 26, bold: true, outline: thinOutline } as const;

export default () =>
  node(
    'goldbosshud',
    { with: part(goldbosshud) },
    sprite('', 'ui/bar/top', { at: [0, -85], size: [2600, 210] }),
    node('node_wave', { at: [0, -43] }, heading('text_wave', '', { fontSize: 50, color: colour.straw })),
    bar('bar_wave', 'gold', { at: [0, -89], width: 300, height: 26 }),
    nightText('text_next', '', { at: [0, -121], fontSize: 22, bold: true, outline: thinOutline }),
    nightText('text_best', '', { at: [-338, -41], ...LEFT, fontSize: 24 }),
    sprite(
      'node_record',
      'ui/tag/6',
      { at: [-278, -81], size: [122, 38], active: false },
      nightText('', '新纪录', { at: [0, 1], fontSize: 24, bold: true }),
    ),
    sprite('', 'drop/fightitem_qiandai', { at: [176, -43], size: [36, 36] }),
    nightText('text_coins', '', { at: [198, -43], ...LEFT, fontSize: 26, color: colour.straw }),
    node('node_might', { at: [0, -156] }, nightText('text_might', '', { ...MIGHT, color: colour.straw })),
  );
