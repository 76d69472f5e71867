import { logindata } from '#net/account/logindata';
import { csdefmanager } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';

type Answer = { [Module in keyof Messages]: `${Module}.${keyof Messages[Module] & string}` }[keyof Messages];

interface Claim {
  role: string;
  answer: Answer;
  request: () => boolean;
  /** How often it went out. */
  written: number;
}

/** Those without an answer, in the order of asking. */
let claims: Claim[] = [];

const currentRole = () => `${logindata.instance.aUUID} ${logindata.instance.getGameServerID()}`;

/**
 * For what must not be lost with the link, like the result of a won battle: asks now, and anew after every login of this
 * role until the answer or a refusal comes. False: there is no link now.
 * `insist('MainLine.onSettlement', () => Server.MainLine.callSettlement(stage, progress, won, kills))`
 */
export function insist(answer: Answer, request: () => boolean): boolean {
  const claim = { role: currentRole(), answer, request, written: 0 };
  claims.push(claim);
  return ask(claim);
}

/** The loading gate calls this when a role is in the game, after every login. */
export function insistAgain(): void {
  claims = claims.filter(({ role }) => role === currentRole());
  for (const claim of claims) ask(claim);
}

/** Whether a refusal only means that the server had heard the first time: its new records tell what came of it. */
export function isRefusedRepeat(): boolean {
  return claims.length > 0 && claims[0].written > 1;
}

function ask(claim: Claim): boolean {
  if (!claim.request()) return false;
  claim.written++;
  // A dead link takes frames too.
  socketmanager.instance.expectAnswer();
  return true;
}

csdefmanager.instance.heard.add((message) => {
  const answered = claims.findIndex(({ answer }) => answer === message || message === 'ErrorCode.onErrorCode');
  if (answered >= 0) claims.splice(answered, 1);
});
