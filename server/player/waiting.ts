import type { WaitingFlags } from '#net/link/protocol';
import type { Role } from '#server/base/role';

/** What waits for a role in a module, as its red points count it; the modules fill this register. */
export const waiting: ((role: Role) => WaitingFlags)[] = [];

export const waitingFor = (role: Role): WaitingFlags => Object.assign({}, ...waiting.map((find) => find(role)));

/** Tells a role that something waits, or no more. */
export const tellWaiting = (role: Role): void => role.push('Player', 'onRedPoint', waitingFor(role));
