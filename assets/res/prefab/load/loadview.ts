/*
 * Builds the loading screen, whose status text, bar and tip share one block pinned 90 above the
 * bottom of the screen.
 */
import { label, node, part } from '#engine/prefab';
import { Widget } from '#engine/widget';
import { loadview } from '#net/loadview';
import { bar, colour, darkOutline } from '#ui/blocks';

/**
 * Spread into both labels so that they keep the same look.
 */
const light = { color: colour.cream, outline: darkOutline };

/**
 * Offsets inside 'foot' count from its centre, so the block moves as one.
 */
export default () =>
  node(
    'loadview',
    { with: part(loadview) },
    node(
      'foot',
      { size: [640, 150], with: part(Widget, { to: 'screen', bottom: 90 }) },
      label('text_load', '', { ...light, at: [0, 46], fontSize: 30, bold: true }),
      bar('bar_load', 'gold', { at: [0, 4], width: 600, height: 30 }),
      label('text_tip', '', { ...light, at: [0, -46], fontSize: 24 }),
    ),
  );
