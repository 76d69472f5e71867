import { channellogin } from '#channel/account/channellogin';
import { paper } from '#channel/login/blocks';
import { part } from '#engine/prefab';
import { goldButton } from '#ui/blocks';

export default () =>
  paper(
    'channellogin',
    '账号登录',
    { size: [600, 240], with: part(channellogin) },
    goldButton('btn_login', '登录', { at: [0, -10], width: 280 }),
  );
