import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import type { Requests } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';

interface Claim {
  role: string;
  module: string;
  request: string;
  values: readonly unknown[];
  /** How often it went out. */
  written: number;
}

/** Where they wait for their answers, in the order of asking: it outlives the app. */
const KEPT = 'insisted';
/** What the servers say to the result of a battle that they don't wait for, or not any more. */
const NOT_AWAITED = 'copyscene_challenge_sign';
/** Nobody answers a claim that went out so often. */
const MOST = 5;

let claims = kept();

const currentRole = () => `${logindata.instance.aUUID} ${logindata.instance.getGameServerID()}`;
const isOwn = ({ role }: Claim) => role === currentRole();
/** `callSettlement` is answered by `onSettlement`, `challenge` by `onChallenge`. */
const answerOf = ({ module, request }: Claim) =>
  `${module}.on${request.replace(/^call/, '').replace(/^./, (letter) => letter.toUpperCase())}`;

/**
 * For what must not be lost with the link or the app, like the result of a won battle: asks now, and anew after every
 * login of this role until the answer comes. False: there is no link now.
 * `insist('MainLine', 'callSettlement', stage, progress, won, kills)`
 */
export function insist<Module extends keyof Requests, Request extends keyof Requests[Module] & string>(
  module: Module,
  request: Request,
  ...values: Requests[Module][Request] extends (...given: infer Given) => unknown ? Given : never
): boolean {
  const claim = { role: currentRole(), module, request, values, written: 0 };
  claims.push(claim);
  return ask(claim);
}

/** The loading gate calls this when a role is in the game, after every login. */
export function insistAgain(): void {
  claims = claims.filter((claim) => !isOwn(claim) || claim.written < MOST);
  for (const claim of claims.filter(isOwn)) ask(claim);
}

/** Whether a refusal only means that the server had heard the first time: its new records tell what came of it. */
export function isRefusedRepeat(code: string): boolean {
  return code === NOT_AWAITED && (claims.find(isOwn)?.written ?? 0) > 1;
}

/** The server has refused something; only one answer means that it will never want the result. */
export function refused(code: string): void {
  if (code === NOT_AWAITED) forget(claims.find(isOwn));
}

function ask(claim: Claim): boolean {
  const { module, request, values } = claim;
  const senders = Server[module as keyof Requests] as Record<string, (...values: readonly unknown[]) => boolean>;
  const isWritten = senders[request](...values);
  if (isWritten) {
    claim.written++;
    // A dead link takes frames too.
    socketmanager.instance.expectAnswer();
  }
  keep();
  return isWritten;
}

function forget(claim: Claim | undefined): void {
  claims = claims.filter((one) => one !== claim);
  keep();
}

function keep(): void {
  if (claims.length) storage.set(KEPT, JSON.stringify(claims));
  else storage.remove(KEPT);
}

function kept(): Claim[] {
  try {
    return JSON.parse(storage.get(KEPT) ?? '[]');
  } catch {
    return [];
  }
}

csdefmanager.instance.heard.add((message) => {
  const claim = claims.find((one) => isOwn(one) && answerOf(one) === message);
  if (claim) forget(claim);
});
