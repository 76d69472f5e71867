import { scroll } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { ownLeads } from '#modes/onlinebattle/leads';
import { onlineBattleCell } from '#modes/onlinebattle/onlinebattlecell';
import { onlinebattlechallengetip } from '#modes/onlinebattle/onlinebattlechallengetip';
import { smallJadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { triesLeft } from '#ui/tries/triesleft';

export default () =>
  popup(
    'onlinebattlechallengetip',
    part(onlinebattlechallengetip),
    { size: 'large', height: 1124, title: 116215 },
    triesLeft('tries_free', 148005, { at: [-212, 486] }),
    smallJadeButton('btn_refresh', 111040, { at: [236, 486], width: 140 }),
    scroll('lv_cell', {
      as: pxlistview,
      cell: onlineBattleCell,
      spacing: 8,
      at: [0, 38],
      scale: 0.96,
      size: [648, 850],
    }),
    sprite('', 'ui/panel/inner', { at: [0, -460], size: [630, 164] }),
    ownLeads('', { at: [50, -456] }),
  );
