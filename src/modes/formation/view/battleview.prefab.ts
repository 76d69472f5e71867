import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { arsenalRow } from '#modes/formation/view/arsenalrow';
import { artStrip } from '#modes/formation/view/artstrip';
import { battlefield } from '#modes/formation/view/battlefield';
import { battleview } from '#modes/formation/view/battleview';
import { pictures } from '#modes/formation/view/pictures';
import { sidePlate } from '#modes/formation/view/sideplate';
import { TERRACE } from '#modes/formation/view/terrace';
import { colour, darkOutline, iconButton, nightText, thinOutline } from '#ui/blocks';

const top = () =>
  node(
    '',
    { size: [720, 140], with: part(Widget, { to: 'screen', top: 24 }) },
    sprite('', 'ui/bar/top', { at: [0, 24], size: [960, 190] }),
    sidePlate('node_ours', 'jade'),
    sidePlate('node_theirs', 'red'),
    sprite('', pictures.round),
    label('text_round', '1', { at: [0, 10], fontSize: 44, bold: true, color: colour.straw, outline: darkOutline }),
    label('', '回合', { at: [0, -26], fontSize: 20, bold: true, color: colour.cream, outline: thinOutline }),
    nightText('text_place', '', { at: [0, -68], fontSize: 21, bold: true, outline: thinOutline }),
    label('text_blow', '', { at: [0, -100], fontSize: 26, bold: true, color: colour.straw, outline: darkOutline }),
  );

const foot = () =>
  node(
    '',
    { size: [720, 200], with: part(Widget, { to: 'screen', bottom: 16 }) },
    sprite('', 'ui/bar/bottom', { at: [0, -16], size: [960, 200] }),
    arsenalRow('node_arms', {}),
  );

const buttons = () =>
  node(
    '',
    { size: [720, 80], with: part(Widget, { to: 'screen', bottom: 214 }) },
    iconButton(
      'btn_speed',
      'hud/speed',
      { at: [202, 0], size: [96, 80] },
      nightText('text_speed', 'x1', { at: [0, 2], fontSize: 30, bold: true, color: colour.straw }),
    ),
    iconButton('btn_skip', pictures.skip, { at: [302, 0], size: [96, 80], active: false }),
  );

/** The dark of an art lies over everything but the heroes. */
const field = () =>
  node(
    'node_field',
    { with: part(battlefield) },
    node('node_marks'),
    node('node_crowd'),
    sprite('node_dark', 'ui/mask/white', { size: [1200, 2400], color: 0x0a1222, opacity: 0 }),
    node('node_heroes'),
    node('node_air'),
    sprite('node_sword', pictures.blade, { size: [270, 1000], angle: 180 }),
    sprite(
      'node_call',
      pictures.call,
      { size: [172, 54] },
      nightText('text_call', '', { at: [0, 1], size: [130, 40], fontSize: 28, bold: true, outline: thinOutline }),
    ),
    node('node_labels'),
  );

/** Several stand side by side: between two waves the hero walks on to the next one. */
const terrace = (at: number) => sprite('', 'terrace/1', { at: [at * TERRACE, 0], anchor: [0.5, 1] });

export default () =>
  node(
    'battleview',
    { with: part(battleview) },
    land('land_place', { at: [0, 184] }),
    node('node_terrace', { at: [0, 314] }, ...[-1, 0, 1].map(terrace)),
    top(),
    foot(),
    field(),
    artStrip('node_art'),
    buttons(),
  );
