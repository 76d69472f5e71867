import { alarm } from '#battle/hud/alarm';
import { bosslife } from '#battle/hud/bosslife';
import { gatherview } from '#battle/hud/gatherview';
import { joystick } from '#battle/hud/joystick';
import { lifeBars } from '#battle/hud/lifebars';
import { mateposts } from '#battle/hud/mateposts';
import { opening } from '#battle/hud/opening';
import { pain } from '#battle/hud/pain';
import { weaponskill } from '#battle/hud/weaponskill';
import { gatherscene } from '#battle/scene/gatherscene';
import { toggle } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { ProgressBar } from '#engine/picture/progressbar';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { bar, colour, heading, iconButton, nightText, wholeScreen } from '#ui/blocks';

/** Layers of the battle, from the ground up. */
const scene = () =>
  node(
    'scene',
    { with: part(gatherscene) },
    node('node_map'),
    node(
      'node_battle',
      {},
      node('node_marks'),
      node('node_crowd'),
      sprite('node_veil', 'hud/veil', { size: [1, 1], color: 0x12303c }),
      node('node_scenery'),
      node('node_air'),
      node('node_heroes'),
      node('node_labels'),
    ),
  );

const hurts = () => sprite('node_pain', 'hud/danger', { size: [1, 1], with: [wholeScreen(), part(pain)] });

const stick = () =>
  node(
    'node_stick',
    { size: [1, 1], with: [wholeScreen(), part(joystick)] },
    node(
      'node_control',
      { at: [-130, -440] },
      sprite('node_ring', 'hud/ring', { anchor: [100 / 232, 0.5] }),
      sprite('node_knob', 'hud/knob'),
    ),
  );

const experience = () =>
  node(
    'node_exp',
    {},
    bar('bar_exp', 'jade', { at: [24, -25], width: 640, height: 24 }),
    sprite('', 'hud/badge', { at: [-318, -38] }),
    nightText('label_level', '', { at: [-318, -38], fontSize: 27, bold: true }),
  );

const boss = () =>
  node(
    'node_hp',
    {},
    lifeBars('life_boss', { at: [0, -28], width: 688, height: 32 }),
    nightText('text_boss', '', { at: [-328, -28], anchor: [0, 0.5], fontSize: 22, bold: true }),
  );

const counters = () =>
  node(
    'node_top',
    { size: [720, 200], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) },
    node(
      'node_counters',
      { with: part(bosslife) },
      experience(),
      boss(),
      sprite('', 'hud/plate', { at: [-200, -78], size: [140, 42] }),
      sprite('', 'hud/skull', { at: [-246, -78] }),
      nightText('text_kill', '', { at: [-222, -78], anchor: [0, 0.5], fontSize: 25, bold: true, color: colour.straw }),
      sprite('', 'hud/plate', { at: [0, -80], size: [180, 54] }),
      nightText('label_time', '', { at: [0, -80], fontSize: 38, bold: true }),
      nightText('label_time_pro', '', { at: [0, -122], fontSize: 20 }),
    ),
    iconButton('btn_pause', 'hud/pause', { at: [306, -92] }),
    iconButton(
      'btn_speed',
      'hud/speed',
      { at: [306, -186] },
      nightText('label_speed', 'x1', { fontSize: 28, bold: true }),
    ),
    toggle(
      'check_cut',
      { at: [-276, -138], size: [150, 80] },
      sprite('', 'ui/check/off', { at: [-56, 0], size: [32, 32] }),
      sprite('mark', 'ui/check/on', { at: [-56, 0], size: [32, 32] }),
      nightText('', '流畅模式', { at: [-34, 0], anchor: [0, 0.5], fontSize: 20 }),
    ),
  );

const skill = (x: number, y: number, scale: number) =>
  sprite(
    'btn_skill',
    'hud/skill',
    { at: [x, y], scale, with: [part(Button), part(weaponskill)] },
    sprite('img_skillIcon', '', { at: [0, 2], size: [76, 76] }),
    node(
      'bar_cd',
      { with: part(ProgressBar, { vertical: true }) },
      sprite('bar', 'hud/rest', { at: [0, -52], anchor: [0.5, 0], size: [104, 104] }),
    ),
    nightText('label_cd', '', { fontSize: 34, bold: true }),
    sprite('img_power', 'hud/cost', { at: [40, -40] }),
    nightText('label_skillCost', '', { at: [40, -40], fontSize: 20, bold: true, color: colour.straw }),
    nightText('label_lock', '未装备\n绝技', { fontSize: 22 }),
  );

const arts = () =>
  node(
    'node_arts',
    { size: [720, 320], anchor: [0.5, 0], with: part(Widget, { to: 'screen', bottom: 0 }) },
    node('node_skills', {}, skill(280, 150, 1.1), skill(270, 284, 0.92)),
    bar('bar_fire', 'gold', { at: [240, 44], width: 200, height: 22 }),
    sprite('', 'hud/flame', { at: [140, 46] }),
    nightText('label_fire', '', { at: [244, 44], fontSize: 20, bold: true }),
  );

const title = () =>
  node(
    'node_title',
    { with: part(opening) },
    node(
      'node_opening',
      { at: [0, 380] },
      heading('text_chapter', '', { fontSize: 72, color: colour.straw }),
      sprite('', 'ui/line/gold', { at: [0, -50], size: [420, 8] }),
      heading('text_stage', '', { at: [0, -88], fontSize: 40 }),
    ),
  );

const warning = () =>
  node(
    'node_alarm',
    { size: [1, 1], with: [wholeScreen(), part(alarm)] },
    node(
      'node_redBox',
      {},
      sprite('', 'hud/danger', { size: [1, 1], with: wholeScreen() }),
      // Above the hero, who stands in the middle.
      heading('node_boss', '首领来袭', { at: [0, 330], fontSize: 84, color: 0xff8a5c }),
      heading('node_tide', '怪潮来袭', { at: [0, 330], fontSize: 84, color: 0xff8a5c }),
    ),
  );

export default () =>
  node(
    'gatherview',
    { with: part(gatherview) },
    scene(),
    hurts(),
    node('node_mates', { with: part(mateposts) }),
    stick(),
    arts(),
    counters(),
    title(),
    warning(),
  );
