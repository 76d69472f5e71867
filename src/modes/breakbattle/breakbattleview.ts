import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import type { arenaplayer } from '#modes/duels/arenaplayer';
import { challenge } from '#modes/duels/challenge';
import type { rivalstage } from '#modes/duels/rivalstage';
import { seasons } from '#modes/duels/season';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { Server } from '#net/link/csdefmanager';
import { HONOUR_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { caption } from '#ui/blocks';
import { BOX, boxState } from '#ui/boxes/progressbox';
import type { progressboxes } from '#ui/boxes/progressboxes';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { askForRole } from '#ui/people/askforrole';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import type { triesleft } from '#ui/tries/triesleft';
import { baseview } from '#ui/views/baseview';

const own = breakbattlemanager.instance;
const tips = tipsmanager.instance;
/** How many of the opponents stand behind the player. */
const BEHIND = 3;

function mayRefresh(): boolean {
  if (own.getRefreshes().left > 0) return true;
  tips.refuse(text(203498));
  return false;
}

/** Five opponents to choose from, and how far the player has come in the season. */
export class breakbattleview extends baseview {
  rivals_all!: rivalstage;
  tries_fights!: triesleft;
  text_rank!: Label;
  text_score!: Label;
  boxes_score!: progressboxes;
  text_overRefresh!: Label;
  btn_refresh!: Button;
  price_refresh!: pricetag;
  btn_rankaward!: Button;
  btn_shop!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_rankaward, () => tips.showBreakBattleRewardTip());
    this.onPress(this.btn_shop, () => openShop(HONOUR_SHOP));
    spendOn(this.btn_refresh, {
      allowed: mayRefresh,
      costs: () => [own.getRefreshes().cost ?? []].flat(),
      send: () => {
        const isSent = Server.BreakBattle.refresh();
        // If the servers refuse, this brings the old opponents back.
        this.renew();
        return isSent;
      },
    });
    this.renewAfter(seasons.break.end);
    this.renew();
  }

  override renew(): void {
    own.forgetRivals();
    this.redrawSoon();
    Server.BreakBattle.query();
  }

  override redraw(): void {
    const [rank, score, rivals] = [own.getRank(), own.getScore(), own.getChallengeList()];
    this.text_rank.text = rank ? text(121061, rank) : text(106015);
    this.text_score.text = text(128103) + score;
    this.rivals_all.show(rivals.slice(0, BEHIND), rivals.slice(BEHIND), { rank, score }, (one) => this.#challenge(one));
    this.tries_fights.show(own.tries);
    this.#showBoxes(score);
    const { left, cost } = own.getRefreshes();
    this.text_overRefresh.text = text(204314) + left;
    caption(this.btn_refresh, cost ? text(111040) : text(128049) + text(111040));
    this.price_refresh.show(cost);
    this.btn_refresh.node.getComponent(Sprite)!.grey = left < 1;
  }

  #showBoxes(score: number): void {
    const rows = own.getScoreReward();
    const boxes = rows.map(({ prama1: goal, isTaken }) => ({ goal, state: boxState(isTaken, goal <= score) }));
    this.boxes_score.show(score, boxes, (i) => {
      if (boxes[i].state === BOX.READY) Server.BreakBattle.rewardBox();
      else tips.showRewardPreviewTip(text(204299) + text(203983, rows[i].prama1), goodsIn(rows[i], 'reward#', 'num#'));
    });
  }

  #challenge(rival: arenaplayer): void {
    if (!rival.score) tips.refuse(text(204309));
    else {
      challenge(rival, own.getChallengeList(), own.tries, () =>
        askForRole(this, rival.roleID, (role) =>
          battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleBreak, role),
        ),
      );
    }
  }
}
