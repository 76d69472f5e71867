import { BATTLE_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import type { RecruitInvitation } from '#net/link/protocol';

/** The players who have invited the player to a team and wait for his answer. */
export class recruitmanager {
  static readonly instance = new recruitmanager();

  #invitations: readonly RecruitInvitation[] = [];

  constructor() {
    onRoleEnd(() => {
      this.#invitations = [];
    });
  }

  /** In the order in which they came; another one of the same player takes its place. */
  getBeRecruited(): readonly RecruitInvitation[] {
    return this.#invitations;
  }
  addBeRecruited(invitation: RecruitInvitation): void {
    const known = this.#invitations.findIndex(({ roleId }) => roleId === invitation.roleId);
    const others = [...this.#invitations];
    others.splice(known < 0 ? others.length : known, 1, invitation);
    this.#keep(others);
  }
  deteleBeRecruited({ roleId }: Pick<RecruitInvitation, 'roleId'>): void {
    this.#keep(this.#invitations.filter((one) => one.roleId !== roleId));
  }

  #keep(invitations: readonly RecruitInvitation[]): void {
    this.#invitations = invitations;
    eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited);
  }
}
