import { Backdrop } from '#engine/backdrop';
import { label, node, part, sprite } from '#engine/prefab';
import { logoscene } from '#startup/logoscene';
import { colour, darkOutline, goldButton, heading } from '#ui/blocks';

/** What stands on the screen until the client has loaded. */
export default () =>
  node(
    'splash',
    { at: [360, 640], with: part(logoscene) },
    sprite('img_bg', 'ui/scene/splash', { with: part(Backdrop) }),
    heading('text_title', 'Tornwake', { at: [0, 260], fontSize: 112 }),
    label('text_load', '', { at: [0, -520], fontSize: 24, color: colour.cream, outline: darkOutline }),
    node(
      'node_fail',
      { at: [0, -400], active: false },
      label('text_fail', '', { at: [0, 40], fontSize: 28, color: colour.cream, outline: darkOutline }),
      goldButton('btn_retry', '', { at: [0, -50] }),
    ),
  );
