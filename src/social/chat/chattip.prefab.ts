import { text } from '#data/text';
import { scroll } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { chatlist } from '#social/chat/chatlist';
import { kChatMsgTypeLocal, kChatMsgTypeWorld } from '#social/chat/chatmanager';
import { chattip } from '#social/chat/chattip';
import { colour, entryField, iconButton, nightText, sheet, smallGoldButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

const lines = (name: string, channel: number) =>
  scroll(name, { as: chatlist, channel, size: [628, 828], active: false });

export default () =>
  popup(
    'chattip',
    part(chattip),
    { size: 'large', height: 1080, title: '聊天' },
    nested('tabs_title', tablist, { at: [0, 458] }),
    sheet('', [632, 840], { at: [0, 2] }),
    node('node_lists', { at: [0, 2] }, lines('lv_world', kChatMsgTypeWorld), lines('lv_local', kChatMsgTypeLocal)),
    sprite(
      'node_notice',
      'ui/tip/dark',
      { at: [0, 384], size: [620, 66], active: false },
      sprite('', 'icon/item/megaphone@gold', { at: [-276, 0], size: [44, 44] }),
      nightText('text_notice', '', {
        at: [-244, 0],
        anchor: [0, 0.5],
        size: [540, 0],
        overflow: 'wrap',
        align: 'left',
        fontSize: 21,
        lineHeight: 27,
        bold: true,
        color: colour.straw,
      }),
    ),
    iconButton(
      'btn_newest',
      'ui/disc/3',
      { at: [270, -370], size: [64, 64], active: false },
      sprite('', 'ui/arrow/down', { size: [34, 34] }),
    ),
    entryField('edit_msg', {
      at: [-84, -474],
      size: [452, 84],
      placeholder: text(200028),
      multiline: true,
      maxLength: 200,
    }),
    smallGoldButton('btn_send', 200089, { at: [234, -476], width: 156 }),
  );
