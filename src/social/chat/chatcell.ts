import { ask } from '#data/ask';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { ChatMessage } from '#social/chat/chatmanager';
import { pictures } from '#social/chat/pictures';
import { paperText } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Longer lines are wrapped, px. */
const WIDEST = 436;
/** Room around the text, px: in the bubble, at its side with the tail, above and below. */
const [ROUND, TAIL, ABOVE, BELOW] = [56, 34, 50, 30];

/** 2024/3/5  9:7:3, by the player's own clock. */
function timeText(seconds: number): string {
  const at = new Date(seconds * 1000);
  const date = [at.getFullYear(), at.getMonth() + 1, at.getDate()].join('/');
  return `${date}  ${[at.getHours(), at.getMinutes(), at.getSeconds()].join(':')}`;
}

/** A message; the player's own ones stand on the right. */
export class chatcell extends basecomponent {
  label_time!: Label;
  label_name!: Label;
  label_msg!: Label;
  img_msgFrame!: Sprite;
  node_face!: Node;

  setData({ senderID, senderNick, senderImage, senderFrame, time, message }: ChatMessage): void {
    const isOwn = senderID === ask.roleID();
    const side = isOwn ? 1 : -1;
    const inner = isOwn ? 1 : 0;
    const { label_msg: words, label_name: name, label_time: when, img_msgFrame: bubble, node_face: face } = this;
    name.text = senderNick;
    when.text = timeText(time);
    words.overflow = 'none';
    words.text = message;
    if (words.node.width > WIDEST) {
      words.node.width = WIDEST;
      words.overflow = 'wrap';
    }
    const { width, height } = words.layout;
    bubble.picture = isOwn ? pictures.own : pictures.other;
    bubble.node.setSize(width + ROUND, height + BELOW);
    this.node.height = ABOVE + height + BELOW;

    const top = this.node.height / 2;
    const put = (one: Node, x: number, y: number, anchorX: number, anchorY: number) => {
      one.setAnchor(anchorX, anchorY);
      one.setPosition(x, top - y);
    };
    put(face, side * 262, 54, 0.5, 0.5);
    put(name.node, side * 206, 18, inner, 0.5);
    put(when.node, side * -300, 18, 1 - inner, 0.5);
    put(bubble.node, side * 198, 34, inner, 1);
    // The tail is on the speaker's side.
    put(words.node, isOwn ? 198 - width - TAIL : TAIL - 198, 48, 0, 1);
    const icon = face.getComponent(c_faceicon)!;
    icon.setData(senderImage, isOwn, senderID, null, senderFrame);
    icon.setIconTouchEnabled(!isOwn);
  }
}

export const chatCell = (): Node =>
  node(
    'chatcell',
    { size: [628, 0], with: part(chatcell) },
    nested('node_face', faceicon, { scale: 0.8 }),
    paperText('label_name', '', { widest: 290, fontSize: 22, bold: true, color: 0x8a6a3c }),
    paperText('label_time', '', { fontSize: 20, color: 0xb09a74 }),
    sprite('img_msgFrame', pictures.other, { size: [100, 72] }),
    paperText('label_msg', '', { align: 'left', fontSize: 26 }),
  );
