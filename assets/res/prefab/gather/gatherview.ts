/*
 * Builds the battle screen from three layers: the scene, the joystick over it and the counters on
 * top. The scene part has its own empty containers, kept apart so that things of one kind stay on
 * one level. Nothing here moves or counts; the attached parts do that work on these named nodes.
 */
import { gatherview } from '#battle/hud/gatherview';
import { joystick } from '#battle/hud/joystick';
import { gatherscene } from '#battle/scene/gatherscene';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { bar, colour, iconButton, nightText } from '#ui/blocks';

/**
 * Zero on all four sides stretches the node to the screen, whatever size it was given.
 */
const whole = () => part(Widget, { to: 'screen', left: 0, right: 0, top: 0, bottom: 0 });

/**
 * The containers are listed from back to front, so reordering them changes what covers what.
 */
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
      node('node_veil'),
      node('node_air'),
      node('node_heroes'),
      node('node_labels'),
    ),
  );

/**
 * The 1 by 1 size is only a start, since `whole` stretches the node over the screen. The ring's
 * anchor lies 100/232, about 0.43, across its width, so it turns and lines up left of its middle.
 */
const stick = () =>
  node(
    'node_stick',
    { size: [1, 1], with: [whole(), part(joystick)] },
    node(
      'node_control',
      { at: [0, -430] },
      sprite('node_ring', 'hud/ring', { anchor: [100 / 232, 0.5] }),
      sprite('node_knob', 'hud/knob'),
    ),
  );

/**
 * The bar of counters hangs from its top edge, so the y values inside are negative, measured
 * downward.
 */
const counters = () =>
  node(
    'node_top',
    { size: [720, 140], anchor: [0.5, 1], with: part(Widget, { to: 'screen', top: 0 }) },
    node(
      'node_exp',
      {},
      bar('bar_exp', 'jade', { at: [24, -25], width: 640, height: 24 }),
      sprite('', 'hud/badge', { at: [-318, -38] }),
      nightText('label_level', '', { at: [-318, -38], fontSize: 27, bold: true }),
    ),
    sprite('', 'hud/plate', { at: [-200, -76], size: [140, 42] }),
    sprite('', 'hud/skull', { at: [-246, -76] }),
    nightText('text_kill', '', { at: [-222, -76], anchor: [0, 0.5], fontSize: 25, bold: true, color: colour.straw }),
    sprite('', 'hud/plate', { at: [0, -78], size: [180, 54] }),
    nightText('label_time', '', { at: [0, -78], fontSize: 38, bold: true }),
    iconButton('btn_pause', 'hud/pause', { at: [306, -90] }),
  );

/**
 * The stick comes before the counters, which leaves btn_pause above the stretched joystick node.
 */
export default () => node('gatherview', { with: part(gatherview) }, scene(), stick(), counters());
