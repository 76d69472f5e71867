import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

/** One of the sixteen rewards of the wheel. */
export class turnrewardcell extends basecomponent {
  img_select!: Sprite;
  img_stop!: Sprite;
  icon_item!: c_icon;
  node_won!: Node;

  setData({ reward, num }: { reward: number; num: number }): void {
    this.icon_item.setItemId(reward);
    this.icon_item.setCount(num);
  }

  /** Whether it was won before. */
  setCheck(won: boolean): void {
    this.node_won.active = won;
  }

  /** Whether the running light is on it. */
  setSelect(on: boolean): void {
    this.img_select.active = on;
    this.icon_item.node.scale = on ? 0.92 : 0.8;
  }

  /** Whether the light has stopped on it. */
  setStop(on: boolean): void {
    this.img_stop.active = on;
    this.node.scale = 1;
    if (!on) return;
    // Drawn last, so that its light covers the other cells.
    this.node.siblingIndex = this.node.parent!.children.length;
    burst(this.node, 300);
    tween(this.node).to(0.12, { scale: 1.35 }, { ease: 'quadOut' }).to(0.2, { scale: 1.2 }).start();
  }
}

export const turnRewardCell = (): Node =>
  node(
    'node_cell',
    { size: [90, 90], with: part(turnrewardcell) },
    sprite('img_stop', 'effect/rays', { size: [280, 280], color: colour.straw, active: false }),
    sprite('img_select', 'effect/frame', { size: [132, 132], color: colour.straw, active: false }),
    itemIcon('icon_item', { scale: 0.8 }),
    sprite(
      'node_won',
      'ui/mask/cover',
      { size: [80, 80], active: false },
      sprite('img_gou', 'ui/mark/tick', { size: [52, 52] }),
    ),
  );
