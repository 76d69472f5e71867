import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { CHAT_MSG } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { format } from '#data/tools/format';
import { engine } from '#engine/engine';
import { logindata } from '#net/account/logindata';
import { refusalText } from '#net/link/errorcodedef';
import { chatlink } from '#social/chat/chatlink';
import { tipsmanager } from '#ui/popups/tipsmanager';

export const kChatMsgTypeWorld = 1;
export const kChatMsgTypeLocal = 2;
/** Received, but not shown or sent. */
export const kChatMsgTypeWhisper = 3;
export const kChatMsgTypeSystem = 10;
export const kChatMsgTypeHeart = 11;
export const kChatMsgTypeLogin = 100;
export const kChatMsgTypeOnline = 101;

export const kChatMsgContentTypeText = 1;
export const kChatMsgContentTypeVoice = 2;

export interface ChatMessage {
  msgType: number;
  senderID: number;
  senderNick: string;
  senderLevel: number;
  senderImage: number;
  senderFrame: number;
  senderVip: number;
  serverID: number;
  recvOnline: number;
  /** Server seconds. */
  time: number;
  message: string;
  contentType: number;
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A new message. */
    chat_message: [{ data: ChatMessage }];
    /** What is unread may have changed. */
    read_status: [{ data: ChatMessage }?];
    /** The player's draft has changed. */
    chat_draft: [];
  }
}

/** The most messages that a list keeps: then each new one removes the oldest. */
const MOST = 500;
const NUMBERS = [
  'msgType',
  'senderID',
  'senderLevel',
  'senderImage',
  'senderFrame',
  'senderVip',
  'serverID',
  'recvOnline',
  'time',
] as const;

const READABLE = [kChatMsgTypeWorld, kChatMsgTypeLocal, kChatMsgTypeWhisper];

const bus = eventmanager.getInstance();

/** The messages of the world, of the player's server and of the servers themselves, and which of them he has read. */
export class chatmanager {
  static readonly instance = new chatmanager();

  /** What the player has begun to write. */
  draft = '';
  /** The player's last line until the servers send it back, and whether it has become the draft again. */
  #sent = { message: '', isBack: false };
  #server = '';
  /** The role to whom these messages belong. */
  #roleID = 0;
  readonly #messages = new Map<string, ChatMessage[]>();
  /** Channels without anything new. */
  readonly #read = new Set(READABLE);
  /** Stores up to which message the player has read a channel. */
  protected readonly seen: { get(key: string): string | null; set(key: string, value: string): void } = {
    get: (key) => localstoragemanager.instance.getItem(key),
    set: (key, value) => localstoragemanager.instance.setItem(key, value),
  };
  readonly #link: chatlink;

