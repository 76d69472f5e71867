import { row } from '#engine/build';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { playerinfo } from '#main/profile/playerinfo';
import { hero } from '#main/rolemodel/rolemodel';
import { bar, colour, darkOutline, iconButton, jadeButton, paperText, sheet, smallJadeButton } from '#ui/blocks';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { popup } from '#ui/popups/popup';

const WIDTH = 532;
const line = { anchor: [0, 0.5] } as const;

const stage = (name: string, caption: number, x: number) =>
  sheet(
    '',
    [260, 56],
    { at: [x, -104] },
    paperText('', caption, { ...line, at: [-114, 0], fontSize: 24 }),
    label(name, '', {
      at: [114, 0],
      anchor: [1, 0.5],
      size: [160, 34],
      fontSize: 24,
      bold: true,
      align: 'right',
      color: colour.teal,
    }),
  );

const currency = () =>
  node(
    'currency',
    { size: [104, 84] },
    sprite('img_icon', '', { at: [0, 16], size: [44, 44] }),
    paperText('text_number', '', { at: [0, -24], size: [98, 28], fontSize: 22, bold: true }),
  );

export default () =>
  popup(
    'playerinfo',
    part(playerinfo),
    { height: 1000, title: 420001 },
    // Wide enough for mounts and wings.
    sprite(
      'img_stage',
      'ui/card/3',
      { at: [0, 288], size: [WIDTH, 330] },
      sprite('img_pos_1', 'effect/shadow', { at: [-178, -120], scale: 0.4 }),
      sprite('img_pos_2', 'effect/shadow', { at: [178, -120], scale: 0.4 }),
      hero('node_hero', { at: [0, -120], scale: 0.66 }),
    ),
    nested('node_face', faceicon, { at: [-210, 52] }),
    smallJadeButton('btn_icon', 101269, { at: [-210, -32], width: 112 }),
    paperText('text_name', '', { ...line, at: [-130, 84], size: [310, 40], fontSize: 28, bold: true, align: 'left' }),
    iconButton('btn_name', 'icon/item/quill-ink@brown', { at: [232, 84], size: [64, 64] }),
    label('text_level', '', {
      ...line,
      at: [-130, 28],
      size: [140, 36],
      fontSize: 26,
      bold: true,
      align: 'left',
      color: colour.teal,
    }),
    sheet(
      '',
      [236, 60],
      { at: [148, 28] },
      paperText('', 101033, { at: [-100, 0], anchor: [0, 0.5], family: 'title', fontSize: 26 }),
      label('text_fightnum', '', {
        at: [102, 0],
        anchor: [1, 0.5],
        family: 'title',
        fontSize: 36,
        color: colour.cinnabar,
      }),
    ),
    bar(
      'bar_exp',
      'jade',
      { at: [68, -32], width: 396, height: 28 },
      label('text_loadbar', '', { fontSize: 20, bold: true, outline: darkOutline }),
    ),
    stage('text_trainlv', 410000, -136),
    stage('text_bodylv', 410001, 136),
    sheet('', [WIDTH, 100], { at: [0, -194] }),
    row('node_item', { at: [0, -194] }, ...Array.from({ length: 5 }, currency)),
    paperText('text_userid', '', { ...line, at: [-WIDTH / 2, -292], size: [360, 32], fontSize: 24, align: 'left' }),
    smallJadeButton('btn_copy', '复制', { at: [196, -292] }),
    ...(
      [
        ['btn_notice', 100009],
        ['btn_gift', 203964],
        ['btn_skill', 200151],
        ['btn_set', 200154],
      ] as const
    ).map(([name, caption], i) => jadeButton(name, caption, { at: [136 * (i - 1.5), -404], width: 130 })),
  );
