import type { WebSocket } from 'ws';
import { perRole, type Role } from '#server/base/role';
import type { World } from '#server/base/world';
import { hearFrames } from '#server/link/frames';
import {
  frameOf,
  historyOf,
  type Line,
  type Listener,
  LOCAL,
  listeners,
  mayHear,
  maySpeak,
  say,
  WORLD,
} from '#server/social/chat';
import { answer, keepTalking, recall } from '#server/social/talk';

const [HEART, LOGIN] = [11, 100];
/** How many lines a player may send, and within how many seconds, over all his links together. */
const [MOST, WITHIN] = [5, 10];
/** Clients send heartbeats less than this many seconds apart only while the player looks at the chat. */
const WATCHED = 30;

/** Times of his last lines. */
const said = perRole((): number[] => []);

interface Frame {
  msgType: unknown;
  senderID: unknown;
  message: unknown;
  /** Only in a login: the token with which the sender's client logged in to the game. */
  sign: unknown;
}

/** One client's link to the chat server. */
export class ChatLink implements Listener {
  role?: Role;
  /** Times of the last two heartbeats. */
  #hearts = [-Infinity, 0];

  constructor(
    readonly world: World,
    readonly socket: WebSocket,
  ) {
    listeners(world).add(this);
    hearFrames<Frame>(socket, (frame) => this.#receive(frame));
    socket.on('close', () => listeners(world).delete(this));
  }

  tell(frame: object, line: Line): void {
    if (this.role && mayHear(this.role, line)) this.#send(frame);
  }

  get isWatched(): boolean {
    const [before, last] = this.#hearts;
    return last - before < WATCHED && this.world.now() - last < WATCHED;
  }

  #receive({ msgType, senderID, message, sign }: Partial<Frame>): void {
    // The login proves who the sender is; after it he can only speak as himself.
    if (msgType === LOGIN) this.role = this.world.roleBy(sign, senderID);
    if (msgType === HEART) this.#beat();
    else if (!this.role || this.role.record.roleID !== senderID) this.#send({ code: 'login_args_error' });
    else if (msgType === LOGIN) this.#greet(this.role);
    else if ((msgType === WORLD || msgType === LOCAL) && message) this.#say(this.role, msgType, String(message));
  }

  #greet(role: Role): void {
    // Makes up lines only if there are none. New ones wait until he opens the chat, or each login would call him there.
    if (!historyOf(this.world).length) recall(this.world);
    // Lines without a speaker are the servers' announcements, only for those who were online.
    for (const line of historyOf(this.world)) if (line.speaker) this.tell(frameOf(line), line);
    this.#send(frameOf({ speaker: role, msgType: LOGIN, message: '', time: this.world.now() }));
  }

  #beat(): void {
    this.#hearts = [this.#hearts[1], this.world.now()];
    this.#send({ code: 'success', data: { msgType: HEART } });
    const { world } = this;
    if (!this.isWatched) return;
    for (const line of recall(world)) this.tell(frameOf(line), line);
    keepTalking(world, () => [...listeners(world)].flatMap(({ isWatched, role }) => (isWatched && role) || []));
  }

  #say(role: Role, msgType: number, message: string): void {
    if (!maySpeak(role)) {
      this.#send({ code: 'role_common_level' });
      return;
    }
    const [times, now] = [said(role), this.world.now()];
    if (now - (times.at(-MOST) ?? 0) < WITHIN) {
      this.#send({ code: 'common_game_interval' });
      return;
    }
    times.push(now);
    times.splice(0, times.length - MOST);
    say(this.world, { speaker: role, msgType, message });
    answer(role, msgType, message, [...listeners(this.world)].filter(({ role }) => role).length);
  }

  #send(frame: object): void {
    if (this.socket.readyState === this.socket.OPEN) this.socket.send(JSON.stringify(frame));
  }
}
