import '#engine/art/crystals';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { buyTier } from '#shop/topup/buytier';
import type { Tier } from '#shop/topup/tiers';
import { vipmanager } from '#shop/vip/vipmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Diamonds for money: what the first purchase brings more, and the VIP level to which it leads. */
export class cell_market_recharge extends basecomponent {
  img_icon!: Sprite;
  text_get!: Label;
  text_cost!: Label;
  node_double!: Node;
  text_count!: Label;
  node_vip!: Node;
  text_vip!: Label;

  setData({ ID, icon, circlrReward, firstReward, cost, hasRecharge }: Tier): void {
    const level = vipmanager.instance.getLevelAfter(cost);
    this.img_icon.picture = icon;
    this.text_get.text = circlrReward;
    this.text_cost.text = text(203989, cost);
    this.node_double.active = !hasRecharge;
    this.text_count.text = `${text(411811)}${firstReward}`;
    this.node_vip.active = level > playerdata.instance.getMyVipLevel();
    this.text_vip.text = `${text(203956)}${level}`;
    const button = this.node.getComponent(Button)!;
    button.onClick(() => buyTier(button, ID), this);
  }
}

export const marketRechargeCell = (): Node =>
  sprite(
    'cell_market_recharge',
    'ui/row/light',
    { size: [206, 112], with: [part(Button), part(cell_market_recharge)] },
    sprite('', 'effect/glow', { at: [-52, 4], size: [108, 108], color: 0x5cb8ff, opacity: 150 }),
    sprite('img_icon', '', { at: [-52, 6], size: [84, 84] }),
    paperText('text_get', '', { at: [44, 12], size: [100, 40], fontSize: 30, bold: true }),
    sprite(
      '',
      'ui/pill/dark',
      { at: [44, -28], size: [100, 38] },
      label('text_cost', '', { size: [84, 32], fontSize: 23, bold: true, color: colour.cream }),
    ),
    sprite(
      'node_double',
      'ui/tag/6',
      { at: [34, 46], size: [138, 30] },
      label('text_count', '', { size: [126, 26], fontSize: 19, bold: true, color: colour.cream }),
    ),
    sprite(
      'node_vip',
      'ui/tag/5',
      { at: [-58, -42], size: [76, 28] },
      label('text_vip', '', { size: [68, 24], fontSize: 18, bold: true, color: colour.cream }),
    ),
  );
