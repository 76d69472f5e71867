import { BATTLE_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import type { RecruitInvitation } from '#net/link/protocol';

/** Who has invited the player to a team, and waits for an answer. */
export class recruitmanager {
  static readonly instance = new recruitmanager();

  #invitations: Readonly<Record<number, RecruitInvitation>> = {};

  constructor() {
    onRoleEnd(() => {
      this.#invitations = {};
    });
  }

  /** By role id; of each player the newest one. */
  getBeRecruited(): Readonly<Record<number, RecruitInvitation>> {
    return this.#invitations;
  }
  addBeRecruited(invitation: RecruitInvitation): void {
    this.#keep({ ...this.#invitations, [invitation.roleId]: invitation });
  }
  deteleBeRecruited({ roleId }: Pick<RecruitInvitation, 'roleId'>): void {
    const { [roleId]: _, ...others } = this.#invitations;
    this.#keep(others);
  }

  #keep(invitations: Readonly<Record<number, RecruitInvitation>>): void {
    this.#invitations = invitations;
    eventmanager.getInstance().emit(BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited);
  }
}
