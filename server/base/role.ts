import { commondefine, kindOf } from '#data/commondefine';
import { BEAST_CAGE, BREAK_PILL, CULTIVATION, currencies, EXPERIENCE, INSTRUMENT_LOT } from '#data/goods';
import type { Rows } from '#data/tables/rows';
import type { Messages, RoleDetail, RoleRecord, SyncMessage } from '#net/link/protocol';
import { happen } from '#server/base/happenings';
import { perOwner } from '#server/base/perowner';
import { type ModuleName, messageData, type Told } from '#server/base/protocol';
import { Refusal } from '#server/base/refusal';
import { find, rows, setting } from '#server/base/tables';
import type { World } from '#server/base/world';
import type { Drop } from '#ui/goods/goods';

export type Goods = [id: number, count: number];

/** Seconds in which one point of stamina returns. */
const HP_INTERVAL = 360;

function newRecord(id: number, now: number): RoleRecord {
  return {
    roleID: id,
    roleName: '',
    sex: 1,
    level: 1,
    exp: 0,
    gold: 10_000,
    diamond: 500,
    payDiamond: 0,
    hp: setting('role_hp_max'),
    hpTime: now,
    buyHpCounter: 0,
    cp: setting('cruise_Times_Num'),
    cpTime: now,
    buyCpCounter: 0,
    mp: 50,
    wp: 10,
    face: 3,
    frame: 1,
    isNewPlayer: 1,
    isModifiedName: false,
    registerTime: now,
  };
}

interface Link {
  /** The client's login token, and its number. */
  token: string;
  client: number;
  /** `from`: the number of another client, whose message is passed on. */
  send(data: unknown[], number?: number, from?: number): void;
  close(): void;
}

/** One of the servers' own people in a battle beside players. */
export interface Comrade {
  /** Receives a message from a player's client. */
  hear(message: SyncMessage): void;
  step(seconds: number): void;
}

/** Keeps things of roles and tells their clients what has changed. */
interface Keeper {
  send(role: Role, ids: number[]): void;
}

/** How a role is given objects of a kind, as `kindOf` finds it from their ids; the modules fill this register. */
export const givers = new Map<number, (role: Role, id: number, count: number) => void>();

/** The table of each kind of goods that roles can own. */
const TABLES: Record<number, keyof Rows> = {
  [commondefine.T_ITEM]: 'item',
  [commondefine.T_PET]: 'pet',
  [commondefine.T_EQUIP]: 'equip',
  [commondefine.T_HOLY]: 'equipstone',
  [commondefine.T_ARTIFACT]: 'artifact',
  [commondefine.T_TREASURE]: 'treasure',
  [commondefine.T_TREASURE_FRAGMENT]: 'treasurechip',
  [commondefine.T_FASHION]: 'fashion',
  [commondefine.T_FAQI]: 'faqi',
};

function isThere(id: number): boolean {
  const table = TABLES[kindOf(id)];
  return !!table && !!find(table, id);
}

/** A player's role on one game server: what it owns, and the link to its client. */
export class Role {
  readonly record: RoleRecord;
  readonly items = new Map<number, number>([
    [INSTRUMENT_LOT, 10],
    [BEAST_CAGE, 1],
    [BREAK_PILL, 10],
    [CULTIVATION, 500],
  ]);
  /** The link to its client; absent while the player is away. */
  link?: Link;
  /** Whether the client holds the role's records, so that a new link must bring them up to date. */
  inGame = false;
  /** Its client has entered the game and is still loading screens: it isn't told what others do meanwhile. */
  isLoading = false;
  #changed: Partial<RoleRecord> = {};
  #changedItems: Record<number, number> = {};
  #changedThings = new Map<Keeper, Set<number>>();

  /** Only for the servers' own people: what others see of their things, instead of what the modules keep. */
  things?(): Partial<RoleDetail>;
  /** Only for the servers' own people: their part in a battle. `tell` sends a message to the players' clients. */
  comrade?(tell: (message: SyncMessage) => void): Comrade;

  constructor(
    readonly world: World,
    id: number,
  ) {
    this.record = newRecord(id, world.now());
  }

  /** Sends all changes made so far, then the message. */
  push<Name extends ModuleName, Message extends keyof Messages[Name] & string>(
    module: Name,
    message: Message,
    data: Told<Name, Message>,
  ): void {
    this.tell(module, message, data);
  }

  /** The same for a message whose name is only known at run time. */
  tell(module: string, message: string, data: unknown): void {
    this.flush();
    this.link?.send(messageData(module, message, data));
  }

  /** Marks a thing as changed: its keeper sends it before the next message. */
  note(keeper: Keeper, id: number): void {
    const ids = this.#changedThings.get(keeper) ?? new Set();
    this.#changedThings.set(keeper, ids.add(id));
  }

