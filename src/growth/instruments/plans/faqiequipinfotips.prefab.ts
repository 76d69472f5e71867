import { node, part } from '#engine/prefab';
import { faqiequipinfotips } from '#growth/instruments/plans/faqiequipinfotips';
import { relicSheet } from '#growth/instruments/relicsheet';
import { goldButton, jadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'faqiequipinfotips',
    part(faqiequipinfotips),
    { size: 'large', height: 660 },
    relicSheet('sheet_relic', { at: [0, 40] }),
    node(
      'node_buttons',
      { at: [0, -254], size: [600, 100] },
      jadeButton('btn_info', '升星', { at: [-130, 0], width: 220 }),
      goldButton('btn_equipt', '装备', { at: [130, 0], width: 220 }),
      jadeButton('btn_down', 411208, { at: [130, 0], width: 220 }),
    ),
  );
