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
  /** Leads the team, or has none. */
  readonly isTeamLeader: boolean;
  /** Stage that the team met for, and the newest one that the partner has cleared alone. */
  readonly mapID: number;
  readonly otherMapId: number;
  /** The roster of a battle that begins. */
  setBattleTeamData(start: { players?: Record<string, RoleDetail>; recruiter?: number }): void;
  /** The player goes, the others do, or all of them have set out: he is alone again. */
  leave(): void;
  stayBehind(): void;
  clear(): void;
  /** Asked by `leaveTeamFor`. */
  checkOtherTeamBattle(battleType: number, go: () => void): void;
}

/** Calls others into the player's team. */
interface Recruiting {
  /** Invitations that wait for an answer. */
  getBeRecruited(): readonly unknown[];
}

interface Merchant {
  /** Visits that the player may make now. */
  getCalMysteryNum(): number;
}

/**
 * What the idle map shows of features above it. Each owner sets its manager in its `register.ts`
 * (`idlemap.team = teammanager.instance`); what is missing has no place on the screen.
 */
export const idlemap: { team?: Team; recruiting?: Recruiting; merchant?: Merchant } = {};

/** Goes on at once, or when the player agreed to leave the team of another battle. */
export function leaveTeamFor(battleType: number, go: () => void): void {
  if (idlemap.team) idlemap.team.checkOtherTeamBattle(battleType, go);
  else go();
}
