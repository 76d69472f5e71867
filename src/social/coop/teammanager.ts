import { battleMode } from '#battle/entry/battlemode';
import type { GatherStart } from '#battle/entry/gatherstart';
import type { TeamMember } from '#battle/onhook/idlemap';
import { GATHER_BATTLE_TYPE, isForThree } from '#battle/world/gatherdefine';
import { BATTLE_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { initAttr } from '#heroes/power/attributes';
import { playerdata } from '#main/player/playerdata';
import { insist } from '#net/link/insist';
import type { RecruitAnswer, RoleDetail } from '#net/link/protocol';
import { BATTLE_OF_THREE } from '#social/coop/battletype';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { 主线关卡 } = GATHER_BATTLE_TYPE;
const WEAPON_SLOT = 1;

const tips = tipsmanager.instance;
const player = playerdata.instance;

/** The players in the player's room. Once their battle has begun he is alone again. */
export class teammanager {
  static readonly instance = new teammanager();

  #members: TeamMember[] = [];
  /** The room's recruiter, 0 before the first room. */
  leaderID = 0;
  /** The stage that the room is for, and the newest one that the partner has cleared alone. */
  mapID = 0;
  otherMapId = 0;
  /** Changes whenever the player enters or leaves a room. */
  roomID = 0;

  constructor() {
    onRoleEnd(() => {
      this.clear();
      this.leaderID = 0;
    });
  }

  /** The leader first; without a team, the player alone as he is now. */
  get roleInfoList(): readonly TeamMember[] {
    return this.#members.length ? this.#members : [armed(player.getPlayerInfo())];
  }
  getRoleInfoByRoleID(roleID: number): TeamMember | undefined {
    return this.roleInfoList.find(({ baseInfo }) => baseInfo.roleID === roleID);
  }
  get isTeamLeader(): boolean {
    return !this.leaderID || this.leaderID === player.getRoleID();
  }
  get battleType(): number {
    return isForThree(this.mapID) ? BATTLE_OF_THREE : 主线关卡;
  }
  /** Whether somebody else is in the team. */
  get isTeamFinish(): boolean {
    return this.#members.length > 1;
  }

  // --- members

  /** The answer to an invitation: a room, or none. */
  setTeamUpData({ recruiter = 0, roleInfo, mapId = 0, mainLine, agree }: RecruitAnswer): void {
    this.clear();
    if (!roleInfo) {
      if (agree === 1) tips.flyMsg('加入失败！');
      return;
    }
    this.leaderID = recruiter;
    this.#setMembers(roleInfo, recruiter);
    this.otherMapId = mainLine?.last ?? 0;
    this.mapID = mapId;
  }

  /** The players of a battle that begins; a battle for one changes nothing. */
  setBattleTeamData({ players, recruiter }: Pick<GatherStart, 'players' | 'recruiter'>): void {
    if (players) this.#setMembers(players, recruiter);
  }

  #setMembers(players: Record<string, RoleDetail>, leader?: number): void {
    this.#members = Object.entries(players)
      .map(([id, record]) => armed({ ...record, roleId: Number(id), attr: record.attr && initAttr(record.attr) }))
      .sort((a, b) => Number(b.roleId === leader) - Number(a.roleId === leader));
  }

  /** The player is alone at once, before the servers have answered, or even received it. */
  leave(): void {
    insist('MatchRecruit', 'callLeaveRecruit');
    this.clear();
    eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_Leave_ROOM);
  }

  /** The others have set out without the player. */
  stayBehind(): void {
    this.clear();
    tips.flyMsg('队友已经出发了');
  }

  /** The player is alone again. */
  clear(): void {
    this.#members = [];
    this.roomID++;
    this.leaderID = player.getRoleID();
    this.mapID = 0;
    this.otherMapId = 0;
  }

  // --- other battles

  /** A battle of another kind breaks the room: the player is asked first. */
  checkOtherTeamBattle(type: number, goAhead: () => void): void {
    if (!this.isTeamFinish || this.battleType === type) {
      goAhead();
      return;
    }
    const answer = (button: number) => {
      if (button !== 1) return;
      this.leave();
      goAhead();
    };
    const question = `正在${battleMode(this.battleType)?.name}副本组队中，进行其他副本战斗将请离队伍，是否继续？`;
    tips.showConfirm(answer, text(108008), question, text(101295), text(101294), 1, false);
  }
}

/** Adds the type and the skill of the weapon that the member wears. */
function armed(member: TeamMember): TeamMember {
  const weapon = member.equip?.[member.equipSlot?.[WEAPON_SLOT]?.equipID ?? 0];
  const { weaponType, weaponSkillID } = clientdb.instance.getData('equip')?.[weapon?.id ?? 0] ?? {};
  return { ...member, weaponType, weaponSkillID };
}
