import { ask } from '#data/ask';
import { onRoleEnd } from '#data/records/roleend';
import { setting } from '#data/tables/setting';
import type { FriendEntry, FriendGifts, FriendRecord } from '#net/link/protocol';

/** A player as the lists show him; each list has a copy of its own. */
export interface Friend extends FriendEntry {
  ID: number;
  /** Seconds since he was last seen, counted when the servers' message came. */
  interval: number;
  /** For friends: the player has sent him stamina today. */
  mpSend?: boolean;
}

type Known = Record<string, FriendEntry & { interval: number }>;

/** Players by their ids, in the servers' order, and what is known of them. */
export interface Members {
  members: number[];
  hots: Known;
}
export type Friends = Omit<FriendRecord, 'hots'> & { hots: Known };

/** Notes how long ago each was seen. */
export const asKnown = (hots: Record<string, FriendEntry>): Known =>
  Object.fromEntries(
    Object.entries(hots).map(([id, entry]) => [id, { ...entry, interval: ask.serverTime() - entry.heartbeat }]),
  );

/** Sorted by when they were seen, the latest first; players without an entry are left out. */
const listOf = (ids: readonly number[] = [], hots: Known = {}): Friend[] =>
  ids.flatMap((ID) => (hots[ID] ? { ...hots[ID], ID } : [])).sort((a, b) => a.interval - b.interval);

const without = (ids: readonly number[], id: number) => ids.filter((one) => one !== id);
const has = (ids: readonly number[] = [], id: number) => ids.includes(id);
/** Some servers write ids as text. */
const numbers = (ids: readonly number[]) => ids.map(Number);

const TABS = { friend: 0, askfriend: 1, blackList: 2 } as const;

/** Friends, requests to be one, players who were shut out, and the stamina that friends send each other. */
export class friendmanager {
  static readonly instance = new friendmanager();

  #friends: Friends | undefined;
  #requests: Members | undefined;
  #recommended: Members | undefined;
  #asks = 0;
  #award = 0;
  #sends = 0;
  #recommendedAt = 0;
  #tab = 0;

  constructor() {
    onRoleEnd(() => {
      this.#friends = this.#requests = this.#recommended = undefined;
      this.#asks = this.#award = this.#sends = this.#recommendedAt = 0;
    });
  }

  // --- what the servers have told

