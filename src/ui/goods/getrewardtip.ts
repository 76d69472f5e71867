import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Node } from '#engine/node';
import type { NodeTouch } from '#engine/touch/nodetouch';
import type { Drop } from '#ui/goods/goods';
import { flyToCounter } from '#ui/goods/rewardflight';
import { goodsHeight, type goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/common/getrewardtip': getrewardtip;
  }
}

/** px; a finger that moved further was scrolling, not tapping. */
const TAP = 7;
/** Lines that show without scrolling. */
const LINES = 3;

/** What the player just got. */
export class getrewardtip extends basetip {
  lv_cell!: goodslist;
  node_continue!: Node;
  node_head!: Node;
  node_paper!: Node;
  #closed: (() => void) | undefined;
  #rewards: { drop: Drop; cell?: Node }[] = [];

  override receive({ drops, onClosed }: { drops: readonly Drop[]; onClosed?: () => void }): void {
    this.#closed = onClosed;
    const lines = Math.min(LINES, Math.max(1, Math.ceil(drops.length / 5)));
    const height = goodsHeight(lines);
    const longer = height - this.lv_cell.node.height;
    this.node_paper.height += longer;
    this.node_head.y += longer / 2;
    this.node_continue.y -= longer / 2;
    this.lv_cell.contentSize = { width: this.lv_cell.node.width, height };
    this.#rewards = drops.map((drop) => ({ drop }));
    this.lv_cell.showDrops(drops, (cell, index) => (this.#rewards[index].cell = cell.icon_item.node));
    // A tap between the icons of the list closes the popup, too.
    this.lv_cell.node.on('touch-end', (touch: NodeTouch) => {
      if (touch.target === this.lv_cell.node && touch.distance < TAP) this.onTouchMask();
    });
  }

  override hide(): void {
    for (const { drop, cell } of this.#rewards.splice(0)) {
      const from = cell?.valid ? cell.worldPosition : this.node.worldPosition;
      flyToCounter(drop.objectID, drop.objectCount, from);
    }
    super.hide();
  }

  override hideOver(): void {
    try {
      this.#closed?.();
    } finally {
      eventmanager.getInstance().emit(UI_EVT.REWARD_TIP_CLOSE);
    }
  }
}
