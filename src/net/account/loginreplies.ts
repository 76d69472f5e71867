/** Load and state of a game server, as the server list gives them. */
export const KServerState = { Maintain: 0, Normal: 1, Recommend: 2 } as const;
export const KServerActive = { Normal: 1, Hot: 2, Full: 3 } as const;

export interface GameServerEntry {
  gameID: number;
  name: string;
  host: string;
  port: number;
  /** `KServerState` */
  state: number;
  /** `KServerActive` */
  activeState: number;
  /** 1: shown as new. */
  isNewState: number;
}

/** Each answer of the login server: "success", or an error code and perhaps a text for the player. */
export interface Reply<Data = unknown> {
  code: string;
  message?: string | number;
  /** Server time in seconds, with some errors. */
  time?: number;
  data?: Data;
}

export interface AccountRecord {
  aUUID: string;
  time: number;
  loginToken: string;
  /** Ids of the game servers that the account has entered, the last one first. */
  loginTrack: readonly number[];
  /** The account's roles by game server id. */
  role_list: Readonly<Record<string, { level: number }>>;
}

export interface WorldInfo
  extends Reply<{
    /** 0: registration is closed; missing: it is open. */
    isRegister?: unknown;
    isOpenPay?: unknown;
    noticeList?: { notice_url?: string };
    chatSvrList?: { chat_svr_url?: string };
  }> {
  gameServerList: GameServerEntry[];
  userProtoList?: unknown;
}

export interface NoticeRecord {
  title: string;
  order: number;
  edit_time: number;
  /** JSON text of the notice editor's delta: `{ ops: [{ insert, attributes }] }`. */
  content: string;
}
