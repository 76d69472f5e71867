import { eventmanager } from '#data/events/eventmanager';
import { type PendingRequest, requests } from '#data/requests';
import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import type { Requests } from '#net/link/protocol';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';

/**
 * What a refusal means for what was claimed: it never comes; the servers had heard of it before, and their records tell
 * what came of it; it is claimed again after the next login.
 */
export type Refusal = 'never' | 'before' | 'again';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    CLAIM_REFUSED: [Refusal];
  }
}

interface Claim {
  module: string;
  request: string;
  values: readonly unknown[];
  /** The message that answers it, once it has gone out, and how often it has. */
  answer?: string;
  written: number;
}

/** What the servers say to the result of a battle that they don't wait for, or not any more. */
const NOT_AWAITED = 'copyscene_challenge_sign';
/** Nobody answers a claim that went out so often; fewer a bad link may have swallowed, one after the other. */
const MOST = 20;

/** Those of a role that wait for their answers, in the order of asking; the device keeps them longer than the app runs. */
const own = { place: '', claims: [] as readonly Claim[] };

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
  const claim = { module, request, values, written: 0 };
  keep([...claims(), claim]);
  return ask(claim);
}

/** How many such claims have no answer yet: what they use up the servers' records may not count. */
export const claimed = <Module extends keyof Requests>(module: Module, request: keyof Requests[Module]): number =>
  claims().filter((one) => one.module === module && one.request === request).length;

/**
 * After every login of a role. What has never gone out goes before anything that the player asks now, like another battle;
 * the rest once he has heard what the servers had to say.
 */
export function insistAgain(): void {
  keep(claims().filter(({ module, request, written }) => written < MOST && senderOf(module, request)));
  const repeats = claims().filter(({ written }) => written);
  for (const claim of claims()) if (!repeats.includes(claim)) ask(claim);
  socketmanager.instance.entered(() => {
    for (const claim of repeats) if (claims().includes(claim)) ask(claim);
  });
}

/** The servers have refused a request. True: it was a claim that went out again by itself, so that nobody waits for a word. */
export function isRepeatRefused(refused: PendingRequest | undefined, code: string): boolean {
  const claim = refused && claims().find(({ answer }) => answer === refused.answer);
  if (!claim) return false;
  const isRepeat = claim.written > 1;
  const isOver = code === NOT_AWAITED;
  if (isOver) forget(claim);
  eventmanager.getInstance().emit('CLAIM_REFUSED', !isOver ? 'again' : isRepeat ? 'before' : 'never');
  return isRepeat;
}

function ask(claim: Claim): boolean {
  if (socketmanager.instance.netStatus !== kSocketNetStatusOk) return false;
  const { module, request, values } = claim;
  const [pending] = requests.askedBy(() => senderOf(module, request)?.(...values)).asked;
  if (!pending) return false;
  pending.isKept = true;
  claim.answer = pending.answer;
  claim.written++;
  keep(claims());
  return true;
}

function senderOf(module: string, request: string): ((...values: readonly unknown[]) => boolean) | undefined {
  return (Server as unknown as Record<string, Record<string, () => boolean>>)[module]?.[request];
}

function claims(): readonly Claim[] {
  const place = `insisted ${logindata.instance.aUUID} ${logindata.instance.getGameServerID()}`;
  if (own.place !== place) Object.assign(own, { place, claims: read(place) });
  return own.claims;
}

function read(place: string): Claim[] {
  try {
    const kept = JSON.parse(storage.get(place) ?? '[]');
    return Array.isArray(kept) ? kept.filter((one) => Array.isArray(one?.values)) : [];
  } catch {
    return [];
  }
}

function keep(some: readonly Claim[]): void {
  own.claims = some;
  if (some.length) storage.set(own.place, JSON.stringify(some));
  else storage.remove(own.place);
}

function forget(claim: Claim): void {
  keep(claims().filter((one) => one !== claim));
}

csdefmanager.instance.heard.add((message) => {
  const claim = claims().find(({ answer }) => answer === message);
  if (claim) forget(claim);
});
