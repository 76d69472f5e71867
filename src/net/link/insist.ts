import { eventmanager } from '#data/events/eventmanager';
import { type PendingRequest, requests } from '#data/requests';
import { storage } from '#engine/platform/storage';
import { logindata } from '#net/account/logindata';
import { csdefmanager, Server } from '#net/link/csdefmanager';
import type { Requests } from '#net/link/protocol';
import { kSocketNetStatusOk, socketmanager } from '#net/link/socketmanager';

/**
 * What a refusal means for a claim. never: it isn't granted. before: the server had handled it already, its records
 * hold the result. again: it is sent again after the next login.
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
  /** The message that answers it, known once it was sent; and how often it was sent. */
  answer?: string;
  written: number;
}

/** Error code for the result of a battle that the servers don't expect, or no longer. */
const NOT_AWAITED = 'copyscene_challenge_sign';
/** A claim that was sent so often without an answer is given up. Fewer tries can be lost to a bad connection. */
const MOST = 20;

/** The current role's claims without an answer, oldest first; also saved on the device, under `place`. */
const own = { place: '', claims: [] as readonly Claim[] };

/**
 * Sends a request that must not be lost, like the result of a won battle: now, and again after every login of this role
 * until the answer comes. Returns false if there is no connection now.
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

/** Number of such claims without an answer: the servers' records may not include yet what they use up. */
export const claimed = <Module extends keyof Requests>(module: Module, request: keyof Requests[Module]): number =>
  claims().filter((one) => one.module === module && one.request === request).length;

/**
 * Called after every login of a role. Claims that were never sent go out first, before new requests of the player, like
 * another battle. The others wait for the server's first messages, which may answer them.
 */
export function insistAgain(): void {
  keep(claims().filter(({ module, request, written }) => written < MOST && senderOf(module, request)));
  const repeats = claims().filter(({ written }) => written);
  for (const claim of claims()) if (!repeats.includes(claim)) ask(claim);
  socketmanager.instance.entered(() => {
    for (const claim of repeats) if (claims().includes(claim)) ask(claim);
  });
}

/** The servers have refused a request. True: it was a claim sent again by itself, so the player needs no message. */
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
