import faceicon from '#assets/res/prefab/common/c_faceicon';
import { label, nested, part, sprite } from '#engine/prefab';
import { playerinfo } from '#main/playerinfo';
import { hero } from '#main/rolemodel';
import { bar, colour, jadeButton, paperText, sheet, smallJadeButton } from '#ui/blocks';
import { popup } from '#ui/popup';

const line = { anchor: [0, 0.5], size: [270, 40], align: 'left' } as const;

export default () =>
  popup(
    'playerinfo',
    part(playerinfo),
    { height: 660, title: 420001 },
    sprite(
      'img_stage',
      'ui/card/3',
      { at: [-158, 66], size: [232, 430] },
      hero('node_hero', { at: [30, -130], scale: 0.7 }),
    ),
    nested('node_face', faceicon, { at: [36, 216] }),
    paperText('text_name', '', { ...line, at: [100, 238], size: [176, 40], fontSize: 30, bold: true }),
    label('text_level', '', { ...line, at: [100, 196], size: [176, 36], fontSize: 26, bold: true, color: colour.teal }),
    bar(
      'bar_exp',
      'jade',
      { at: [128, 126], width: 290 },
      paperText('text_loadbar', '', { at: [0, -30], fontSize: 20 }),
    ),
    sheet(
      '',
      [290, 90],
      { at: [128, 24] },
      label('', 101033, { at: [-126, 0], anchor: [0, 0.5], family: 'title', fontSize: 28, color: colour.brown }),
      label('text_fightnum', '', {
        at: [126, 0],
        anchor: [1, 0.5],
        family: 'title',
        fontSize: 40,
        color: colour.cinnabar,
      }),
    ),
    paperText('text_userid', '', { ...line, at: [-16, -62], size: [290, 32], fontSize: 22 }),
    smallJadeButton('btn_copy', '复制', { at: [46, -112] }),
    jadeButton('btn_notice', 100009, { at: [-188, -244], width: 180 }),
    jadeButton('btn_gift', 203964, { at: [0, -244], width: 180 }),
    jadeButton('btn_set', 200154, { at: [188, -244], width: 180 }),
  );
