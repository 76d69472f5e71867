import '#shop/topup/pictures';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { payments } from '#main/player/payments';
import { playerdata } from '#main/player/playerdata';
import type { Tier } from '#shop/topup/tiers';
import { vipmanager } from '#shop/vip/vipmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { audiomanager } from '#ui/sound/audiomanager';

/** Diamonds for money, with the bonus of the first purchase and the VIP level after it. A press anywhere buys. */
export class cell_recharge extends basecomponent {
  img_icon!: Sprite;
  text_get!: Label;
  text_cost!: Label;
  node_double!: Node;
  text_double!: Label;
  node_vip!: Node;
  text_vip!: Label;
  #tier!: Tier;
  #isPaying = false;

  override onLoad(): void {
    this.addEvt('PAYMENT', this.redraw);
    // A payment without any answer ends after a while, without an event.
    this.schedule(() => {
      if (this.#isPaying && !payments.isOpen(this.#tier.ID)) this.redraw();
    }, 1);
  }

  setData(tier: Tier): void {
    this.#tier = tier;
    this.redraw();
  }

  override redraw(): void {
    const { ID, icon, circlrReward, firstReward, cost, hasRecharge } = this.#tier;
    const level = vipmanager.instance.getLevelAfter(cost);
    this.img_icon.picture = icon;
    this.text_get.text = circlrReward;
    this.#isPaying = payments.isOpen(ID);
    this.text_cost.text = this.#isPaying ? '到账中…' : text(203989, cost);
    this.node_double.active = !hasRecharge;
    this.text_double.text = `${text(203898)}${firstReward}`;
    this.node_vip.active = level > playerdata.instance.getMyVipLevel();
    this.text_vip.text = `${text(203956)}${level}`;
    const button = this.node.getComponent(Button)!;
    button.interactable = !this.#isPaying;
    button.onClick(() => this.#order(ID), this);
  }

  /** The channel then asks for the money. */
  #order(topupID: number): void {
    if (playerdata.instance.queryOrderID({ topupID })) audiomanager.instance.palyButtonEffect();
  }
}

const light = 0x5cb8ff;
const tag = (name: string, quality: 5 | 6, at: readonly [number, number], size: readonly [number, number]) =>
  sprite(
    `node_${name}`,
    `ui/tag/${quality}`,
    { at, size },
    label(`text_${name}`, '', { size: [size[0] - 10, 26], fontSize: 20, bold: true, color: colour.cream }),
  );

/** For lists among other goods, 206 by 112. */
export const smallRechargeCell = (): Node =>
  sprite(
    'cell_recharge',
    'ui/row/light',
    { size: [206, 112], with: [part(Button), part(cell_recharge)] },
    sprite('', 'effect/glow', { at: [-52, 4], size: [108, 108], color: light, opacity: 150 }),
    sprite('img_icon', '', { at: [-52, 6], size: [84, 84] }),
    paperText('text_get', '', { at: [44, 12], size: [100, 40], fontSize: 30, bold: true }),
    sprite(
      '',
      'ui/pill/dark',
      { at: [44, -28], size: [100, 38] },
      label('text_cost', '', { size: [84, 32], fontSize: 23, bold: true, color: colour.cream }),
    ),
    tag('double', 6, [34, 46], [138, 30]),
    tag('vip', 5, [-58, -42], [76, 28]),
  );

/** 206 by 238. */
export const rechargeCell = (): Node =>
  sprite(
    'cell_recharge',
    'ui/row/light',
    { size: [206, 238], with: [part(Button), part(cell_recharge)] },
    sprite('', 'effect/glow', { at: [0, 44], size: [170, 170], color: light, opacity: 150 }),
    sprite('img_icon', '', { at: [0, 44], size: [112, 112] }),
    paperText('text_get', '', { at: [0, -30], size: [180, 40], fontSize: 32, bold: true }),
    sprite(
      '',
      'ui/button/small/gold',
      { at: [0, -80], size: [170, 64] },
      label('text_cost', '', { at: [0, 5], size: [138, 32], fontSize: 24, bold: true, color: colour.onGold }),
    ),
    tag('double', 6, [0, 106], [160, 32]),
    tag('vip', 5, [-60, 14], [76, 28]),
  );
