import { text } from '#data/text';
import type { Button } from '#engine/touch/button';
import { ownLine } from '#main/ranking/ownline';
import type { rankinglist } from '#main/ranking/rankinglist';
import { arenamanager, dailyGoods } from '#modes/arena/arenamanager';
import { Server } from '#net/link/csdefmanager';
import { HONOUR_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { baseview } from '#ui/views/baseview';

const arena = arenamanager.instance;
const tips = tipsmanager.instance;

/** The arena's ranking, and the buttons for its stage, prizes and shop. */
export class arenabaseview extends baseview {
  ranking_arena!: rankinglist;
  btn_rankaward!: Button;
  btn_shop!: Button;
  btn_challenge!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_rankaward, this.#showRewards);
    this.onPress(this.btn_shop, () => openShop(HONOUR_SHOP));
    this.onPress(this.btn_challenge, () => tips.showArenaChallengeTip());
    this.redrawSoon();
    Server.Arena.getRank();
  }

  /** After a fight the stage opens again, for the next one. */
  override receive({ isBattle = false }: { isBattle?: boolean }): void {
    if (isBattle) tips.showArenaChallengeTip();
  }

  override renew(): void {
    Server.Arena.getRank();
  }

  override redraw(): void {
    const players = arena.getTopRankList();
    if (players.length) this.ranking_arena.show(players, { ...ownLine(), rank: arena.getRank().rank });
  }

  #showRewards(): void {
    const { own, next } = arena.getRewards();
    const goods = own ? dailyGoods(own) : [];
    if (!own || !next) {
      tips.showRewardPreviewTip(text(118001) + text(203987), goods);
      return;
    }
    const places = next.from === next.to ? next.from : `${next.from}~${next.to}`;
    const captions = [`${text(203994)}(${own.from}~${own.to})`, `${text(203995)}(${places})`] as const;
    tips.showArenaRewardTip(...captions, goods, dailyGoods(next));
  }
}
