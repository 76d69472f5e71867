// Calls: players ask others to join them. A call holds until it is answered, or until the
// caller's room is full, he leaves it or begins a battle.
import type { RecruitCandidate } from '#net/link/protocol';
import { assure } from '#server/base/answers';
import type { Role } from '#server/base/role';
import { perWorld } from '#server/base/world';
import { roleDetail } from '#server/player/roledetail';

interface Call {
  readonly caller: Role;
  readonly called: Role;
  readonly mapId: number;
  readonly at: number;
}

const calls = perWorld(() => new Set<Call>());
/** For so many seconds a call is sent again to a player who restarts the app. */
const FRESH = 180;

/** What a player sees of another one before they play together. */
export function looksOf(role: Role): Omit<RecruitCandidate, 'interval'> {
  const { name, power, sex, face, frame, lvl } = roleDetail(role).baseInfo;
  return { name, power, sex, face, frame, lvl };
}

/** Replaces an earlier call of this caller to the same player. */
export function call(called: Role, caller: Role, mapId: number): void {
  answerCall(called, caller);
  const one = { caller, called, mapId, at: called.world.now() };
  calls(called.world).add(one);
  tell(one);
}

function tell({ caller, called, mapId }: Call): void {
  const recruiter = { ...looksOf(caller), roleId: caller.record.roleID, mapId };
  assure(called, 'MatchRecruit', 'onBeRecruited', { recruiter });
}

/** For a player who has restarted the app. */
export function tellCalls(role: Role): void {
  for (const one of calls(role.world)) if (one.called === role && role.world.now() - one.at < FRESH) tell(one);
}

/** Ends a call. Returns its stage, or undefined if it didn't hold any more. */
export function answerCall(called: Role, caller: Role): number | undefined {
  const all = calls(called.world);
  const one = [...all].find((some) => some.called === called && some.caller === caller);
  if (one) all.delete(one);
  return one?.mapId;
}

/** Ends all calls of a caller, and tells those whom he called. */
export function withdrawCalls(caller: Role): void {
  const all = calls(caller.world);
  for (const one of all) {
    if (one.caller !== caller) continue;
    all.delete(one);
    assure(one.called, 'MatchRecruit', 'onWithdrawRecruit', { roleId: caller.record.roleID });
  }
}
