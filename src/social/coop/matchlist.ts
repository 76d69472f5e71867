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

/** Who wants the player in his team, and whether strangers may ask him. */
export class matchlist extends basetip {
  lv_players!: pxlistview;
  check_friends!: Toggle;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Non_Friend_Invite, this.#tick);
    // To a no they say nothing.
    this.addEvt(BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited, this.redraw);
    // The mark follows the servers.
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
        // What the link has swallowed can be said again.
        if (ending === 'lost') return;
        forget();
        // Whoever was taken in sees with whom he is.
        if (teammanager.instance.isTeamFinish) this.hide();
      });
    }
  }
}
