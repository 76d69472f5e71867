import { friendinvitetip, friendslot } from '#activity/share/friendinvitetip';
import { node, part, sprite } from '#engine/prefab';
import { jadeButton, paperText, smallGoldButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const slot = (place: number) =>
  sprite(
    '',
    'ui/row/light',
    { at: [140 * place, 0], size: [132, 216], with: part(friendslot) },
    sprite('img_face', '', { at: [0, 46], size: [92, 92] }),
    paperText('text_name', '', { at: [0, -20], size: [120, 30], fontSize: 22 }),
    smallGoldButton('btn_share', 400341, { at: [0, -68], width: 116 }),
  );

export default () =>
  popup(
    'friendinvitetip',
    part(friendinvitetip),
    { height: 430, title: 400353 },
    node('node_friends', { at: [0, 42] }, ...[-1.5, -0.5, 0.5, 1.5].map(slot)),
    jadeButton('btn_refush', 400354, { at: [0, -136] }),
  );
