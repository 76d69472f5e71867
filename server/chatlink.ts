import type { WebSocket } from 'ws';
import { hearFrames } from '#server/frames';
import type { Role } from '#server/role';
import type { World } from '#server/world';

const [WORLD, LOCAL, HEART, LOGIN] = [1, 2, 11, 100];

interface Frame {
  msgType: unknown;
  senderID: unknown;
  message: unknown;
  /** With the login: the token with which the sender's client is in the game. */
  sign: unknown;
}

/** One client's link to the chat server. */
export class ChatLink {
  #role?: Role;

  constructor(
    readonly world: World,
    readonly socket: WebSocket,
  ) {
    world.chats.add(this);
    hearFrames<Frame>(socket, (frame) => this.#receive(frame));
    socket.on('close', () => world.chats.delete(this));
  }

  #receive({ msgType, senderID, message, sign }: Partial<Frame>): void {
    // Only who is in the game may speak, and only in the own name.
    if (msgType === LOGIN) {
      this.#role = this.world.online().find(({ record, link }) => record.roleID === senderID && link?.token === sign);
    }
    if (msgType === HEART) this.#send({ code: 'success', data: { msgType } });
    else if (!this.#role || this.#role.record.roleID !== senderID) this.#send({ code: 'login_args_error' });
    else if (msgType === LOGIN) this.#send(this.#message(this.#role, LOGIN, ''));
    else if (msgType === WORLD || msgType === LOCAL) {
      const frame = this.#message(this.#role, msgType, String(message).slice(0, 200));
      for (const link of this.world.chats) link.#send(frame);
    }
  }

  #message({ record }: Role, msgType: number, message: string): object {
    return {
      code: 'success',
      data: {
        msgType,
        senderID: record.roleID,
        senderNick: record.roleName,
        senderLevel: record.level,
        senderImage: record.face,
        senderFrame: record.frame,
        senderVip: 0,
        serverID: Math.floor(record.roleID / 1_000_000),
        recvOnline: 1,
        time: this.world.now(),
        message,
      },
    };
  }

  #send(frame: object): void {
    if (this.socket.readyState === this.socket.OPEN) this.socket.send(JSON.stringify(frame));
  }
}
