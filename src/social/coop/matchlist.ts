import { gathermanager } from '#battle/entry/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { BATTLE_MSG } from '#data/events/eventdef';
import { requests } from '#data/requests';
import type { Toggle } from '#engine/touch/toggle';
import { Server } from '#net/link/csdefmanager';
import type { RecruitInvitation } from '#net/link/protocol';
import { matchcell } from '#social/coop/matchcell';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { threesomemanager } from '#social/coop/threesomemanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/matchlist': matchlist;
  }
}

const recruits = recruitmanager.instance;

/** Where an invitation leads. */
function placeOf(mapId: number): string {
  const stage = levelmanager.instance.getMapCfgData(mapId);
  if (stage) return `精英·第${stage.chapter}章·第${stage.map}关`;
  const level = threesomemanager.instance.getMapCfgData(mapId);
  return level ? `三人组队·${level.mapName}` : '未知';
}

/** The invitations to other players' teams, and whether strangers may send any. */
export class matchlist extends basetip {
  lv_players!: pxlistview;
  check_friends!: Toggle;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Non_Friend_Invite, this.#tick);
    // The servers don't answer a refusal, but the list changes.
    this.addEvt(BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited, this.redraw);
    // The tick shows what the servers have stored: a press alone doesn't change it.
    this.check_friends.onClick(() => {
      const nonFriend = this.#isForFriends ? 1 : 0;
      this.#tick();
      Server.MatchRecruit.callModifySetting({ nonFriend });
    }, this);
    this.#tick();
    this.redraw();
  }

  get #isForFriends(): boolean {
    return gathermanager.instance.getMatchSetting().setting.nonFriend === 0;
  }
  #tick(): void {
    this.check_friends.checked = this.#isForFriends;
  }

  override redraw(): void {
    const invitations = recruits.getBeRecruited();
    if (!invitations.length) this.hide();
    this.lv_players.show(invitations, matchcell, (cell, one) =>
      cell.setData(one, placeOf(one.mapId), (answer) => this.#answer(one, answer)),
    );
  }

  #answer(invitation: RecruitInvitation, answer: 0 | 1): void {
    const { asked } = requests.askedBy(() => Server.MatchRecruit.callAnswerRecruit(answer, invitation.roleId));
    const forget = () => recruits.deteleBeRecruited(invitation);
    if (!answer) forget();
    for (const yes of asked) {
      yes.whenOver((ending) => {
        // The answer was lost with the link: the player can press again.
        if (ending === 'lost') return;
        forget();
        // The player has joined a team, which another screen shows.
        if (teammanager.instance.isTeamFinish) this.hide();
      });
    }
  }
}
