import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { label, part, sprite } from '#engine/prefab';
import { adsmanager } from '#main/adverts/adsmanager';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const ads = adsmanager.instance;

/** A box with extra rewards for a number of watched adverts. */
export class adsbox extends basecomponent {
  icon_reward!: c_icon;
  node_glow!: Node;
  node_taken!: Node;
  box!: Row<'adprogress'>;

  override onLoad(): void {
    super.onLoad();
    const { item1, itemNum1 } = this.box;
    this.icon_reward.setItemId(item1);
    this.icon_reward.setCount(itemNum1);
    this.icon_reward.enableIconClick(() => this.#take());
    this.redrawSoon();
  }

  override redraw(): void {
    this.node_taken.active = this.#isTaken;
    this.node_glow.active = !this.#isTaken && this.#isReached;
  }

  get #isTaken(): boolean {
    return ads.getADSProcessIsGet(this.box.ID);
  }
  get #isReached(): boolean {
    return this.box.progress <= ads.getAdsTotalTimes();
  }

  #take(): void {
    if (this.#isTaken) tipsmanager.instance.flyMsg(text(108004));
    else if (!this.#isReached) tipsmanager.instance.flyMsg(text(108005));
    else Server.AdReward.callProgressReward(this.box.ID);
  }
}

export const adsBox = (box: Row<'adprogress'>, x: number): Node =>
  sprite(
    `box_${box.ID}`,
    'ui/pill/dark',
    { at: [x, 0], size: [56, 34], with: part(adsbox, { box }) },
    label('', String(box.progress), { fontSize: 22, bold: true }),
    sprite('node_glow', 'effect/glow', { at: [0, 72], size: [190, 190], color: colour.gold }),
    itemIcon('icon_reward', { at: [0, 72], scale: 0.9 }),
    sprite('node_taken', 'ui/mark/done', { at: [0, 72], size: [84, 84] }),
  );
