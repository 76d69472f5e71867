import { levelmanager } from '#battle/mainline/levelmanager';
import { handupmanager } from '#battle/onhook/handupmanager';
import { PRIVILEGE } from '#data/commondefine';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { Drop } from '#ui/goods/goods';
import { cornerBadge } from '#ui/icons/cornerbadge';
import { goodsHeight, type goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/hookrewardtip': hookrewardtip;
  }
}

export interface IdleDrop extends Drop {
  /** Set if it comes on top of what the stage yields. */
  extra?: unknown;
}

const clock = handupmanager.instance;
const tips = tipsmanager.instance;
const sounds = audiomanager.instance;
const travelCost = () => setting('travel_quickly_stamina');
/** Idle seconds before rewards can be collected. */
const FIRST = 60;

/** What the hero found while the player was away. */
export class hookrewardtip extends basetip {
  text_exp!: Label;
  text_gold!: Label;
  text_time!: Label;
  text_empty!: Label;
  text_cost!: Label;
  text_left!: Label;
  lv_item!: goodslist;
  btn_speed!: Button;
  btn_reward!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    const { expRewardPerMin = 0, goldRewardPerMin = 0 } = levelmanager.instance.getIncomeStage() ?? {};
    const raised = (rate: number, by: PRIVILEGE) =>
      `${Math.floor(rate * (1 + playerdata.instance.getPrivilege(by) / 10_000))}/分`;
    this.text_exp.text = raised(expRewardPerMin, PRIVILEGE.IDLE_EXP);
    this.text_gold.text = raised(goldRewardPerMin, PRIVILEGE.IDLE_GOLD);
    this.text_cost.text = `消耗:${travelCost()}`;
    this.btn_speed.onClick(this.#travel, this);
    this.btn_reward.onClick(this.#collect, this);
    this.addEvt(UI_EVT.ONHOOK_UPDATE_TIME, this.#tick);
    this.addEvt(NET_EVT.ONHOOK_SPEED_AWARD, this.#count);
    this.addEvt(NET_EVT.ONHOOK_LOGOUT_AWARD, () => this.hide());
    this.#tick();
  }

  setData(drops: readonly IdleDrop[] = []): void {
    this.text_empty.node.active = !drops.length;
    const { width, height } = this.lv_item.node;
    // A single line stands in the middle.
    if (drops.length <= 5) this.lv_item.contentSize = { width, height: Math.min(height, goodsHeight(1)) };
    this.lv_item.showDrops(drops, (cell, i) => {
      const badge = cell.node.find('extra') ?? cell.node.add(cornerBadge('extra', 'jade', 204037));
      badge.active = !!drops[i].extra;
    });
  }

  #tick(): void {
    this.text_time.text = `游历时间:${clock.getOnHookTimeDate()}`;
    this.text_empty.node.active &&= clock.getOnHookTime() < FIRST;
    this.#count();
  }

  get #journeys(): number {
    return Math.max(0, clock.getSpeedRewardMaxTimes() - clock.getSpeedRewardTimes());
  }

  /** Quick journeys left today. */
  #count(): void {
    this.text_left.text = `剩余:${this.#journeys}/${clock.getSpeedRewardMaxTimes()}`;
    this.btn_speed.node.getComponent(Sprite)!.grey = !this.#journeys;
  }

  /** Two hours' yield at once, for stamina. */
  #travel(): void {
    if (!this.#journeys) {
      tips.refuse('今日快速游历次数已用完');
      return;
    }
    if (playerdata.instance.getAlive() < travelCost()) {
      sounds.playEffect(AudioConfig.UI_Warning);
      tips.showBuyAliveTip();
      return;
    }
    sounds.palyButtonEffect();
    Server.Onhook.speedAward();
  }

  #collect(): void {
    if (clock.getOnHookTime() < FIRST) {
      tips.refuse(text(203678));
      return;
    }
    sounds.palyButtonEffect();
    Server.Onhook.hookAward();
  }
}
