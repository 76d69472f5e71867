import type { RoleDetail } from '#net/link/protocol';

/** A player in a team or battle; the weapon is that of its first slot. */
export interface TeamMember extends RoleDetail {
  roleId: number;
  weaponType?: number;
  weaponSkillID?: number;
}

interface Team {
  /** The leader first. */
  readonly roleInfoList: readonly TeamMember[];
  /** There is more than one member. */
  readonly isTeamFinish: boolean;
  /** The player leads the team, or has none. */
  readonly isTeamLeader: boolean;
  /** Stage that the team met for, and the newest one that the partner has cleared alone. */
  readonly mapID: number;
  readonly otherMapId: number;
  /** The roster of a battle that begins. */
  setBattleTeamData(start: { players?: Record<string, RoleDetail>; recruiter?: number }): void;
  /** The player is alone again: he leaves, the others go without him, or all of them go into a battle. */
  leave(): void;
  stayBehind(): void;
  clear(): void;
  /** Asked by `leaveTeamFor`. */
  checkOtherTeamBattle(battleType: number, go: () => void): void;
}

interface Recruiting {
  /** Invitations that wait for an answer. */
  getBeRecruited(): readonly unknown[];
}

interface Merchant {
  /** Visits that the player may make now. */
  getCalMysteryNum(): number;
}

/**
 * What the idle map needs from features on higher floors. Each of them sets its manager in its `register.ts`
 * (`idlemap.team = teammanager.instance`); what isn't set isn't shown.
 */
export const idlemap: { team?: Team; recruiting?: Recruiting; merchant?: Merchant } = {};

/** Calls `go` at once, or when the player has agreed to leave the team of another battle. */
export function leaveTeamFor(battleType: number, go: () => void): void {
  if (idlemap.team) idlemap.team.checkOtherTeamBattle(battleType, go);
  else go();
}
