import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/callrewardtips': callrewardtips;
  }
}

/** Exchanges the score of summons for boxes. */
export class callrewardtips extends basetip {
  icon_reward!: c_icon;
  text_msg!: Label;
  text_needVip!: Label;
  text_num!: Label;
  btn_get!: Button;

  override onLoad(): void {
    super.onLoad();
    this.icon_reward.setItemId(setting('draw_score_rewardId'));
    this.icon_reward.setCount(setting('draw_score_rewardNum'));
    this.text_msg.text = text(203835, setting('draw_reward_cost_score'));
    this.text_needVip.text = this.#condition;
    this.onPress(this.btn_get, this.#take);
    this.redrawSoon();
  }

  override redraw(): void {
    this.text_num.text = `${text(203837)}${this.#score}`;
  }

  get #score(): number {
    return playerdata.instance.getDrawDB().score ?? 0;
  }

  get #condition(): string {
    return text(203836, setting('draw_reward_vip_lv'), setting('draw_reward_role_lv'));
  }

  #take(): void {
    const player = playerdata.instance;
    const isOpen =
      player.getLevel() >= setting('draw_reward_role_lv') || player.getMyVipLevel() >= setting('draw_reward_vip_lv');
    if (!isOpen) tipsmanager.instance.refuse(this.#condition);
    else if (this.#score < setting('draw_reward_cost_score')) tipsmanager.instance.refuse(text(203839));
    else Server.Recruit.reward();
  }
}
