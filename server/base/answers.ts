// Answers that a player must not miss: they are sent again after each login until the client has confirmed them.
import { messageData } from '#server/base/protocol';
import { Refusal } from '#server/base/refusal';
import { perRole, type Role } from '#server/base/role';

interface Answer {
  number: number;
  /** The data of its frame. */
  data: unknown[];
  /** It gave the player goods: the client still has to show them after a reload. */
  hasGoods: boolean;
  /** The client has confirmed it. */
  isHeard: boolean;
}

/** Unconfirmed answers that are kept for each role; older ones are dropped. */
const MOST = 50;

const answers = perRole(() => ({
  last: 0,
  unheard: [] as Answer[],
  /** The newest answer of each message. */
  newest: new Map<string, Answer>(),
}));

/** Thrown to refuse a request that was granted before: the client gets the old answer again. */
export class Repeat extends Refusal {}

/** Sends a message with a number, by which the client recognises it when it is sent again. */
export function assure(role: Role, module: string, message: string, data: unknown): void {
  const known = answers(role);
  const hasGoods = Object(data).dropData?.length > 0;
  const answer = { number: ++known.last, data: messageData(module, message, data), hasGoods, isHeard: false };
  known.unheard = [...known.unheard.slice(1 - MOST), answer];
  known.newest.set(`${module}.${message}`, answer);
  role.flush();
  tell(role, answer);
}

/** Sends the newest answer of this message again. False: there is none. */
export function assureAgain(role: Role, module: string, message: string): boolean {
  const answer = answers(role).newest.get(`${module}.${message}`);
  if (answer) tell(role, answer);
  return !!answer;
}

/** `isNew`: the client was reloaded, so that only answers with goods still matter. */
export function tellUnheard(role: Role, isNew: boolean): void {
  const known = answers(role);
  if (isNew) known.unheard = known.unheard.filter(({ hasGoods }) => hasGoods);
  for (const answer of known.unheard) tell(role, answer);
}

export function confirm(role: Role, heard: unknown): void {
  const known = answers(role);
  known.unheard = known.unheard.filter(({ number }) => number !== heard);
  for (const answer of known.newest.values()) answer.isHeard ||= answer.number === heard;
}

/** Cancels the newest answer of this message, unless the client has confirmed it. False: nothing to cancel. */
export function recall(role: Role, module: string, message: string): boolean {
  const known = answers(role);
  const name = `${module}.${message}`;
  const answer = known.newest.get(name);
  if (!answer || answer.isHeard) return false;
  known.newest.delete(name);
  known.unheard = known.unheard.filter((one) => one !== answer);
  return true;
}

/** Whether the client has confirmed the newest answer of this message. If so, its next request is a new one. */
export const isHeard = (role: Role, module: string, message: string): boolean =>
  answers(role).newest.get(`${module}.${message}`)?.isHeard ?? true;

const tell = (role: Role, { data, number }: Answer) => role.link?.send(data, number);
