// What a player must not miss: it is told again after each login until the client has confirmed it.
import { messageData } from '#server/base/protocol';
import { Refusal } from '#server/base/refusal';
import { perRole, type Role } from '#server/base/role';

interface Answer {
  number: number;
  /** Of its frame. */
  data: unknown[];
  /** It brought something: a client that has started anew shows that. */
  hasGoods: boolean;
  /** The client has confirmed it. */
  isHeard: boolean;
}

/** Kept at a time: a client that confirms nothing doesn't care. */
const MOST = 50;

const answers = perRole(() => ({
  last: 0,
  unheard: [] as Answer[],
  /** The newest by message. */
  newest: new Map<string, Answer>(),
}));

/** Thrown to refuse a request that was granted before: the client hears the old answer again. */
export class Repeat extends Refusal {}

/** Sends a message with a number, by which the client knows it when it comes again. */
export function assure(role: Role, module: string, message: string, data: unknown): void {
  const known = answers(role);
  const hasGoods = Object(data).dropData?.length > 0;
  const answer = { number: ++known.last, data: messageData(module, message, data), hasGoods, isHeard: false };
  known.unheard = [...known.unheard.slice(1 - MOST), answer];
  known.newest.set(`${module}.${message}`, answer);
  role.flush();
  tell(role, answer);
}

/** Tells the newest of a kind again. False: there is none. */
export function assureAgain(role: Role, module: string, message: string): boolean {
  const answer = answers(role).newest.get(`${module}.${message}`);
  if (answer) tell(role, answer);
  return !!answer;
}

/** `isNew`: the client has started anew, so that of what it had asked for only the goods matter. */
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

/** What a role hasn't heard of a kind it needn't hear any more. False: it has heard it. */
export function recall(role: Role, module: string, message: string): boolean {
  const known = answers(role);
  const name = `${module}.${message}`;
  const answer = known.newest.get(name);
  if (!answer || answer.isHeard) return false;
  known.newest.delete(name);
  known.unheard = known.unheard.filter((one) => one !== answer);
  return true;
}

/** Whether nothing of a kind waits to be heard: then the client doesn't ask for the same again. */
export const isHeard = (role: Role, module: string, message: string): boolean =>
  answers(role).newest.get(`${module}.${message}`)?.isHeard ?? true;

const tell = (role: Role, { data, number }: Answer) => role.link?.send(data, number);
