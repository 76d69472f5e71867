import type { WebSocket } from 'ws';
import type { Account } from '#server/base/accounts';
import { confirm } from '#server/base/answers';
import type { Role } from '#server/base/role';
import type { World } from '#server/base/world';
import { fallAway } from '#server/battles/rooms';
import { fallSilent } from '#server/battles/sharedbattles';
import { hearFrames } from '#server/link/frames';
import { SERVERS } from '#server/link/servers';
import { answer, attend, refresh } from '#server/modules/dispatch';

const SYS = 2;
const USER = 3;
const [HELLO, RECONNECT, LOGIN, HEART, ERROR] = [1, 2, 3, 4, 5];
const [SERVER_FULL, CHECK_FAIL] = [1, 2];

interface Frame {
  MSG_TYPE: unknown;
  MSG_DATA: unknown;
}

let lastClient = 0;

/** One client's link to the game server. */
export class GameLink {
  /** The client's login token. */
  token = '';
  #role?: Role;
  client = 0;
  #reconnected = false;

  constructor(
    readonly world: World,
    readonly socket: WebSocket,
  ) {
    hearFrames<Frame>(socket, (frame) => this.#receive(frame));
    socket.on('close', () => this.#leave());
  }

  /** Sends a user frame. If it has a number, the client confirms that with a heartbeat. */
  send(data: unknown[], number?: number, from = this.client): void {
    this.#write({ MSG_TYPE: USER, CLIENT_ID: from, MSG_DATA: data, TIME: this.world.now(), NUMBER: number });
  }

  close(): void {
    this.#role = undefined;
    this.socket.close();
  }

  #receive({ MSG_TYPE, MSG_DATA: data }: Partial<Frame>): void {
    if (!Array.isArray(data)) return;
    if (MSG_TYPE === USER && this.#role) answer(this.#role, data);
    if (MSG_TYPE !== SYS) return;
    this.#reconnected ||= data[0] === RECONNECT;
    if (data[0] === LOGIN) this.#login(data);
    else if ([HELLO, RECONNECT, HEART].includes(data[0])) this.#sendSys(data[0]);
    if (data[0] !== HEART || !this.#role) return;
    if (data[1]) confirm(this.#role, data[1]);
    else attend(this.#role);
  }

  #login([, uuid, time, token, server]: unknown[]): void {
    const account = this.world.accounts.byToken(uuid, token);
    const entry = SERVERS.find((one) => one.gameID === server);
    if (!account || account.time !== time || !entry) this.#sendSys(ERROR, CHECK_FAIL);
    else if (this.world.inMaintenance || entry.state === 0) this.#sendSys(ERROR, SERVER_FULL);
    else this.#admit(account, entry.gameID);
  }

  #admit(account: Account, server: number): void {
    const role = this.world.role(account, server);
    if (role.link && role.link.token !== account.token) {
      role.push('ErrorCode', 'onErrorCode', 'common_player_login_other_device');
      role.inGame = false;
    }
    if (role.link !== this) role.link?.close();
    if (this.#role) this.#role.link = undefined;
    role.link = this;
    this.#role = role;
    this.token = account.token;
    account.servers = [server, ...account.servers.filter((id) => id !== server)];
    lastClient += 1;
    this.client = lastClient;
    this.#sendSys(LOGIN, this.client);
    // After a reconnect the client doesn't ask to enter the game again, and messages sent meanwhile are lost.
    if (!this.#reconnected) role.inGame = false;
    else if (role.inGame) refresh(role);
  }

  #leave(): void {
    if (this.#role?.link !== this) return;
    this.#role.link = undefined;
    fallSilent(this.#role, this.client);
    fallAway(this.#role);
  }

  #sendSys(...data: unknown[]): void {
    this.#write({ MSG_TYPE: SYS, MSG_DATA: data });
  }

  #write(frame: object): void {
    if (this.socket.readyState === this.socket.OPEN) this.socket.send(JSON.stringify(frame));
  }
}
