import { label, part, sprite } from '#engine/prefab';
import { bountydispatchtip } from '#modes/bounty/bountydispatchtip';
import { errandTeam } from '#modes/errands/errandteam';
import { colour, goldButton, jadeButton, paperText, paperTitle, sheet } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const words = { anchor: [0, 0.5], fontSize: 24 } as const;

export default () =>
  popup(
    'bountydispatchtip',
    part(bountydispatchtip),
    { height: 760 },
    sheet(
      '',
      [540, 170],
      { at: [0, 226] },
      itemIcon('icon_reward', { at: [-196, 0] }),
      paperText('text_desc', '', { ...words, at: [-126, 26], size: [370, 70], overflow: 'wrap' }),
      paperText('text_time', '', { ...words, at: [-126, -46], bold: true }),
    ),
    paperTitle('', '派遣条件', { at: [0, 104] }),
    paperText('text_tip_1', '', { at: [0, 58], size: [520, 34], fontSize: 24 }),
    errandTeam('team_people', { at: [0, -44] }),
    jadeButton('btn_onkey', 204054, { at: [-140, -300], width: 240 }),
    goldButton('btn_dispatch', 204258, { at: [140, -300], width: 240 }),
    sprite(
      'node_sent',
      'ui/stamp',
      { at: [150, 200], size: [190, 190], angle: 10, active: false },
      label('', '已派遣', { fontSize: 44, bold: true, color: colour.cinnabar }),
    ),
  );
