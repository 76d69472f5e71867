import { storage } from '#engine/platform/storage';
import { escapeText } from '#engine/text/richtext';
import { type AccountRecord, type GameServerEntry, KServerState, type NoticeRecord } from '#net/account/loginreplies';
import type { RoleRecord } from '#net/link/protocol';

const MOST_ACCOUNTS = 3;

interface Notice extends Pick<NoticeRecord, 'edit_time' | 'order' | 'title'> {
  /** The body as rich text. */
  arr: [string];
}

interface TextPiece {
  insert: string;
  attributes?: { color?: string };
}

/** Data from the login server, and the account names saved on this device. */
export class logindata {
  static readonly instance = new logindata();

  /** The last login that succeeded. */
  myData: AccountRecord | null = null;
  /** Name of the current saved account, and all of them, oldest first. */
  nowid = '';
  nowidarr: string[] = [];
  /** What the player typed for `nowid`; kept for this run only. */
  password = '';
  /** The form of a registration that is yet to be sent. */
  register_param: Record<string, string> | null = null;
  noticedata: Notice[] | null = null;
  user_proto_url: unknown;
  chat_svr_url = '';
  isOpenRegister = true;
  isOpenPay = true;
  /** Called each time the account or the server list changes, once both are here. */
  onComplete: () => void = () => {};

  #serverID = 0;
  #servers: GameServerEntry[] | null = null;

  get aUUID(): string {
    return this.myData?.aUUID ?? '';
  }

  // --- saved accounts

  initNowId(): void {
    const saved = storage.get('id') ?? '';
    this.nowidarr = saved.split('&').filter(Boolean).map(readName);
    // Older versions stored passwords there.
    if (saved.includes('#')) this.#saveNames(this.nowidarr);
    this.nowid = storage.get('nowid') ?? '';
    if (!this.nowid && this.nowidarr.length) this.updateNowId(this.nowidarr[0]);
  }

  updateNowId(name: string): void {
    if (name !== this.nowid) this.password = '';
    this.nowid = name;
    storage.set('nowid', name);
  }

  /** Sets the account for the next login. Its name is saved once the login has succeeded. */
  useAccount(name: string, password: string): void {
    this.nowid = name;
    this.password = password;
  }

  updateId(name: string): void {
    this.#saveNames([...this.nowidarr, name].slice(-MOST_ACCOUNTS));
  }

  deleteId(name: string): void {
    const at = this.nowidarr.lastIndexOf(name);
    if (at < 0) return;
    this.#saveNames(this.nowidarr.filter((_, i) => i !== at));
    if (name === this.nowid) this.updateNowId(this.nowidarr[0] ?? '');
  }

  #saveNames(names: string[]): void {
    this.nowidarr = names;
    storage.set('id', names.map(encodeURIComponent).join('&'));
  }

  // --- the account

  /** The next login request sends this registration instead. */
  setRegisterParam(form: Record<string, string>): void {
    this.register_param = form;
  }

  initMySerData(account: AccountRecord): void {
    this.myData = { ...account, loginTrack: Object.values(account.loginTrack ?? {}) };
    if (this.nowid) this.updateNowId(this.nowid);
    if (this.nowid && !this.nowidarr.includes(this.nowid)) this.updateId(this.nowid);
    if (this.#servers) this.onComplete();
  }

  getLoginTrack(): readonly number[] {
    return this.myData?.loginTrack ?? [];
  }

  /** The game server has let the account in: its record, made before that, gets the server as the last one entered. */
  markEntered(): void {
    if (this.myData) this.myData.loginTrack = [...new Set([this.#serverID, ...this.getLoginTrack()])];
  }

  /** Updates the role's level from the game server; a new player has no role until `isNewPlayer` is 0. */
  updateRole({ isNewPlayer, level }: Partial<RoleRecord>): void {
    const roles = this.getRole_list();
    const known = roles[this.#serverID];
    if (!this.myData || (isNewPlayer !== 0 && !known)) return;
    this.myData.role_list = { ...roles, [this.#serverID]: { level: level || known?.level || 1 } };
  }

  getRole_list(): AccountRecord['role_list'] {
    return this.myData?.role_list ?? {};
  }

  /** Whether the account has no role on the selected server. */
  getIsNewPlayer(): boolean {
    return !Object.hasOwn(this.getRole_list(), this.#serverID);
  }

  // --- game servers

  setGameServerList(list: readonly GameServerEntry[]): void {
    this.#servers = [...list].sort((a, b) => a.gameID - b.gameID);
    if (this.myData) this.onComplete();
  }

  getGameServerList(): readonly GameServerEntry[] {
    return this.#servers ?? [];
  }

  getRecommendServerList(): GameServerEntry[] {
    return this.getGameServerList().filter((server) => server.state === KServerState.Recommend);
  }

  getGameServerData(id: number | string = this.#serverID): GameServerEntry | undefined {
    return this.getGameServerList().find((server) => server.gameID === Number(id));
  }

  setGameServerID(id: number | string): void {
    this.#serverID = Number(id);
  }

  getGameServerID(): number {
    return this.#serverID;
  }

  getGameServerName(): string {
    return this.getGameServerData()?.name ?? '';
  }

  /** Id of the newest recommended server, else of the first one; 0 without any server. */
  getUpToDateGameSvrID(): number {
    return (this.getRecommendServerList().at(-1) ?? this.getGameServerList()[0])?.gameID ?? 0;
  }

  // --- notices

  updateNoticeData(notices: readonly NoticeRecord[] | Record<string, NoticeRecord> | null): void {
    if (!notices) return;
    this.noticedata = Object.values(notices).flatMap(({ edit_time, order, title, content }) => {
      try {
        return [{ edit_time, order, title, arr: [richText(JSON.parse(content).ops)] }];
      } catch (error) {
        console.warn(`notice "${title}" can't be read: ${error}`);
        return [];
      }
    });
  }
}

/** Older versions saved more behind a "#": only the name is read. */
function readName(entry: string): string {
  const name = entry.split('#')[0];
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

function richText(pieces: readonly TextPiece[]): string {
  return pieces
    .map(({ insert, attributes }) => {
      const text = escapeText(insert).replaceAll('\n', '<br/>').replaceAll('\t', '  ');
      const color = attributes?.color;
      return color && /^#?\w+$/.test(color) ? `<color=${color}>${text}</color>` : text;
    })
    .join('');
}
