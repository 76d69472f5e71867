import '#battle/art/kit';
import { skillPlate } from '#battle/picks/skillcard';
import { skillMedal } from '#battle/picks/skillmedal';
import { skillselected_team } from '#battle/picks/skillselected_team';
import { button, row, toggle } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { colour, heading, nightText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';

export default () =>
  node(
    'skillselected_team',
    { with: part(skillselected_team) },
    node(
      'node_choice',
      { size: [720, 400], with: part(Widget, { to: 'screen', top: 150 }) },
      heading('', '升级！选一项技能', { at: [0, 172], fontSize: 30, color: colour.straw }),
      node(
        'node_layout',
        { at: [0, 52] },
        ...[-1, 0, 1].map((i) => skillPlate(`node_skill_${i + 2}`, { at: [236 * i, 0] })),
      ),
      row(
        '',
        { at: [0, -90], size: [0, 80], spacingX: 10 },
        toggle(
          'check_auto',
          { size: [190, 80] },
          sprite('', 'ui/check/off', { at: [-70, 0], size: [40, 40] }),
          sprite('mark', 'ui/check/on', { at: [-70, 0], size: [40, 40] }),
          nightText('', '自动选择', { at: [-44, 0], anchor: [0, 0.5], fontSize: 24, bold: true }),
        ),
        pricedButton('btn_refresh', 411632, 'jade', 'price_refresh', { width: 240, scale: 0.8 }),
        adButton('ad_refresh', 4, { width: 240, scale: 0.8 }),
        button(
          'btn_now',
          { size: [110, 80] },
          sprite('', 'ui/pill/dark', { size: [110, 50] }),
          nightText('text_time', '', { fontSize: 28, bold: true, color: colour.straw }),
        ),
      ),
      row(
        'node_active',
        { at: [0, -160], size: [0, 52], spacingX: 8 },
        ...Array.from({ length: 6 }, () => node('', { size: [52, 52] }, skillMedal('medal', 50))),
      ),
      node('node_passive'),
    ),
  );
