import { loginwithpassword } from '#channel/account/loginwithpassword';
import { paper } from '#channel/login/blocks';
import { part } from '#engine/prefab';
import { entryField, goldButton, iconButton } from '#ui/blocks';

const field = { size: [480, 76], maxLength: 32 } as const;

export default () =>
  paper(
    'loginwithpassword',
    '账号登录',
    { size: [600, 440], with: part(loginwithpassword) },
    entryField('edit_name', { ...field, at: [0, 100], placeholder: '请输入账号名称', returnKey: 'next' }),
    entryField('edit_password', {
      ...field,
      at: [0, 8],
      entry: 'password',
      placeholder: '请输入你的密码',
      returnKey: 'go',
    }),
    goldButton('btn_login', '登录 / 注册', { at: [0, -104], width: 280 }),
    iconButton('btn_close', 'ui/button/close', { at: [278, 198] }),
  );
