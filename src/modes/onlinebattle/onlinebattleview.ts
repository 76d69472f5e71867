import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { ownLine } from '#main/ranking/ownline';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import type { arenaplayer } from '#modes/duels/arenaplayer';
import { seasons } from '#modes/duels/season';
import { onlinebattlemanager, TEAMS } from '#modes/onlinebattle/onlinebattlemanager';
import { Server } from '#net/link/csdefmanager';
import { HONOUR_SHOP } from '#shop/goods/shopmanager';
import { openShop } from '#shop/shops/openshop';
import { showRedPoint } from '#ui/nodes/redpoint';
import { powerText } from '#ui/people/powertext';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { clock } from '#ui/rewards/clock';
import { baseview } from '#ui/views/baseview';

const online = onlinebattlemanager.instance;
const tips = tipsmanager.instance;

/** A line of the ranking shows the player's points. */
const lineOf = (player: arenaplayer): Ranked => ({
  ...player,
  label: '积分',
  value: player.score,
  note: powerText(player.power),
});

/** The season's ranking, what it brings every day, and the buttons for teams, prizes and opponents. */
export class onlinebattleview extends baseview {
  ranking_season!: rankinglist;
  clock_season!: clock;
  text_num1!: Label;
  text_num2!: Label;
  btn_get!: Button;
  btn_raward!: Button;
  btn_record!: Button;
  btn_group!: Button;
  btn_shop!: Button;
  btn_challenge!: Button;
  override covers = true;

  override onLoad(): void {
    super.onLoad();
    this.clock_season.show(seasons.online.tell);
    this.onPress(this.btn_get, () => Server.OnlineBattle.reward());
    this.onPress(this.btn_raward, () => tips.showOnlineBattleRewardTip());
    this.onPress(this.btn_record, () => tips.showOnlineBattleRecordTip());
    this.onPress(this.btn_group, () => tips.showOnlineBattleTeamTip());
    this.onPress(this.btn_shop, () => openShop(HONOUR_SHOP));
    this.onPress(this.btn_challenge, this.#challenge);
    this.redrawSoon();
    this.renewAfter(seasons.online.end);
    this.renew();
  }

  /** After a fight the opponents open again, for the next one. */
  override receive({ isBattle = false }: { isBattle?: boolean }): void {
    if (isBattle) tips.showOnlineBattleChallengeTip();
  }

  override renew(): void {
    Server.Player.getArenaInfo();
    Server.OnlineBattle.query();
  }

  override redraw(): void {
    const [score, rank, currency] = (['score', 'rank', 'currency'] as const).map((key) =>
      online.getOnlineBattleDB(key),
    );
    const most = setting('serverpvp_reward_num_origin_max');
    // The hero fights in every team, so he is in the sum three times.
    const power = online.calculatePowerByFormation() / TEAMS.length;
    this.ranking_season.show(online.getRankListDB().map(lineOf), lineOf({ ...ownLine(), power, score, rank }));
    this.text_num1.text = text(204109, Math.floor(score / 10));
    this.text_num2.text = `${currency}/${most}`;
    this.btn_get.active = currency > 0;
    showRedPoint(this.btn_get.node, [46, 26], currency >= most / 2);
  }

  #challenge(): void {
    if (!seasons.online.isOn()) tips.refuse(text(204129));
    else if (online.isManned()) tips.showOnlineBattleChallengeTip();
    else {
      tips.refuse(text(204107));
      tips.showOnlineBattleTeamTip();
    }
  }
}
