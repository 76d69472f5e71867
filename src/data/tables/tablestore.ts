import type { Tables } from '#data/tables/tables';
import { clone } from '#data/tools/clone';

/** What a table or a row holds. */
export type Entry<T> = T extends readonly (infer Item)[] ? Item : T extends object ? T[keyof T] : never;
type Key = string | number;

/** Tables by name, each made when it is first asked for. */
export type LateTables = Map<string, () => unknown>;

/** Calls `make` at the first call, and returns the same result from then on. */
export function late<T>(make: () => T): () => T {
  let made: { thing: T } | undefined;
  return () => {
    made ??= { thing: make() };
    return made.thing;
  };
}

/** All tables by name. Rows are shared and must not be changed, unless a look-up says that it gives a copy. */
export class tablestore {
  protected readonly tables: LateTables = new Map();

  /** A whole table, named as it was registered. */
  getData<Name extends keyof Tables>(name: Name): Tables[Name] | null;
  getData(name: string): unknown {
    return this.tables.get(name)?.() ?? null;
  }

  /** A copy of a row, or of one entry of it. */
  getBaseVoById<Name extends keyof Tables>(table: Name, key: Key): Entry<Tables[Name]> | null;
  getBaseVoById<Name extends keyof Tables>(table: Name, key: Key, subKey: Key): Entry<Entry<Tables[Name]>> | null;
  // biome-ignore lint/suspicious/noExplicitAny: tables that only the server sends
  getBaseVoById(table: string, key: Key, subKey?: Key | null): any;
  getBaseVoById(table: string, key: Key, subKey?: Key | null): unknown {
    return clone(this.getBaseVoById_not_Clone(table, key, subKey));
  }

  /** The same without a copy: don't change it. */
  getBaseVoById_not_Clone<Name extends keyof Tables>(table: Name, key: Key): Entry<Tables[Name]> | null;
  getBaseVoById_not_Clone<Name extends keyof Tables>(
    table: Name,
    key: Key,
    subKey: Key,
  ): Entry<Entry<Tables[Name]>> | null;
  // biome-ignore lint/suspicious/noExplicitAny: tables that only the server sends
  getBaseVoById_not_Clone(table: string, key: Key, subKey?: Key | null): any;
  getBaseVoById_not_Clone(table: string, key: Key, subKey?: Key | null): unknown {
    const rows = this.tables.get(table) ?? this.tables.get(table.toLowerCase());
    const row = (rows?.() as Record<Key, Record<Key, unknown>> | null)?.[key];
    return (subKey === undefined || subKey === null ? row : row?.[subKey]) || null;
  }

  /** The first row that has all these values. */
  find<Name extends keyof Tables>(table: Name, values: Partial<Entry<Tables[Name]>>): Entry<Tables[Name]> | null {
    const wanted = Object.entries(values) as [keyof Entry<Tables[Name]>, unknown][];
    return this.rows(table).find((row) => wanted.every(([column, value]) => row[column] === value)) ?? null;
  }

  /** All rows of a table. Those with whole numbers as keys come first, in ascending order. */
  rows<Name extends keyof Tables>(table: Name): Entry<Tables[Name]>[] {
    return Object.values(this.getData(table) ?? {}) as Entry<Tables[Name]>[];
  }
}
