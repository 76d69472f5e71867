/*
 * Builds the player's own profile popup: the hero on a stage, then the face, name, level, power,
 * experience and id, with a line of buttons at the bottom. Blank texts are filled at run time.
 * WIDTH sets the common left and right edges, so the stage, the bar and the id line stay aligned.
 */
import faceicon from '#assets/res/prefab/common/c_faceicon';
import { label, nested, part, sprite } from '#engine/prefab';
import { playerinfo } from '#main/profile/playerinfo';
import { hero } from '#main/rolemodel/rolemodel';
import { bar, colour, darkOutline, jadeButton, paperText, sheet, smallJadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

/**
 * Half of it, 266, is also the right edge of the power sheet, which is centred at 148 and 236
 * wide; that one is a plain number and must be changed by hand.
 */
const WIDTH = 532;
/**
 * `as const` keeps the anchor a pair; without it TypeScript would widen it to number[].
 */
const line = { anchor: [0, 0.5] } as const;

/**
 * The level is held to 160 wide from x -142, so it ends at 18, before the power sheet starts at
 * 30. The bottom buttons are 174 wide and 180 apart, which leaves 6 between them.
 */
export default () =>
  popup(
    'playerinfo',
    part(playerinfo),
    { height: 780, title: 420001 },
    // Wide enough for mounts and wings.
    sprite(
      'img_stage',
      'ui/card/3',
      { at: [0, 178], size: [WIDTH, 330] },
      sprite('img_pos_1', 'effect/shadow', { at: [-178, -120], scale: 0.4 }),
      sprite('img_pos_2', 'effect/shadow', { at: [178, -120], scale: 0.4 }),
      hero('node_hero', { at: [0, -120], scale: 0.66 }),
    ),
    nested('node_face', faceicon, { at: [-210, -62] }),
    paperText('text_name', '', { ...line, at: [-142, -32], size: [400, 40], fontSize: 28, bold: true }),
    label('text_level', '', {
      ...line,
      at: [-142, -86],
      size: [160, 36],
      fontSize: 26,
      bold: true,
      color: colour.teal,
    }),
    sheet(
      '',
      [236, 60],
      { at: [148, -86] },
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
      { at: [0, -144], width: WIDTH, height: 28 },
      label('text_loadbar', '', { fontSize: 20, bold: true, outline: darkOutline }),
    ),
    paperText('text_userid', '', { ...line, at: [-WIDTH / 2, -200], size: [360, 32], fontSize: 24 }),
    smallJadeButton('btn_copy', '复制', { at: [196, -200] }),
    jadeButton('btn_notice', 100009, { at: [-180, -302], width: 174 }),
    jadeButton('btn_gift', 203964, { at: [0, -302], width: 174 }),
    jadeButton('btn_set', 200154, { at: [180, -302], width: 174 }),
  );
