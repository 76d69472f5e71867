import type { Setting } from '#data/tables/rows';

/** How a system opens: as the full view, or as a popup above it. */
export enum SYS_VIEW_TYPE {
  VIEW = 1,
  TIP = 2,
}

/** How the button of a system that is still locked shows. */
export enum SYS_BTNSHOW_TYPE {
  HIDE = 1,
  LOCK = 2,
}

/** Screens that hold doors to others. */
export type Hall = 'bar' | 'idle' | 'training' | 'trials' | 'day' | 'market' | 'arena';

/** Who leans out of a window: a figure of `src/art/living`, a hero or a picture; where its feet are, and its size. */
export type Guest = readonly [figure: string, x: number, y: number, size: number];

/** How a way to play is seen in the lists of trials. */
export interface Outlook {
  /** The chapter whose land is seen, and what of it. */
  readonly land: readonly [chapter: number, shift: number];
  readonly guests?: readonly Guest[];
}

export interface SystemTab {
  /** Title: as written, or the number of an interface text. */
  readonly sys: string | number;
  /** Shown for beasts that are active (1), not yet active (0), or for all (2). */
  readonly isActive?: 0 | 1 | 2;
}

/** What a feature tells of a screen with an id, in its `system.ts`. */
export interface SystemRow {
  /** Known to tables and servers. Ids between the tens are pages of the row of their ten. */
  readonly id: number;
  /** Without one the system can't be opened. */
  readonly prefab?: string;
  /** As written, or the number of an interface text. */
  readonly name?: string | number;
  /** A row of `systemopen`, or a control key; without it the system is open from the start. */
  readonly level?: number | Setting;
  /** Open only when its feature says so. */
  readonly ruled?: true;
  readonly tip?: true;
  /** The main scene's bars that stay away: the upper one, or both. */
  readonly hides?: 'top' | 'bars';
  readonly frameless?: true;
  /** A theme of `src/art/sounds/music/music.ts`; without one the place of the chosen chapter is heard. */
  readonly music?: string;
  /** Where the idle map stands when the player comes back from here. */
  readonly scroll?: number;
  /** Text under the button of the daily challenges. */
  readonly itemdes?: number;
  /** Picture of the button that leads here: `plate/envelope@3`, by the icon and the colour of its ground. */
  readonly icon?: string;
  /** Where its doors are, and its place among the others there. */
  readonly doors?: Partial<Record<Hall, number>>;
  /** It holds the doors of others, and shows their red points. */
  readonly hall?: Hall;
  /** What is seen of it behind its door in `trials` and `day`. */
  readonly window?: Outlook;
  /** Its tab in the view of its hundred. */
  readonly tab?: SystemTab;
  /** Titles of pages that have no ids of their own. */
  readonly tabs?: readonly (string | number)[];
}

/** Ids by name, as the features' `system.ts` declare them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Systems {}
export type Ids<Rows extends Record<string, SystemRow>> = { readonly [Name in keyof Rows]: Rows[Name]['id'] };

const files = import.meta.glob<Record<string, SystemRow>>('/src/*/**/system.ts', { eager: true, import: 'default' });
const named = Object.values(files).flatMap((rows) => Object.entries(rows));

/** Up to here the tables name systems. */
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

/** The systems with a door there, in their order. */
export const doorsOf = (hall: Hall): number[] =>
  rows
    .filter(({ doors }) => doors?.[hall])
    .sort((a, b) => a.doors![hall]! - b.doors![hall]!)
    .map(({ id }) => id);
