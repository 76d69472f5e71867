import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import { Refusal } from '#server/base/refusal';

export interface Account {
  uuid: string;
  name: string;
  salt: Buffer;
  hash: Buffer;
  /** Made by the last login; the client must send it to the game server. */
  token: string;
  time: number;
  /** Ids of the game servers that the account has entered, the last one first. */
  servers: number[];
}

export class Accounts {
  #accounts = new Map<string, Account>();

  register(name: string, password: string): Account {
    if (!/^[\x21-\x7e]{1,32}$/.test(name)) throw new Refusal('player_register_name');
    if (!password) throw new Refusal('player_register_passwd');
    if (this.#accounts.has(name)) throw new Refusal('player_register_name_dup');
    const salt = randomBytes(16);
    const hash = scryptSync(password, salt, 32);
    const account = { uuid: randomUUID(), name, salt, hash, token: '', time: 0, servers: [] };
    this.#accounts.set(name, account);
    return account;
  }

  /** Logs in and makes a new token. An unknown name is registered with this password. */
  login(name: string, password: string, now: number): Account {
    const known = this.#accounts.get(name);
    const isKeyTo = ({ salt, hash }: Account) => timingSafeEqual(scryptSync(password, salt, 32), hash);
    if (known && !isKeyTo(known)) throw new Refusal('common_game_token');
    const account = known ?? this.register(name, password);
    account.token = randomBytes(24).toString('hex');
    account.time = now;
    return account;
  }

  byToken(uuid: unknown, token: unknown): Account | undefined {
    return [...this.#accounts.values()].find((one) => one.uuid === uuid && one.token && one.token === token);
  }

  /** The account whose last login made this token. */
  holder(token: unknown): Account | undefined {
    return [...this.#accounts.values()].find((one) => one.token && one.token === token);
  }

  byName(name: string): Account | undefined {
    return this.#accounts.get(name);
  }
}
