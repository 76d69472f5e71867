import { row } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { rename } from '#main/profile/rename';
import { colour, entryField, goldButton, jadeButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'rename',
    part(rename),
    { size: 'small', height: 400, title: 203530 },
    paperText('', 203966, { at: [0, 120], fontSize: 26 }),
    entryField('edit_box', { at: [0, 52], size: [430, 80], fontSize: 30, returnKey: 'done' }),
    paperText('text_free', 203965, { at: [0, -24], fontSize: 24, color: colour.green }),
    row(
      'node_cost',
      { at: [0, -24], spacingX: 6 },
      paperText('', 101161, { fontSize: 24 }),
      sprite('', 'icon/item/crystal-cluster@blue', { size: [32, 32] }),
      paperText('text_costnum', '', { fontSize: 24, bold: true }),
    ),
    jadeButton('btn_cancel', 101294, { at: [-118, -116] }),
    goldButton('btn_ok', 101295, { at: [118, -116] }),
  );
