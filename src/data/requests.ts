import { wallTime } from '#engine/time/scheduler';

/** `lost`: with its link; nobody knows whether it was heard. `ignored`: the server lives and says nothing to it. */
export type Ending = 'answered' | 'refused' | 'lost' | 'ignored';

/** Something that the game server was asked and hasn't answered. */
export class PendingRequest {
  readonly askedAt = wallTime.now;
  /** It will be asked again if it is lost: the player need not know. */
  isKept = false;
  /** Its link has gone. A new one begins with records, and they answer nothing; what is told again does. */
  isCut = false;
  /** What it may take the last of. */
  uses: readonly unknown[] = [];
  /** What its answer has begun: whoever waits for the one waits for the other. */
  readonly begun: PendingRequest[] = [];
  #ending: Ending | undefined;
  readonly #hear: ((ending: Ending) => void)[] = [];

  constructor(
    /** With its values. */
    readonly request: string,
    /** The message that answers it. */
    readonly answer: string,
  ) {}

  whenOver(hear: (ending: Ending) => void): void {
    if (this.#ending) hear(this.#ending);
    else this.#hear.push(hear);
  }

  end(ending: Ending): void {
    this.#ending = ending;
    for (const hear of this.#hear.splice(0)) hear(ending);
  }
}

let waiting: readonly PendingRequest[] = [];
/** Asked by what acts now. */
let asked: PendingRequest[] | undefined;
/** What that uses up. */
let used: unknown[] = [];
/** Whose answer is heard now. */
let answering: PendingRequest | undefined;

/** What the game server was asked. Its link tells how that ends; whoever waits for it sees that here. */
export const requests = {
  /** In the order of asking. */
  get waiting(): readonly PendingRequest[] {
    return waiting;
  },

  /** Sends a request; a press doesn't send what waits for its answer already. False: it didn't go out. */
  ask(request: string, answer: string, send: () => boolean): boolean {
    let pending = asked && waiting.find((one) => one.request === request);
    if (!pending) {
      pending = new PendingRequest(request, answer);
      if (asked) pending.uses = used;
      waiting = [...waiting, pending];
      if (!send()) {
        this.end([pending], 'lost');
        return false;
      }
    }
    asked?.push(pending);
    return true;
  },

  /** What is asked while it acts. */
  askedBy<Result>(act: () => Result): { result: Result; asked: readonly PendingRequest[] } {
    const outer = asked;
    const mine: PendingRequest[] = [];
    asked = mine;
    if (!outer) used = [];
    try {
      return { result: act(), asked: mine };
    } finally {
      asked = outer;
      asked?.push(...mine);
    }
  },

  /**
   * What acts now uses these up: goods by their ids, or whatever else stands for them. False: an earlier press does so, and
   * only its answer tells what is left and what the next one costs. Until then this one waits.
   */
  use(...things: unknown[]): boolean {
    if (!asked) return true;
    const earlier = waiting.filter(({ uses }) => uses !== used && uses.some((one) => things.includes(one)));
    asked.push(...earlier);
    used.push(...things);
    return !earlier.length;
  },

  /**
   * What acts now, or has asked for the answer that is heard now, waits for something else as well, until that is done:
   * call what comes back.
   */
  wait(): () => void {
    const pending = new PendingRequest('', '');
    (asked ?? answering?.begun)?.push(pending);
    return () => pending.end('answered');
  },

  /**
   * A message has come: it answers the first that waits for it, as soon as all have heard it. `isAssured`: it would come
   * again over another link.
   */
  answered(message: string, isAssured = false, hear = () => {}): void {
    const first = waiting.find(({ answer, isCut }) => answer === message && (isAssured || !isCut));
    const outer = answering;
    answering = first;
    try {
      hear();
    } finally {
      answering = outer;
    }
    if (first) this.end([first], 'answered');
  },

  /** Servers answer in order: a refusal is meant for the first, which is given back. */
  refused(): PendingRequest | undefined {
    const [first] = waiting;
    if (first) this.end([first], 'refused');
    return first;
  },

  /** Those of them that still wait end so. */
  end(some: readonly PendingRequest[], ending: Ending): void {
    const ended = waiting.filter((one) => some.includes(one));
    waiting = waiting.filter((one) => !ended.includes(one));
    for (const one of ended) one.end(ending);
  },
};
