import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { DAILY, onlinebattlemanager, SEASON } from '#modes/onlinebattle/onlinebattlemanager';
import type { Goods } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onlinebattle/onlinebattlerewardtip': onlinebattlerewardtip;
  }
}

const online = onlinebattlemanager.instance;

/** What the player's score pays every day and at the season's end. */
export class onlinebattlerewardtip extends basetip {
  clock_day!: clock;
  text_rank!: Label;
  lv_daily!: goodslist;
  lv_season!: goodslist;

  override onLoad(): void {
    super.onLoad();
    this.clock_day.show(() => text(204112) + commontool.instance.getTimeTo24());
    this.redrawSoon();
  }

  override redraw(): void {
    const [rank, score] = [online.getOnlineBattleDB('rank'), online.getOnlineBattleDB('score')];
    this.text_rank.text = `${text(204130)} ${score}   ${text(204111)}${rank || text(204103)}`;
    this.lv_daily.showGoods(goodsOf(DAILY));
    this.lv_season.showGoods(goodsOf(SEASON));
  }
}

const goodsOf = (type: number): Goods[] => goodsIn(online.getReward(type), 'reward#', 'num#');
