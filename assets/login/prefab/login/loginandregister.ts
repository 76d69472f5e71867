import { accountcell } from '#channel/login/accountcell';
import { entry, paper } from '#channel/login/blocks';
import { loginandregister } from '#channel/login/loginandregister';
import { button, scroll } from '#engine/build';
import { Button } from '#engine/button';
import { Control } from '#engine/control';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, goldButton, iconButton, jadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/pxlistview';

const account = () =>
  node(
    'account',
    { size: [460, 72], with: part(accountcell) },
    button(
      'btn_name',
      { size: [460, 72], zoom: 1 },
      label('text_name', '', { at: [-24, 0], size: [370, 40], align: 'left', fontSize: 26, color: colour.brown }),
      sprite('line', 'ui/line/paper', { at: [0, -36], size: [440, 8] }),
    ),
    iconButton('btn_delete', 'ui/button/close', { at: [196, 0], scale: 0.6 }),
  );

export default () =>
  paper(
    'loginandregister',
    '账号登陆',
    { size: [600, 440], with: part(loginandregister) },
    sprite(
      'btn_id',
      'ui/input/field',
      { at: [0, 100], size: [480, 76], with: part(Button) },
      sprite('icon', 'icon/login/person@brown', { at: [-204, 0], size: [40, 40] }),
      label('text_id', '', { at: [-4, 0], size: [330, 40], align: 'left', fontSize: 28, color: colour.brown }),
      node('node_arrow', { at: [204, 0] }, sprite('arrow', 'ui/arrow/down', { size: [40, 40] })),
    ),
    entry('edit_password', {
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
      { at: [0, -92], size: [480, 300], active: false, with: new Control() },
      scroll('lv_accounts', { size: [460, 290], as: pxlistview, cell: account }),
    ),
  );
