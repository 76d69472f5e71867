import { logoscene } from '#channel/start/logoscene';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { goldButton, heading, nightText } from '#ui/blocks';

/** The screen until the client has loaded. */
export default () =>
  node(
    'splash',
    { at: [360, 640], with: part(logoscene) },
    sprite('img_bg', 'ui/scene/splash', { with: part(Backdrop) }),
    heading('text_title', 'Tornwake', { at: [0, 260], fontSize: 112 }),
    nightText('text_load', '', { at: [0, -520] }),
    node(
      'node_fail',
      { at: [0, -400], active: false },
      nightText('text_fail', '', { at: [0, 40], fontSize: 28 }),
      goldButton('btn_retry', '', { at: [0, -50] }),
    ),
  );
