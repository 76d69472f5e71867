import type { WaitingFlags } from '#net/link/protocol';
import type { Role } from '#server/base/role';

/** What waits for a role in each module, as its red points need it; the modules fill this register. */
export const waiting: ((role: Role) => WaitingFlags)[] = [];

export const waitingFor = (role: Role): WaitingFlags => Object.assign({}, ...waiting.map((find) => find(role)));

/** Sends a role what waits for it now. */
export const tellWaiting = (role: Role): void => role.push('Player', 'onRedPoint', waitingFor(role));
