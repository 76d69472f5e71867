import { text } from '#data/text';
import { part } from '#engine/prefab';
import { friendadd } from '#social/friends/friendadd';
import { entryField, goldButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'friendadd',
    part(friendadd),
    { size: 'small', height: 380, title: 111008 },
    paperText('text_desc', text(111005) + text(111006), { at: [0, 104], fontSize: 26 }),
    entryField('input_name', { at: [0, 24], size: [430, 80], fontSize: 30, placeholder: '请输入玩家昵称' }),
    goldButton('btn_add', 111008, { at: [0, -100], width: 230 }),
  );
