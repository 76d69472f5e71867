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
    this.#invitations = { ...this.#invitations, [invitation.roleId]: invitation };
  }
  deteleBeRecruited({ roleId }: Pick<RecruitInvitation, 'roleId'>): void {
    const { [roleId]: _, ...others } = this.#invitations;
    this.#invitations = others;
  }
}
