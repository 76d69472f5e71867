import { wallTime } from '#engine/time/scheduler';

/** `lost`: the link broke; the server may have got the request. `ignored`: the server is alive but doesn't answer. */
export type Ending = 'answered' | 'refused' | 'lost' | 'ignored';

/** A request that the game server hasn't answered yet. */
export class PendingRequest {
  readonly askedAt = wallTime.now;
  /** If it is lost, it is sent again by itself: the player needs no message. */
  isKept = false;
  /** Its link is gone. New records after a reconnect don't answer it, only a message that the server sends again. */
  isCut = false;
  /** What it uses up, see `requests.use`. */
  uses: readonly unknown[] = [];
  /** Started by its answer: buttons that wait for this request wait for these, too. */
  readonly begun: PendingRequest[] = [];
  #ending: Ending | undefined;
  readonly #hear: ((ending: Ending) => void)[] = [];

  constructor(
    /** Its name with its values. */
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
/** Requests of the action that runs now. */
let asked: PendingRequest[] | undefined;
/** What this action uses up. */
let used: unknown[] = [];
/** The request whose answer the listeners are getting now. */
let answering: PendingRequest | undefined;

/** The requests to the game server. The link reports here how they end; buttons and screens wait for that. */
export const requests = {
  /** The oldest first. */
  get waiting(): readonly PendingRequest[] {
    return waiting;
  },

  /** Sends a request, unless a press repeats one that still waits for its answer. False: it couldn't be sent. */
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

  /** Runs `act` and also returns the requests that it has to wait for. */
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
   * Says what the running action uses up: goods by their ids, or other values that stand for them. False: an earlier
   * request uses the same. Only its answer tells what is left and what the next one costs, so the button waits for it.
   */
  use(...things: unknown[]): boolean {
    if (!asked) return true;
    const earlier = waiting.filter(({ uses }) => uses !== used && uses.some((one) => things.includes(one)));
    asked.push(...earlier);
    used.push(...things);
    return !earlier.length;
  },

  /**
   * Makes the running action wait for something else as well, like a popup that loads; or, while an answer is handled,
   * the action that sent the request. Call the returned function when that is done.
   */
  wait(): () => void {
    const pending = new PendingRequest('', '');
    (asked ?? answering?.begun)?.push(pending);
    return () => pending.end('answered');
  },

  /**
   * A message has come. `hear` passes it to its listeners; after that the oldest request that waits for it is answered.
   * `isAssured`: the server sends this message again after a reconnect, until the client has confirmed it.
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

  /** Servers answer in order, so a refusal belongs to the oldest request. Returns that request. */
  refused(): PendingRequest | undefined {
    const [first] = waiting;
    if (first) this.end([first], 'refused');
    return first;
  },

  /** Ends those of them that still wait. */
  end(some: readonly PendingRequest[], ending: Ending): void {
    const ended = waiting.filter((one) => some.includes(one));
    waiting = waiting.filter((one) => !ended.includes(one));
    for (const one of ended) one.end(ending);
  },
};
