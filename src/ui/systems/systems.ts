import type { Setting } from '#data/tables/rows';

/** How a system opens: as a full view, or as a popup above it. */
export enum SYS_VIEW_TYPE {
  VIEW = 1,
  TIP = 2,
}

/** The button of a locked system is hidden, or shows a lock. */
export enum SYS_BTNSHOW_TYPE {
  HIDE = 1,
  LOCK = 2,
}

/** Screens that hold doors to others. */
export type Hall = 'bar' | 'idle' | 'training' | 'trials' | 'day' | 'market' | 'arena';

/** A figure in an `Outlook`: one of `src/art/living`, a hero or a picture; position of its feet, and size. */
export type Guest = readonly [figure: string, x: number, y: number, size: number];

/** The picture of a mode in the lists of trials. */
export interface Outlook {
  /** The chapter whose landscape is shown, and how far it is shifted. */
  readonly land: readonly [chapter: number, shift: number];
  readonly guests?: readonly Guest[];
}

export interface SystemTab {
  /** The title, or its text id. */
  readonly sys: string | number;
  /** Shown for beasts that are active (1), not yet active (0), or for all (2). */
  readonly isActive?: 0 | 1 | 2;
}

/** A screen with an id, as a feature declares it in its `system.ts`. */
export interface SystemRow {
  /** Tables and servers use it, too. Ids that aren't multiples of ten are pages: 7203 uses the row of 7200. */
  readonly id: number;
  /** Without a prefab the system can't be opened. */
  readonly prefab?: string;
  /** The name, or its text id. */
  readonly name?: string | number;
  /** Id of a row of `systemopen`, or a name in `control`; absent: open from the start. */
  readonly level?: number | Setting;
  /** Its feature decides when it is open, see `setOpenRule`. */
  readonly ruled?: true;
  readonly tip?: true;
  /** The main scene's bars that it hides: the upper one, or both. */
  readonly hides?: 'top' | 'bars';
  readonly frameless?: true;
  /** A theme of `src/art/sounds/music/music.ts`; absent: the music of the chosen chapter. */
  readonly music?: string;
  /** Scroll position of the idle map when the player comes back from here. */
  readonly scroll?: number;
  /** Text under the button of the daily challenges. */
  readonly itemdes?: number;
  /** Picture of its doors, like `plate/envelope@3`: icon, and colour of the plate. */
  readonly icon?: string;
  /** The halls that have a door to it, with numbers that sort the doors. */
  readonly doors?: Partial<Record<Hall, number>>;
  /** It is this hall: it has the doors to others, and also shows their red points. */
  readonly hall?: Hall;
  /** The picture on its doors in `trials` and `day`. */
  readonly window?: Outlook;
  /** It is also a tab of the system with the same hundreds: 4020 of 4000. */
  readonly tab?: SystemTab;
  /** Titles of its pages, if they have no ids of their own. */
  readonly tabs?: readonly (string | number)[];
}

/** System ids by name; each feature declares its own in `system.ts`. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Systems {}
export type Ids<Rows extends Record<string, SystemRow>> = { readonly [Name in keyof Rows]: Rows[Name]['id'] };

const files = import.meta.glob<Record<string, SystemRow>>('/src/*/**/system.ts', { eager: true, import: 'default' });
const named = Object.values(files).flatMap((rows) => Object.entries(rows));

/** Ids for new systems begin here; the tables use lower ones. */
const OWN = 10_100;

/** Every screen with an id. */
export const SYSTEMS = Object.fromEntries(named) as Readonly<Record<keyof Systems, SystemRow>>;
/** System ids by name. */
export const SYS_VIEW_ENUM = Object.fromEntries(named.map(([name, { id }]) => [name, id])) as unknown as Systems;

const rows = named.map(([, row]) => row);
for (const [i, [name, { id }]] of named.entries()) {
  const other = named.findIndex(([, row]) => row.id === id);
  if (other === i) continue;
  const isTaken = (free: number) => rows.some((row) => Math.floor(row.id / 100) === free / 100);
  let free = OWN;
  while (isTaken(free)) free += 100;
  throw new Error(`${named[other][0]} and ${name} both have the id ${id}; ${free} is free`);
}

/** Pages of a system by their own system id, or by position. */
export const TABS: Record<number, Record<number, SystemTab>> = {};
for (const { id, tab, tabs } of rows) {
  const view = Math.floor(id / 100) * 100;
  if (tabs) TABS[id] = tabs.map((sys) => ({ sys }));
  if (tab) TABS[view] = { ...TABS[view], [id]: tab };
}

/** The systems that have a door in this hall, in the order of the doors. */
export const doorsOf = (hall: Hall): number[] =>
  rows
    .filter(({ doors }) => doors?.[hall])
    .sort((a, b) => a.doors![hall]! - b.doors![hall]!)
    .map(({ id }) => id);
