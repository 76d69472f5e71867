import { skillinfotip } from '#battle/picks/skillinfotip';
import { skillMedal } from '#battle/picks/skillmedal';
import { label, part, richtext, sprite } from '#engine/prefab';
import { colour, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'skillinfotip',
    part(skillinfotip),
    { size: 'small', height: 300, title: '技能详情' },
    skillMedal('medal_skill', 132, { at: [-170, -10] }),
    paperText('label_name', '', { at: [-84, 60], anchor: [0, 0.5], fontSize: 34, bold: true }),
    sprite(
      'img_type',
      'ui/tag/3',
      { at: [200, 60], size: [76, 38] },
      label('label_type', '', { fontSize: 22, bold: true, color: colour.cream }),
    ),
    richtext('label_msg', '', {
      at: [-84, 30],
      anchor: [0, 1],
      size: [320, 0],
      overflow: 'wrap',
      fontSize: 25,
      lineHeight: 36,
      color: colour.brown,
    }),
  );
