import { ask } from '#data/ask';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { ownLine } from '#main/ranking/ownline';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import { rankmanager } from '#main/ranking/rankmanager';
import { Server } from '#net/link/csdefmanager';
import { playerOf } from '#ui/people/player';
import type { PlayerAction } from '#ui/people/playeraction';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/rank/poprankview': poprankview;
  }
}

/** The ranking by praises, where nobody can be praised. */
const EXPERTS = 3;
const ranks = rankmanager.instance;

/** The rankings by power, level and praises. The player can praise others a few times a day. */
export class poprankview extends basetip {
  tabs_types!: c_uitablist;
  ranking_players!: rankinglist;
  /** Server time of the last request. */
  #asked = 0;

  override onLoad(): void {
    super.onLoad();
    const { tab } = systemmanager.instance.getSysByID(SYS_VIEW_ENUM.RANK)!;
    this.tabs_types.setTabTitleList(Object.values(tab!).map(({ sys }) => sys));
    this.tabs_types.setTabClickFunc(() => {
      this.ranking_players.lv_rows.scrollToOffset({ x: 0, y: 0 });
      this.redraw();
      this.#ask();
    });
    this.addEvt(NET_EVT.RANK_PRAISE, this.#praised);
    this.addEvt(UI_EVT.LOAD_ENTER_GAME, this.#ask);
    // Praises start anew each day.
    this.schedule(() => commontool.instance.isToday(this.#asked) || this.#ask(), 1);
    this.tabs_types.gotoTab(0);
  }

  get #type(): number {
    return this.tabs_types.getCurTabIdx() + 1;
  }

  #ask(): void {
    this.#asked = ask.serverTime();
    Server.Rank.getRank(this.#type);
  }

  #praised(): void {
    audiomanager.instance.playEffect(AudioConfig.UI_Reward);
    tipsmanager.instance.flyMsg(text(106024) + text(102078));
    this.redrawSoon();
  }

  /** Until the answer comes, the ranking stays that was shown before. */
  override redraw(): void {
    const ranking = ranks.getRankByType(this.#type);
    if (!ranking) return;
    const { rankArray, hots, myRank, praise } = ranking;
    const players = rankArray.flatMap((roleID, i): Ranked[] => {
      const entry = hots[roleID];
      return entry
        ? [{ ...playerOf({ ...entry, roleID }), rank: i + 1, action: this.#action(roleID, entry.praise) }]
        : [];
    });
    const own = players.find(({ roleID }) => roleID === ask.roleID()) ?? ownLine();
    this.ranking_players.show(players, { ...own, rank: myRank, action: this.#action(own.roleID, praise) });
  }

  #action(roleID: number, praise = 0): PlayerAction | undefined {
    const type = this.#type;
    if (type === EXPERTS) return { text: text(204288) + commontool.instance.intToString(praise) };
    if (roleID === ask.roleID()) return undefined;
    if (ranks.hasPraise(roleID)) return { text: 203981, icon: 'thumb-up' };
    const press = () => {
      if (ranks.getPraiseCount() > 0) return Server.Rank.praise(roleID, type);
      tipsmanager.instance.refuse(text(111002));
      return false;
    };
    return { text: 106024, icon: 'thumb-up', press };
  }
}
