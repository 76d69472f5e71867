import type { Stage } from '#battle/mainline/levelmanager';
import { idlemap, type TeamMember } from '#battle/onhook/idlemap';
import { EQUIP_WEAPON_TYPE } from '#data/commondefine';
import { BATTLE_MSG } from '#data/events/eventdef';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { Server } from '#net/link/csdefmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { bubbleUp } from '#ui/nodes/bubbleup';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tips = tipsmanager.instance;
/** px from the middle to a seat. */
export const SEAT = 124;

/** The two players of a team stage, and their buttons. */
export class teamwork extends basecomponent {
  node_team!: Node;
  node_inteam!: Node;
  node_tips!: Node;
  btn_invite!: Button;
  btn_urge!: Button;
  btn_leave!: Button;
  btn_recruited!: Button;
  text_count!: Label;
  #stage: Stage | null = null;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_invite, () => tips.showInviteList(this.#stage?.ID, 1));
    this.onPress(this.btn_urge, () => Server.MatchRecruit.callUrgeRecruiter());
    this.onPress(this.btn_leave, () => idlemap.team?.leave());
    this.onPress(this.btn_recruited, () => tips.showMatchList());
    this.addEvt(BATTLE_MSG.BATTLE_MSG_Urge_Leader, () => bubbleUp(this.node_tips));
    this.node_tips.active = false;
  }

  show(isTeam: boolean, stage: Stage | null): void {
    const { team, recruiting } = idlemap;
    this.#stage = stage;
    this.node_team.active = isTeam;
    this.node_inteam.active = isTeam && !!team?.isTeamFinish && !team.isTeamLeader;
    const invitations = recruiting?.getBeRecruited().length ?? 0;
    this.btn_recruited.active = invitations > 0;
    this.text_count.text = invitations;
    if (!isTeam) return;
    const [first, second] = team?.roleInfoList ?? [playerdata.instance.getPlayerInfo()];
    this.#sit('hero_1', first);
    this.#sit('hero_2', second);
    this.btn_invite.active = !!recruiting && !second;
    // If nobody can be invited, the player stands in the middle.
    this.node_team.find('hero_1')!.x = recruiting || second ? -SEAT : 0;
  }

  #sit(seat: string, member: TeamMember | undefined): void {
    const hero = this.node_team.find(seat)!;
    hero.active = !!member;
    if (!member) return;
    const { name, power, lvl, sex } = member.baseInfo;
    hero.find('text_name')!.getComponent(Label)!.text = name;
    hero.find('text_power')!.getComponent(Label)!.text = commontool.instance.intToString(power);
    hero
      .find('node_model')!
      .getComponent(rolemodel)!
      .setData(lvl, sex, member.weaponType ?? EQUIP_WEAPON_TYPE.TYPE_1, member.fashion ?? []);
  }
}