  getFriendDBdata(): Friends | undefined {
    return this.#friends;
  }
  setFriendDBdata({ listDB, blacklistDB, mpDB, hots }: Friends): void {
    this.#friends = { listDB: numbers(listDB), blacklistDB: numbers(blacklistDB), mpDB, hots };
    this.setGifts(mpDB);
  }
  setAskDBdata({ members, hots }: Members): void {
    this.#requests = { members: numbers(members), hots };
  }
  setRecommendDBdata({ members, hots }: Members): void {
    this.#recommended = { members: numbers(members), hots };
  }
  setGifts({ mpSend, mpRecv, mpNum }: FriendGifts): void {
    if (this.#friends) this.#friends.mpDB = { mpSend: numbers(mpSend), mpRecv: numbers(mpRecv), mpNum };
  }

  // --- friends

  /** Those who got no stamina yet come first. */
  getFriendList(): Friend[] {
    const { listDB, hots } = this.#friends ?? {};
    return listOf(listDB, hots)
      .map((friend) => ({ ...friend, mpSend: this.isAlreadySendMpToFriend(friend.ID) }))
      .sort((a, b) => Number(a.mpSend) - Number(b.mpSend));
  }

  getFriendNum(): number {
    return this.#friends?.listDB.length ?? 0;
  }

  isFriend(roleID: number): boolean {
    return has(this.#friends?.listDB, roleID);
  }

  isFriendByName(name: string): boolean {
    return this.getFriendList().some((friend) => friend.name === name);
  }

  addFriend({ ID, ...entry }: Friend): void {
    if (!this.#friends) return;
    this.#friends.listDB = [...without(this.#friends.listDB, ID), ID];
    this.#friends.hots[ID] = entry;
  }

  removeFriendByID(roleID: number): void {
    if (!this.#friends) return;
    this.#friends.listDB = without(this.#friends.listDB, roleID);
    delete this.#friends.hots[roleID];
  }

  // --- stamina

  /** Friends whose stamina the player can collect. */
  getRecvMpList(): Friend[] {
    return listOf(this.#friends?.mpDB.mpRecv, this.#friends?.hots);
  }

  isAlreadySendMpToFriend(roleID: number): boolean {
    return has(this.#friends?.mpDB.mpSend, roleID);
  }

  /** Undefined before the servers have told. */
  getSendsLeft(): number | undefined {
    return this.#friends && this.getMaxSendMpNum() - this.#friends.mpDB.mpSend.length;
  }
  getDrawsLeft(): number | undefined {
    return this.#friends && this.getMaxDrawMpNum() - this.#friends.mpDB.mpNum;
  }

  getMaxFriendNum(): number {
    return setting('friend_list_max');
  }
  getMaxSendMpNum(): number {
    return setting('friend_send_reward_max');
  }
  getMaxDrawMpNum(): number {
    return setting('friend_receive_reward_max');
  }

  // --- whom the player has shut out

  getBlackList(): Friend[] {
    return listOf(this.#friends?.blacklistDB, this.#friends?.hots);
  }

  /** A player who isn't known here comes with the servers' next record. */
  addPlayerToBlacklist(roleID: number): void {
    const friends = this.#friends;
    const entry = this.isFriend(roleID) ? friends?.hots[roleID] : this.#recommended?.hots[roleID];
    if (!friends || !entry) return;
    friends.listDB = without(friends.listDB, roleID);
    friends.blacklistDB = [...without(friends.blacklistDB, roleID), roleID];
    friends.hots[roleID] = { ...entry };
  }

  removePlayerFromBlacklist(roleID: number): void {
    if (this.#friends) this.#friends.blacklistDB = without(this.#friends.blacklistDB, roleID);
  }

  isPlayerInBlacklist(roleID: number): boolean {
    return has(this.#friends?.blacklistDB, roleID);
  }

  isPlayerInBlacklistByName(name: string): { isinBlack: boolean; playerID: number } {
    const found = this.getBlackList().find((one) => one.name === name);
    return { isinBlack: !!found, playerID: found?.ID ?? 0 };
  }

  // --- who would like to be a friend, and who might

  getAskList(): Friend[] {
    return listOf(this.#requests?.members, this.#requests?.hots);
  }

  getAskPlayerInfo(roleID: number): Friend | undefined {
    return this.getAskList().find(({ ID }) => ID === roleID);
  }

  removeAskPlayerByID(roleID: number): void {
    if (!this.#requests) return;
    this.#requests.members = without(this.#requests.members, roleID);
    delete this.#requests.hots[roleID];
  }

  getRecommendList(): Friend[] {
    return listOf(this.#recommended?.members, this.#recommended?.hots);
  }

  getRecommendPlayerInfo(roleID: number): Friend | undefined {
    return this.getRecommendList().find(({ ID }) => ID === roleID);
  }

  /** Seconds since the player last asked for recommendations. */
  getTimeCD(): number {
    return ask.serverTime() - this.#recommendedAt;
  }
  setRecommendTime(): void {
    this.#recommendedAt = ask.serverTime();
  }

  // --- red points

  setFriendIsHasAsk(requests = 0): void {
    this.#asks = requests;
  }
  getFriendIsHasAsk(): boolean {
    return this.#asks > 0;
  }
  /** `award` is 1 when stamina can be collected. */
  setFriendIsHasAward(award = 0): void {
    this.#award = award;
  }
  getFriendIsHasAward(): boolean {
    return this.#award === 1;
  }
  setFriendSendCount(friends = 0): void {
    this.#sends = friends;
  }
  getFriendSendCount(): number {
    return this.#sends;
  }
  isRedPoint(): boolean {
    return this.getFriendIsHasAsk() || this.getFriendIsHasAward() || this.#sends > 0;
  }

  // --- the tab that the friends' popup shows

  getTabIndex(): typeof TABS {
    return TABS;
  }
  setCurTabIndex(index: number): void {
    this.#tab = index;
  }
  getCurTabIndex(): number {
    return this.#tab;
  }
}