  /** Sends all changes. A client that hasn't entered the game yet gets all records when it does. */
  flush(): void {
    if (!this.inGame) return;
    const [changed, items, things] = [this.#changed, this.#changedItems, this.#changedThings];
    this.forgetChanges();
    // While the points are full, `cpTime` moves on with the clock: the client needs it again once some are spent.
    if (changed.cp !== undefined) changed.cpTime = this.record.cpTime;
    if (Object.keys(changed).length > 0) this.link?.send(messageData('Player', 'onUpdateRoleDB', changed));
    const [kept, gone] = [1, 0].map((sign) => Object.entries(items).filter(([, count]) => Math.sign(count) === sign));
    if (kept.length > 0) this.link?.send(messageData('Item', 'onUpdateItemDB', Object.fromEntries(kept)));
    if (gone.length > 0) this.link?.send(messageData('Item', 'onDelItem', Object.fromEntries(gone)));
    for (const [keeper, ids] of things) keeper.send(this, [...ids]);
  }

  /** Drops the changes not sent yet, because the whole records follow. */
  forgetChanges(): void {
    this.#changed = {};
    this.#changedItems = {};
    this.#changedThings = new Map();
  }

  set(changes: Partial<RoleRecord>): void {
    Object.assign(this.record, changes);
    Object.assign(this.#changed, changes);
  }

  count(id: number): number {
    const field = currencies[id as keyof typeof currencies];
    return field ? this.record[field] : (this.items.get(id) ?? 0);
  }

  /** Takes a price, all of it or nothing: a role that can't pay is refused. */
  pay(price: Goods[], code = 'item_not_enough'): void {
    const total = addUp(price);
    for (const [id, count] of total) if (!(count >= 0 && count <= this.count(id))) throw new Refusal(code);
    const paid = total.filter(([, count]) => count > 0);
    for (const [id, count] of paid) this.#put(id, this.count(id) - count);
    for (const [id, count] of paid) happen('spent', this, id, count);
  }

  /** Gives goods and returns them as the drop list for the answer. */
  give(goods: Goods[]): Drop[] {
    // Table columns that are 0 give nothing.
    const given = addUp(goods).filter(([id, count]) => id !== 0 && count !== 0);
    for (const [id, count] of given)
      if (!Number.isSafeInteger(count) || count < 0 || !isThere(id))
        throw new Error(`nobody can be given ${count} of goods ${id}`);
    for (const [id, count] of given) {
      const give = givers.get(kindOf(id));
      if (give) give(this, id, count);
      else this.#put(id, this.count(id) + count);
      if (id === EXPERIENCE) this.#rise();
    }
    return given.map(([objectID, objectCount]) => ({ objectID, objectCount }));
  }

  #put(id: number, count: number): void {
    const field = currencies[id as keyof typeof currencies];
    if (field) {
      this.set({ [field]: count });
      return;
    }
    this.#changedItems[id] = count;
    if (count > 0) this.items.set(id, count);
    else this.items.delete(id);
  }

  /** Raises the level as far as the experience reaches, with the rewards of each level. */
  #rise(): void {
    const levels = rows('exp');
    const { level } = this.record;
    for (;;) {
      const next = levels.find((row) => row.LV === this.record.level + 1);
      if (!next || this.record.exp < next.Exp) break;
      this.set({ level: next.LV, exp: this.record.exp - next.Exp });
      this.give(([1, 2, 3, 4] as const).map((i) => [next[`awardItem${i}`], next[`awardItemNum${i}`]]));
    }
    if (this.record.level > level) happen('levelUp', this);
  }

  /** Adds regained stamina and cruise points; `fasterCruise` shortens the latter's interval, in ten-thousandths. */
  recover(fasterCruise: number): void {
    const now = this.world.now();
    const { hp, hpTime, cp, cpTime } = this.record;
    const [newHp, newHpTime] = regain(hp, setting('role_hp_max'), hpTime, HP_INTERVAL, now);
    const interval = setting('cruise_interval') * (1 - fasterCruise / 10_000);
    const [newCp, newCpTime] = regain(cp, setting('cruise_Times_Num'), cpTime, interval, now);
    if (newHp > hp) this.set({ hp: newHp, hpTime: newHpTime });
    if (newCp > cp) this.set({ cp: newCp, cpTime: newCpTime });
    Object.assign(this.record, { hpTime: newHpTime, cpTime: newCpTime });
  }
}

function regain(points: number, most: number, since: number, interval: number, now: number): [number, number] {
  if (points >= most || !interval) return [points, now];
  const steps = Math.floor((now - since) / interval);
  return points + steps >= most ? [most, now] : [points + steps, since + steps * interval];
}

/** Adds up entries of the same goods. */
export function addUp(goods: readonly Goods[]): Goods[] {
  const total = new Map<number, number>();
  for (const [id, count] of goods) total.set(id, (total.get(id) ?? 0) + count);
  return [...total];
}

/** Keeps a module's own record of each role, made when first asked for. */
export const perRole: <T>(fresh: (role: Role) => T) => (role: Role) => T = perOwner;
