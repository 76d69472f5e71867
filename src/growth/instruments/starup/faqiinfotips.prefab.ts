import { row } from '#engine/build';
import { part } from '#engine/prefab';
import { relicSheet } from '#growth/instruments/relicsheet';
import { faqiinfotips } from '#growth/instruments/starup/faqiinfotips';
import { goldButton, iconButton, paperText, smallJadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiinfotips',
    part(faqiinfotips),
    { size: 'large', height: 800 },
    relicSheet('sheet_relic', { at: [0, 110] }),
    paperText('txt_desc', '', { at: [0, -114], size: [580, 34], fontSize: 24, color: 0x8a7252 }),
    row(
      'node_ways',
      { at: [0, -180], spacingX: 14 },
      smallJadeButton('btn_add', '星级效果', { width: 190 }),
      smallJadeButton('btn_map', 433008, { width: 190 }),
      smallJadeButton('btn_skill', 433006, { width: 190 }),
    ),
    goldButton('btn_lvup', 433007, { at: [0, -300], width: 260 }),
    iconButton('btn_left', 'ui/arrow/left', { at: [-250, -300], size: [84, 84] }),
    iconButton('btn_right', 'ui/arrow/right', { at: [250, -300], size: [84, 84] }),
  );
