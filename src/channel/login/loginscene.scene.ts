import { loginscene } from '#channel/login/loginscene';
import { Widget } from '#engine/layout/widget';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { heading, nightText, smallJadeButton } from '#ui/blocks';
import { tipLayers } from '#ui/popups/tiphost';

export default () =>
  node(
    'loginscene',
    { at: [360, 640], with: part(loginscene) },
    // The first scene's background; this scene's own fades in above it.
    sprite('img_splash', 'ui/scene/splash', { with: part(Backdrop) }),
    sprite('img_bg', '', { opacity: 0, with: part(Backdrop) }),
    sprite(
      'img_logo',
      'ui/logo',
      { at: [0, 480], scale: 0.85, opacity: 0 },
      heading('text_name', 'Tornwake', { at: [0, -188], fontSize: 92 }),
    ),
    node('node_view'),
    smallJadeButton(
      'btn_changeUrl',
      '切换登录服',
      { width: 170, with: part(Widget, { to: 'screen', left: 16, top: 16 }) },
      nightText('text_svr', '', { at: [0, -46], size: [170, 24], fontSize: 20 }),
    ),
    tipLayers(),
  );
