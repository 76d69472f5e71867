import { activitypage } from '#activity/hub/activitypage';
import { levelmanager } from '#battle/mainline/levelmanager';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { ownLine } from '#main/ranking/ownline';
import { serverName } from '#main/ranking/servername';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, ThemeRanking } from '#net/link/protocol';
import type { pxlistview } from '#ui/lists/pxlistview';
import { playerOf } from '#ui/people/player';
import { type PlayerLine, playerrow } from '#ui/people/playerrow';
import type { clock } from '#ui/rewards/clock';
import { goodsIn } from '#ui/rewards/columns';
import { phaseTime } from '#ui/rewards/timeleft';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Kind of activity that ranks the players of all servers; the other kind ranks only those of the player's own. */
const GLOBAL = 300;
/** `condType` of rankings by the furthest stage. */
const STAGES = 102;

interface PlaceRow {
  condType: number;
  desc: string;
  rankMin: number;
  rankMax: number;
}

/** The ranking of a theme, and the rewards for its places, which come by letter at the end. */
export class themerank extends activitypage<PlaceRow> {
  clock_time!: clock;
  lv_rows!: pxlistview;
  node_own!: Node;
  text_norows!: Label;
  btn_go!: Button;

  override setViewInfo(record: ActivityControlRecord): void {
    super.setViewInfo(record);
    const event = record.tp === GLOBAL ? NET_EVT.THEME_ACTIVITY_GLOBAL_GETRANK : NET_EVT.THEME_ACTIVITY_GETRANK;
    this.addEvt(`${event}${this.#type}`, this.#show);
    this.clock_time.show(() => phaseTime(this.viewInfo));
    this.onPress(this.btn_go, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM, { from: 'btm' }));
  }

  /** Asks for the ranking each time the page is opened; in the next frame, when its activity is set. */
  override onEnable(): void {
    super.onEnable();
    this.once(() => this.renew(), 0);
  }

  override renew(): void {
    const { getRank, getGlobalRank } = Server.ThemeAct;
    if (this.node.live) (this.viewInfo.tp === GLOBAL ? getGlobalRank : getRank)(this.#type);
  }

  /** The page is filled by the answer to `renew`. */
  override updateView(): void {}

  get #type(): number {
    return this.rows[0].condType;
  }

  /** What a row shows for a place: how far the player there is, and the reward. */
  #line(rank: number, power: number, stage: number): Pick<PlayerLine, 'rank' | 'value' | 'label' | 'goods'> {
    const row = this.rows.find(({ rankMin, rankMax }) => rankMin <= rank && rank <= rankMax);
    const value = this.#type === STAGES ? stageName(stage) : power;
    return { rank, value, label: this.rows[0].desc, goods: row ? goodsIn(row) : [] };
  }

  #show({ rankArray, hots, myRank = -1, myScore, myMapMaxID }: ThemeRanking): void {
    const players = rankArray.flatMap((roleID, i) => {
      const one = hots[roleID];
      if (!one) return [];
      const line = this.#line(i + 1, one.power, one.mapMaxID);
      return [{ ...playerOf({ ...one, roleID }), note: serverName(one.svrID), ...line }];
    });
    this.lv_rows.show(players, playerrow, (row, player) => row.setData(player));
    this.text_norows.node.active = !players.length;
    if (myRank < 0) return;
    this.node_own.active = true;
    const place = this.#line(myRank, myScore, myMapMaxID);
    this.node_own.getComponent(playerrow)!.setData({ ...ownLine(), note: '', ...place });
  }
}

function stageName(id: number): string {
  const stage = levelmanager.instance.getMapCfgData(id);
  return stage ? `${stage.chapterName}(${stage.chapter}-${stage.map})` : text(423016);
}
