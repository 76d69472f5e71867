import { accountcell } from '#channel/account/accountcell';
import { ACCOUNT_HEIGHT, loginandregister } from '#channel/account/loginandregister';
import { paper } from '#channel/login/blocks';
import { button, scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { Control } from '#engine/touch/control';
import { entryField, goldButton, iconButton, jadeButton, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';

const account = () =>
  node(
    'account',
    { size: [460, ACCOUNT_HEIGHT], with: part(accountcell) },
    button(
      'btn_name',
      { size: [460, ACCOUNT_HEIGHT], zoom: 1 },
      paperText('text_name', '', { at: [-24, 0], size: [370, 40], align: 'left', fontSize: 26 }),
      sprite('line', 'ui/line/paper', { at: [0, -38], size: [440, 8] }),
    ),
    iconButton('btn_delete', 'ui/button/close', { at: [196, 0], scale: 0.6 }),
  );

export default () =>
  paper(
    'loginandregister',
    '账号登录',
    { size: [600, 440], with: part(loginandregister) },
    sprite(
      'btn_id',
      'ui/input/field',
      { at: [0, 100], size: [480, 76], with: part(Button) },
      sprite('icon', 'icon/login/person@brown', { at: [-204, 0], size: [40, 40] }),
      paperText('text_id', '', { at: [-4, 0], size: [330, 40], align: 'left', fontSize: 28 }),
      node('node_arrow', { at: [204, 0] }, sprite('arrow', 'ui/arrow/down', { size: [40, 40] })),
    ),
    entryField('edit_password', {
      at: [0, 8],
      size: [480, 76],
      entry: 'password',
      placeholder: '请输入你的密码',
      returnKey: 'go',
    }),
    jadeButton('btn_register', '注册', { at: [-124, -104], width: 220 }),
    goldButton('btn_login', '登录', { at: [124, -104], width: 220 }),
    sprite(
      'node_choose',
      'ui/panel/inner',
      { at: [0, 62], anchor: [0.5, 1], size: [480, 4 * ACCOUNT_HEIGHT], active: false, with: new Control() },
      scroll('lv_accounts', {
        at: [0, -6],
        anchor: [0.5, 1],
        size: [460, 4 * ACCOUNT_HEIGHT],
        as: pxlistview,
        cell: account,
      }),
    ),
  );
