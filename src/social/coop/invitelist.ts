import { isForThree } from '#battle/world/gatherdefine';
import { BATTLE_MSG } from '#data/events/eventdef';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { wallTime } from '#engine/time/scheduler';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { RecruitCandidate } from '#net/link/protocol';
import { LIST } from '#social/coop/messages';
import { teammanager } from '#social/coop/teammanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { playerOf } from '#ui/people/player';
import { type PlayerLine, playerrow } from '#ui/people/playerrow';
import { basetip } from '#ui/popups/basetip';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/inviteList': invitelist;
  }
}

interface Wanted {
  /** The stage that the team is for. */
  mapid?: number;
  /** 1: a stage of the main line, 2: a level for three. */
  type: number;
}

/** Seconds until the same player can be asked again. */
const PAUSE = 59;
const TABS = [LIST.FRIENDS, LIST.ONLINE];
const tool = commontool.instance;

/** Friends and players who are online: the player invites them to his team until it is complete. */
export class invitelist extends basetip {
  tabs_lists!: c_uitablist;
  lv_players!: pxlistview;
  text_nobody!: Label;
  btn_all!: Button;
  btn_refresh!: Button;
  #wanted: Wanted = { type: 1 };
  /** By the kind of list. */
  readonly #lists: Partial<Record<LIST, readonly (RecruitCandidate & { id: number })[]>> = {};
  /** When each can be asked again, in wall seconds. */
  readonly #asked = new Map<number, number>();

  override onLoad(): void {
    super.onLoad();
    this.tabs_lists.setTabTitleList(['我的好友', '在线玩家']);
    this.tabs_lists.setTabClickFunc(() => this.redraw());
    this.tabs_lists.gotoTab(0);
    this.onPress(this.btn_all, this.#askAll);
    this.onPress(this.btn_refresh, () => Server.MatchRecruit.callGetOnlineList(this.#mapID, this.#wanted.type));
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Get_PlayerList, ({ type, matchList = {}, order }) => {
      const ids = order ?? Object.keys(matchList).map(Number);
      this.#lists[type] = ids.map((id) => ({ ...matchList[id], id }));
      for (const id of ids) this.#asked.delete(id);
      this.redraw();
    });
    this.addEvt(BATTLE_MSG.BATTLE_MSG_IN_ROOM, () => {
      if (teammanager.instance.roleInfoList.length === (isForThree(this.#mapID) ? 3 : 2)) this.hide();
    });
    this.schedule(() => this.#asked.size && this.redraw(), 1);
  }

  override receive(wanted: Wanted): void {
    this.#wanted = wanted;
    this.renew();
  }

  override renew(): void {
    Server.MatchRecruit.callGetFriendList(this.#mapID, this.#wanted.type);
    Server.MatchRecruit.callGetOnlineList(this.#mapID, this.#wanted.type);
  }

  get #mapID(): number {
    return this.#wanted.mapid ?? 0;
  }
  get #list(): LIST {
    return TABS[this.tabs_lists.getCurTabIdx()];
  }

  override redraw(): void {
    const players = this.#lists[this.#list];
    this.btn_refresh.node.active = this.#list === LIST.ONLINE;
    this.text_nobody.text = this.#list === LIST.ONLINE ? '暂无在线玩家' : '暂无好友';
    this.text_nobody.node.active = players?.length === 0;
    this.lv_players.show(players ?? [], playerrow, (row, player) => row.setData(this.#lineOf(player)));
  }

  #lineOf(player: RecruitCandidate & { id: number }): PlayerLine {
    const { id, interval } = player;
    const isOnline = !tool.isPlayerOffline(interval);
    const left = this.#leftOf(id);
    return {
      ...playerOf({ ...player, ID: id }),
      isOnline,
      note: isOnline ? text(111020) : tool.getOfflineFormatString(interval),
      action: left ? { text: `${left}秒`, isOff: true } : { text: '邀请', press: () => this.#ask([id]) },
    };
  }

  #leftOf(id: number): number {
    return Math.max(0, Math.round((this.#asked.get(id) ?? 0) - wallTime.now));
  }

  #ask(ids: readonly number[]): void {
    if (!Server.MatchRecruit.callRecruit(this.#mapID, this.#wanted.type, [...ids])) return;
    for (const id of ids) this.#asked.set(id, wallTime.now + PAUSE);
    this.redraw();
  }

  #askAll(): void {
    const ids = (this.#lists[this.#list] ?? []).map(({ id }) => id).filter((id) => !this.#leftOf(id));
    if (ids.length) this.#ask(ids);
  }
}
