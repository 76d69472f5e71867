// What a player must not miss: it is told anew after each login until the client has confirmed it.
import { messageData } from '#server/protocol';
import { Refusal } from '#server/refusal';
import { perRole, type Role } from '#server/role';
import type { Drop } from '#ui/goods/goods';

interface Answer {
  number: number;
  /** Of its frame. */
  data: unknown[];
  /** It brought something: a client that has started anew shows that. */
  hasGoods: boolean;
}

const answers = perRole(() => ({
  last: 0,
  unheard: new Set<Answer>(),
  /** The newest by message. */
  newest: new Map<string, Answer>(),
}));

/** Thrown to refuse a request that was granted before: the client hears the old answer again. */
export class Repeat extends Refusal {}

/** Sends a message with a number, by which the client knows it when it comes again. */
export function assure(role: Role, module: string, message: string, data: unknown): void {
  const { unheard, newest } = answers(role);
  const { dropData } = data as { dropData?: readonly Drop[] };
  const answer = {
    number: ++answers(role).last,
    data: messageData(module, message, data),
    hasGoods: !!dropData?.length,
  };
  unheard.add(answer);
  newest.set(`${module}.${message}`, answer);
  role.flush();
  tell(role, answer);
}

/** Tells the newest of a kind again. False: there is none. */
export function assureAgain(role: Role, module: string, message: string): boolean {
  const answer = answers(role).newest.get(`${module}.${message}`);
  if (answer) tell(role, answer);
  return !!answer;
}

export function tellUnheard(role: Role): void {
  for (const answer of answers(role).unheard) tell(role, answer);
}

/** The client of a role has started anew: of what it asked for before only the goods matter. */
export function forgetQuestions(role: Role): void {
  const { unheard } = answers(role);
  for (const answer of unheard) if (!answer.hasGoods) unheard.delete(answer);
}

export function confirm(role: Role, number: unknown): void {
  const { unheard } = answers(role);
  for (const answer of unheard) if (answer.number === number) unheard.delete(answer);
}

const tell = (role: Role, { data, number }: Answer) => role.link?.send(data, number);
