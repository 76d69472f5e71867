import { ask } from '#data/ask';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { giftsOf, isWaiting, titleOf } from '#main/letters/letter';
import { Server } from '#net/link/csdefmanager';
import type { LetterRecord } from '#net/link/protocol';
import { colour, paperText, smallGoldButton } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

class giftcell extends basecomponent {
  icon_item!: c_icon;
}

const giftCell = () => node('gift', { size: [85, 84], with: part(giftcell) }, itemIcon('icon_item', { scale: 0.84 }));

/** A letter of the list: what came, when, and its gifts. A tap opens it. */
export class awardcentercell extends basecomponent {
  img_ground!: Sprite;
  text_title!: Label;
  text_bag!: Label;
  text_time!: Label;
  text_error!: Label;
  lv_reward!: pxlistview;
  btn_got!: Button;
  node_gotted!: Node;

  setData(letter: LetterRecord): void {
    const waits = isWaiting(letter);
    const { gifts, unknown } = giftsOf(letter);
    this.img_ground.picture = waits ? 'ui/row/chosen' : 'ui/row/light';
    this.text_title.text = titleOf(letter);
    const { node: title, layout } = this.text_title;
    this.text_bag.node.x = title.x + Math.min(title.width, layout.width) + 5;
    this.text_bag.node.active = gifts.length > 0;
    this.text_time.text = commontool.instance.awardCenterFormatTime(letter.awardTime, ask.serverTime());
    this.text_error.node.active = unknown !== undefined;
    this.text_error.text = `${text(203866)}: ${unknown}`;
    this.text_time.node.active = this.btn_got.node.active = waits;
    this.node_gotted.active = !waits;
    this.lv_reward.cell = giftCell;
    this.lv_reward.show(gifts, giftcell, ({ icon_item }, { id, count = 0 }) => {
      icon_item.setItemId(id);
      icon_item.setCount(count);
      if (!waits) icon_item.gray();
    });

    const take = () => requests.use(letter) && Server.AwardCenter.takeAward(letter.awardID);
    this.onPress(this.btn_got, take);
    this.onPress(this.node, () =>
      tipsmanager.instance.showTip('prefab/awardcenter/awardcenterinfotip', { data: letter, handlerTakeAward: take }),
    );
  }
}

export const awardCenterCell = (): Node =>
  node(
    'awardcentercell',
    { size: [616, 154], with: [part(Button, { zoom: 1 }), part(awardcentercell)] },
    sprite('img_ground', 'ui/row/light', { size: [616, 154] }),
    paperText('text_title', '', {
      at: [-288, 50],
      anchor: [0, 0.5],
      size: [270, 34],
      fontSize: 25,
      bold: true,
      align: 'left',
    }),
    paperText('text_bag', 204351, { at: [0, 50], anchor: [0, 0.5], fontSize: 20, color: colour.teal }),
    paperText('text_error', '', { at: [-288, -20], anchor: [0, 0.5], fontSize: 20, color: colour.cinnabar }),
    scroll('lv_reward', {
      as: pxlistview,
      at: [-76, -20],
      size: [424, 84],
      vertical: false,
      horizontal: true,
    }),
    paperText('text_time', '', { at: [288, 50], anchor: [1, 0.5], fontSize: 20 }),
    smallGoldButton('btn_got', 108006, { at: [222, -18], width: 132 }),
    sprite(
      'node_gotted',
      'ui/mark/done',
      { at: [222, 12], size: [72, 72] },
      paperText('text_gotted', 108004, { at: [0, -52], fontSize: 22, bold: true, color: colour.green }),
    ),
  );
