import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { onRoleEnd } from '#data/records/roleend';
import { readColumns } from '#data/tables/columns';
import { type Derivations, derivations, lasting, partners } from '#data/tables/derive';
import { type ExtraReward, extrarewards } from '#data/tables/extrarewards';
import { lookups } from '#data/tables/lookups';
import { fileOf, keys, registered, type Table } from '#data/tables/tables';
import { late } from '#data/tables/tablestore';
import { texts } from '#engine/prefab';
import { AssetType, resmanager } from '#startup/resmanager';

export type { Cost } from '#data/tools/costs';

interface Registration {
  name: string;
  path: string;
  key: string | undefined;
  /** Tables made from it. */
  derived: Derivations;
  /** Numbers in its cells are never text ids. */
  plain: boolean;
}

/** Tables whose numbers are never text ids. */
const numeric = new Set(['rollName', 'effect']);

type Rows = () => Table<object> | null;

/** Foes of the formation battles; the stages have a table of their own. */
type Monsters = Table<Record<string, number>>;

/** The configuration tables. This class loads them; its base classes look things up in them. */
export class clientdb extends lookups {
  static readonly instance = new clientdb();
  /** Called when the app goes to the background or comes back, before the events are sent. */
  readonly links: ((foreground: boolean) => void)[] = [];
  #registrations: Registration[] = [];
  readonly #monsters = new Map<string, Monsters | null>();
  readonly #extra = new extrarewards(this.tables);

  constructor() {
    super();
    onRoleEnd(() => {
      this.#extra.set([]);
      for (const name of this.#serverTables) this.tables.delete(name);
      this.#serverTables.clear();
    });
  }

  // --- registered tables

  initConfigCache(): void {
    this.#registrations = [];
    for (const name of registered) {
      this.addConfigCache(name, `config/${fileOf(name)}`, keys[name], derivations[name], numeric.has(name));
    }
  }

  addConfigCache(name: string, path: string, key?: string, derived: Derivations = {}, plain = false): void {
    this.#registrations.push({ name, path, key, derived, plain });
  }

  getLoadConfigCount(): number {
    return this.#registrations.length;
  }

  preloadConfig(): void {
    for (const { path } of this.#registrations) {
      resmanager.instance.preloadResource(AssetType.JsonAsset, path.toLowerCase());
    }
  }

  /** Computes a table's content before it is needed. `name`: the table, or one that is made from it. */
  prepare(name: string): void {
    const file = this.#registrations.find((one) => one.name === name || name in one.derived)?.path.toLowerCase();
    if (!file) return;
    resmanager.instance.loadResource(AssetType.JsonAsset, file, (_, asset) => {
      if (!asset) return;
      (asset.data as { prepare?(): void }).prepare?.();
      resmanager.instance.removeResource(AssetType.JsonAsset, file);
    });
  }

  /** Calls `onEach` for every table, missing ones too, with its position in the list. */
  loadConfig(_owner: unknown, onEach?: (position: string, error: Error | null) => void): void {
    this.#registrations.forEach((registration, position) => {
      const { name, path, key, plain } = registration;
      this.#read(path, key, plain, (rows, error) => {
        const store = (other?: Rows, failure: Error | null = null) => {
          this.#store(registration, rows, other);
          onEach?.(String(position), error ?? failure);
        };
        const partner = partners[name];
        if (partner) this.#read(`config/${partner}`, undefined, numeric.has(partner), store);
        else store();
      });
    });
  }

  #store({ name, derived }: Registration, rows: Rows, other: Rows = () => null): void {
    const isSource = Object.keys(derived).length > 0 && !lasting.has(name);
    if (!isSource) this.tables.set(name, rows);
    for (const [made, make] of Object.entries(derived)) {
      this.tables.set(
        made,
        late(() => make(rows() ?? {}, other() ?? {})),
      );
    }
    this.#extra.renew(name);
  }

  /** Calls `done` with a function that converts the file at its first call, and returns null if there is no file. */
  #read(path: string, key: string | undefined, plain: boolean, done: (rows: Rows, error: Error | null) => void): void {
    const file = path.toLowerCase();
    resmanager.instance.loadResource(AssetType.JsonAsset, file, (error, asset) => {
      if (asset) resmanager.instance.removeResource(AssetType.JsonAsset, file);
      const rows = late(() => asset && this.#convert(asset.data, key, plain));
      done(rows, error);
    });
  }

  /** The rows of a file that the resource manager holds. */
  loadJsonConfig(path: string, key?: string, plain = false): Table<object> | null {
    const asset = resmanager.instance.getResources(AssetType.JsonAsset, path.toLowerCase());
    return asset && this.#convert(asset.data, key, plain);
  }

  #convert(content: unknown, key: string | undefined, plain: boolean): Table<object> {
    return readColumns(content, key, plain ? undefined : this.#textOf);
  }

  readonly #textOf = (id: number): string | undefined => {
    const text = this.getConfigTextByID(id);
    return typeof text === 'string' ? text : undefined;
  };

  // --- texts: their files are loaded by the login and the loading screen

  loadTextNode(): void {
    const table = this.loadJsonConfig('config/textnode', '', true);
    this.tables.set('textnode', () => table);
    texts.of = (id) => this.getTextByID(id);
  }

  loadConfigTextNode(): void {
    const table = this.loadJsonConfig('config/configtextnode', '', true);
    this.tables.set('configtextnode', () => table);
  }

  // --- monsters of the formation battles: a table for each million of ids

  /** Calls `done` when these tables are loaded; at once if they already are. */
  addMonsterConfig(numbers: readonly number[], done?: () => void): void {
    const missing = [...new Set(numbers.map(monsterTable))].filter((name) => !this.#monsters.get(name));
    let left = missing.length;
    if (!left) done?.();
    for (const name of missing) {
      this.#read(`config/${name}`, undefined, false, (rows) => {
        this.#monsters.set(name, rows() as Monsters | null);
        if (--left === 0) done?.();
      });
    }
  }

  getMonsterDataById(id: number): Record<string, number> | null {
    return this.#monsters.get(monsterTable(Math.floor(id / 1000000)))?.[id] ?? null;
  }

  // --- what the server adds

  readonly #serverTables = new Set<string>();

  /** Stores the server's tables, by name, without converting them. */
  setServerCfg(tables: object): void {
    for (const [name, table] of Object.entries(tables)) {
      this.tables.set(name, () => table);
      this.#serverTables.add(name);
      this.#extra.renew(name);
    }
  }

  /** Extra rewards of events. While an event runs, stages and expeditions show them beside their usual rewards. */
  setExtReward(list: ExtraReward[]): void {
    this.#extra.set(list);
  }

  // --- the app in the background

  onEnterBackground(): void {
    for (const tell of this.links) tell(false);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_BACKGROUND);
  }

  onEnterForeground(): void {
    for (const tell of this.links) tell(true);
    eventmanager.getInstance().emit(UI_EVT.ON_ENTER_FOREGROUND);
  }
}

const monsterTable = (number: number) => `monster${String(number).padStart(2, '0')}`;
