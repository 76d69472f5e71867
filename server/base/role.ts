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
  /** The login token with which the client came, and its number. */
  token: string;
  client: number;
  /** `from`: another client that says it. */
  send(data: unknown[], number?: number, from?: number): void;
  close(): void;
}

/** Somebody whom nobody plays, in a battle beside players. */
export interface Comrade {
  /** What a player's client tells. */
  hear(message: SyncMessage): void;
  /** So many seconds pass. */
  step(seconds: number): void;
}

/** Keeps things of roles and tells their clients what has changed. */
interface Keeper {
  send(role: Role, ids: number[]): void;
}

/** Gives a role objects of one kind, as `kindOf` tells it from their ids; the modules fill this register. */
export const givers = new Map<number, (role: Role, id: number, count: number) => void>();

/** The tables of what roles can own, by its kind. */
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

/** A player's role on one game server: what it owns, and the road to its client. */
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
  /** Its client has entered the game and loads its screens: of what others do meanwhile it hears nothing. */
  isLoading = false;
  #changed: Partial<RoleRecord> = {};
  #changedItems: Record<number, number> = {};
  #changedThings = new Map<Keeper, Set<number>>();

  /** Things that others see in place of those that the modules keep. */
  things?(): Partial<RoleDetail>;
  /** Of somebody whom nobody plays: he takes part in a battle by what he tells the players' clients. */
  comrade?(tell: (message: SyncMessage) => void): Comrade;

  constructor(
    readonly world: World,
    id: number,
  ) {
    this.record = newRecord(id, world.now());
  }

  /** Sends a message, after the changes that led to it. */
  push<Name extends ModuleName, Message extends keyof Messages[Name] & string>(
    module: Name,
    message: Message,
    data: Told<Name, Message>,
  ): void {
    this.tell(module, message, data);
  }

  /** The same for a message known by its name alone. */
  tell(module: string, message: string, data: unknown): void {
    this.flush();
    this.link?.send(messageData(module, message, data));
  }

  /** Has a keeper send something before the next message. */
  note(keeper: Keeper, id: number): void {
    const ids = this.#changedThings.get(keeper) ?? new Set();
    this.#changedThings.set(keeper, ids.add(id));
  }

  /** Sends all that has changed; who hasn't entered the game yet gets all records when he does. */
  flush(): void {
    if (!this.inGame) return;
    const [changed, items, things] = [this.#changed, this.#changedItems, this.#changedThings];
    this.forgetChanges();
    // At the cap the next point's time runs along; the client has to know it once points are missing.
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
    // Columns of tables that stand at 0 give nothing.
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

  /** Adds the stamina and cruise points that came back since the last look; the latter so many ten-thousandths faster. */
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

/** The same goods in one entry. */
export function addUp(goods: readonly Goods[]): Goods[] {
  const total = new Map<number, number>();
  for (const [id, count] of goods) total.set(id, (total.get(id) ?? 0) + count);
  return [...total];
}

/** Keeps a module's own record of each role, made when first asked for. */
export const perRole: <T>(fresh: (role: Role) => T) => (role: Role) => T = perOwner;
