// Who would like whom to come along: a call stands until its answer, or until its caller has no place left.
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
/** Seconds after which a call needn't be told to who starts the app anew. */
const FRESH = 180;

/** What a player sees of another one before they play together. */
export function looksOf(role: Role): Omit<RecruitCandidate, 'interval'> {
  const { name, power, sex, face, frame, lvl } = roleDetail(role).baseInfo;
  return { name, power, sex, face, frame, lvl };
}

/** A new call takes the place of the last one. */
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

/** To who has started the app anew. */
export function tellCalls(role: Role): void {
  for (const one of calls(role.world)) if (one.called === role && role.world.now() - one.at < FRESH) tell(one);
}

/** A call is over. Gives the stage that it was for, if it still stood. */
export function answerCall(called: Role, caller: Role): number | undefined {
  const all = calls(called.world);
  const one = [...all].find((some) => some.called === called && some.caller === caller);
  if (one) all.delete(one);
  return one?.mapId;
}

/** He needs nobody any more. */
export function withdrawCalls(caller: Role): void {
  const all = calls(caller.world);
  for (const one of all) {
    if (one.caller !== caller) continue;
    all.delete(one);
    assure(one.called, 'MatchRecruit', 'onWithdrawRecruit', { roleId: caller.record.roleID });
  }
}
