import { gathermanager } from '#battle/entry/gathermanager';
import { leaveTeamFor } from '#battle/onhook/idlemap';
import { text } from '#data/text';
import { engine } from '#engine/engine';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { faqiselnode } from '#growth/instruments/plans/faqiselnode';
import type { landscape } from '#main/landscape/landscape';
import { podiumplace } from '#main/ranking/podiumplace';
import { GOLD_BEAST } from '#modes/goldboss/battletype';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { placeLine } from '#modes/goldboss/placeline';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { lateFoe } from '#ui/skeletons/latemodel';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { hasTry } from '#ui/tries/tries';
import type { triesleft } from '#ui/tries/triesleft';
import { baseview } from '#ui/views/baseview';

const own = goldbossmanager.instance;
const tips = tipsmanager.instance;

/** The chapter before whose gate the treasury lies. */
const PLACE = 10;
/** From this best wave on the player draws his skills before the battle. */
const DRAWS_FROM = 50;
/** Height of the smallest screen, px; on higher ones the beast is larger. */
const LOW = 1280;

/** How far the player got against the gold beast, who got furthest, and the way into the next battle. */
export class goldbossview extends baseview {
  node_foot!: Node;
  land_place!: landscape;
  node_beast!: Node;
  node_best!: Node;
  text_best!: Label;
  text_today!: Label;
  node_podium!: Node;
  goods_reward!: goodsshelf;
  plan_battle!: faqiselnode;
  tries_fights!: triesleft;
  btn_battle!: Button;
  btn_sweeps!: Button;
  btn_rank!: Button;
  btn_reward!: Button;
  btn_shop!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    // The land has to be in its place first: from there the sky reaches up.
    this.node_foot.getComponent(Widget)!.apply();
    this.land_place.show(PLACE);
    this.plan_battle.setData(GOLD_BEAST);
    this.onPress(this.btn_battle, this.#fight);
    this.onPress(this.btn_sweeps, this.#sweep);
    this.onPress(this.btn_rank, () => tips.showGoldBossRankTip());
    this.onPress(this.btn_reward, () => tips.showGoldBossRewardTip());
    this.onPress(this.btn_shop, () => tips.showShopExchangeTip(SYS_VIEW_ENUM.GOLD_BOSS));
    this.node_beast.scale *= 1 + (engine.free.height - LOW) / 1400;
    lateFoe(this.node_beast).show('boss/goldbeast');
    this.redrawSoon();
  }

  override redraw(): void {
    const { historyRecode, todayRecode, rewards } = own;
    this.node_best.active = historyRecode > 0;
    this.text_best.text = `${historyRecode}${text(422009)}`;
    this.text_today.text = todayRecode ? `${text(422003)}${todayRecode}${text(422009)}` : '';
    this.goods_reward.show(rewards);
    this.tries_fights.show(own.tries);
    this.btn_sweeps.node.active = historyRecode > 0;
    for (const rank of [1, 2, 3]) {
      const entry = own.placeOf(rank);
      this.node_podium
        .find(`place_${rank}`)!
        .getComponent(podiumplace)!
        .setData(entry && placeLine(entry));
    }
  }

  #fight(): void {
    if (!hasTry(own.tries)) return;
    leaveTeamFor(GOLD_BEAST, () => {
      if (own.historyRecode >= DRAWS_FROM) tips.showRandomskillstip({ battleType: GOLD_BEAST });
      else void gathermanager.instance.onGatherStart({ battleType: GOLD_BEAST, mapId: 0, seed: 0 });
    });
  }

  #sweep(): void {
    if (hasTry(own.tries)) Server.GoldBoss.sweeps();
  }
}
