import channellogin from '#channel/account/channellogin.prefab';
import loginandregister from '#channel/account/loginandregister.prefab';
import loginwithpassword from '#channel/account/loginwithpassword.prefab';
import { loginview } from '#channel/login/loginview';
import startentergame from '#channel/login/startentergame.prefab';
import { button } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { instantiate, node, type Prefab, part, sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';

function entrance(name: string, picture: string, text: string, y: number, ...children: Node[]): Node {
  return button(
    name,
    { at: [0, y], size: [100, 120], active: name !== 'btn_notice' },
    sprite('icon', picture, { at: [0, 14] }, ...children),
    nightText('text_btn', text, { at: [0, -44], fontSize: 22 }),
  );
}

const panels = [loginandregister, loginwithpassword, channellogin, startentergame];

function hidden(panel: Prefab): Node {
  const made = instantiate(panel);
  made.active = false;
  return made;
}

export default () =>
  node(
    'loginview',
    { with: part(loginview) },
    node(
      'node_notices',
      { size: [700, 210], with: part(Widget, { to: 'screen', bottom: 12 }) },
      nightText('text_agetip', '', { at: [0, 64], fontSize: 18 }),
      nightText('text_healthy', '', { at: [0, 18], fontSize: 20 }),
      nightText('text_notice', '', { at: [0, -40], fontSize: 17, opacity: 200 }),
      nightText('text_version', '', { at: [0, -76], fontSize: 17, opacity: 200 }),
    ),
    node(
      'entrances',
      { size: [100, 380], with: part(Widget, { to: 'screen', right: 14, top: 14 }) },
      entrance(
        'btn_age',
        'ui/plate/2',
        '适龄提示',
        130,
        nightText('age', '12+', { at: [0, 2], fontSize: 34, bold: true }),
      ),
      entrance('btn_xieyi', 'plate/scroll-unfurled@3', '用户协议', 0),
      entrance('btn_notice', 'plate/megaphone@5', '', -130),
    ),
    node('node_show', { at: [0, -100] }, ...panels.map(hidden)),
  );