  constructor(kind: number = commondefine.SOCKET_TYPE.CHAT) {
    this.#link = new chatlink(kind, {
      opened: () => this.#write(kChatMsgTypeLogin, '', 0, logindata.instance.myData?.loginToken),
      heart: () => this.#write(kChatMsgTypeHeart, ''),
      received: (text) => this.#receive(text),
      lost: () => {
        if (this.#takeBack()) tipsmanager.instance.flyMsg(text(100073));
      },
    });
  }

  // --- the link

  setServer(url: string): void {
    this.#server = url;
  }

  connect(): void {
    if (ask.roleID() !== this.#roleID) this.#begin();
    if (this.#server) this.#link.open(this.#server);
  }

  close(): void {
    this.#link.close();
    this.#takeBack();
  }

  reconnect(): void {
    console.log('chatsocket reconnect:');
    this.connect();
  }

  /** A mini-game has no links in the background. */
  setForeground(foreground: boolean): void {
    if (!foreground) this.close();
    else if (engine.scene?.name === 'mainscene') this.reconnect();
  }

  /** Whether the player looks at the chat. */
  set isWatched(watched: boolean) {
    this.#link.isWatched = watched;
  }

  // --- to the servers

  /** Returns false if there is no link. A player who may not speak yet gets a message that says why. */
  send(msgType: number, message: string, recvID = 0): boolean {
    const reason = this.barred(msgType);
    if (reason) {
      tipsmanager.instance.flyMsg(reason);
      return true;
    }
    if (!this.#write(msgType, message, recvID)) {
      this.#link.hurry();
      return false;
    }
    this.#sent = { message, isBack: false };
    this.#link.probe();
    return true;
  }

  /** Why the player may not speak there yet. */
  protected barred(msgType: number): string | undefined {
    const isGated = msgType === kChatMsgTypeWorld || msgType === kChatMsgTypeLocal;
    const [vip, level] = [setting('chatdialog_viplevel'), setting('chatdialog_rolelevel')];
    if (isGated && ask.vipLevel() < vip && (ask.roleVo()?.level ?? 0) < level) return text(204292, vip, level);
  }

  protected refused(code: string): void {
    tipsmanager.instance.flyMsg(refusalText(code));
  }

  /** `sign`: the proof of who the player is, for the login. */
  #write(msgType: number, message: string, recvID = 0, sign = ''): boolean {
    return this.#link.send({ senderID: ask.roleID(), recvID, msgType, message, time: ask.serverTime(), sign });
  }

  /** The player's last line may be lost: it becomes the draft again, for another try. False: there is none. */
  #takeBack(): boolean {
    const sent = this.#sent;
    if (!sent.message || sent.isBack) return false;
    sent.isBack = true;
    if (!this.draft) this.#setDraft(sent.message);
    return true;
  }

  /** The servers have sent the player's line back, perhaps only after a reconnect. */
  #arrived(): void {
    const { message, isBack } = this.#sent;
    this.#sent = { message: '', isBack: false };
    if (isBack && this.draft === message) this.#setDraft('');
  }

  #setDraft(draft: string): void {
    this.draft = draft;
    bus.emit(CHAT_MSG.DRAFT);
  }

  // --- from the servers

  #receive(frame: string): void {
    const { code, data } = parse(frame) ?? {};
    if (code && code !== 'success') {
      this.refused(String(code));
      this.#takeBack();
    }
    if (code !== 'success' || !data || Number(data.msgType) === kChatMsgTypeHeart) return;
    const numbers = Object.fromEntries(NUMBERS.map((field) => [field, Number(data[field]) || 0]));
    const said = String(data.message ?? '');
    this.#store({
      ...(numbers as Pick<ChatMessage, (typeof NUMBERS)[number]>),
      senderNick: String(data.senderNick ?? ''),
      message: data.pet ? format(said, [clientdb.instance.getConfigTextByID(Number(data.pet))]) : said,
      contentType: kChatMsgContentTypeText,
    });
  }

  #store(record: ChatMessage): void {
    const { msgType, senderID, time } = record;
    const isOwn = senderID === ask.roleID();
    const list = this.#listOf(msgType, isOwn ? 0 : senderID);
    if (isIn(list, record)) return;
    if (list.length >= MOST) list.shift();
    list.push(record);
    if (isOwn && msgType !== kChatMsgTypeLogin) this.#arrived();
    if (!isOwn && (!time || time > this.#lastRead(msgType))) {
      this.#read.delete(msgType);
      // It is shown above the world's lines.
      if (msgType === kChatMsgTypeSystem) this.#read.delete(kChatMsgTypeWorld);
    }
    if (!this.#read.has(msgType)) bus.emit(CHAT_MSG.READ_STATUS, { data: record });
    bus.emit(CHAT_MSG.MESSAGE, { data: record });
  }

  // --- what was said

  /** The list itself, not a copy: it grows. */
  getMessages(msgType: number, peer = 0): readonly ChatMessage[] {
    return this.#listOf(msgType, peer);
  }

  /** Without a type: in any channel that the player can open. */
  isMsgUnread(msgType?: number): boolean {
    if (msgType) return !this.#read.has(msgType);
    return this.isMsgUnread(kChatMsgTypeWorld) || this.isMsgUnread(kChatMsgTypeLocal);
  }

  setMsgReadStatus(msgType: number, read: boolean): void {
    if (read) this.#read.add(msgType);
    else this.#read.delete(msgType);
  }

  /** The player has seen all that was said here until now; the device remembers it. */
  markRead(msgType: number): void {
    const last = this.getMessages(msgType).at(-1);
    if (last) this.seen.set(readKey(msgType), String(last.time));
    this.setMsgReadStatus(msgType, true);
  }

  #lastRead(msgType: number): number {
    return Number(this.seen.get(readKey(msgType)));
  }

  /** Whispers have a list for each player with whom they are exchanged. */
  #listOf(msgType: number, peer: number): ChatMessage[] {
    const key = msgType === kChatMsgTypeWhisper ? `${msgType} ${peer}` : `${msgType}`;
    const list = this.#messages.get(key) ?? [];
    this.#messages.set(key, list);
    return list;
  }

  /** Forgets the messages of the last role. */
  #begin(): void {
    this.#roleID = ask.roleID();
    this.#messages.clear();
    this.#sent = { message: '', isBack: false };
    this.draft = '';
    for (const type of READABLE) this.#read.add(type);
  }
}

const readKey = (msgType: number) => `mgTime${ask.roleID()}${msgType}`;

/** After a reconnect the servers may send old messages again. Without a time old and new ones can't be told apart. */
function isIn(list: readonly ChatMessage[], { senderID, time, message }: ChatMessage): boolean {
  if (!time) return false;
  for (let i = list.length - 1; i >= 0 && list[i].time >= time; i--) {
    const one = list[i];
    if (one.senderID === senderID && one.time === time && one.message === message) return true;
  }
  return false;
}

function parse(frame: string): { code?: unknown; data?: Record<string, unknown> } | undefined {
  try {
    return JSON.parse(frame) ?? undefined;
  } catch {
    return undefined;
  }
}
