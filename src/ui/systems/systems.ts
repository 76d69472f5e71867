import { AudioConfig } from '#ui/sound/audioconfig';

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

export interface SystemRow {
  readonly id: number;
  /** Without one the system can't be opened. */
  readonly prefab?: string;
  /** As written, or the number of an interface text. */
  readonly name?: string | number;
  /** A row of `systemopen`, or a control key; without it the system is open from the start. */
  readonly level?: number | string;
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
  /** Picture of the button that leads here. */
  readonly icon?: string;
}

/** Every screen with an id. Ids between the tens are pages of the row of their ten. */
// biome-ignore format: a row a line
export const SYSTEMS = {
} as const satisfies Record<string, SystemRow>;

export interface SystemTab {
  /** Title: as written, or the number of an interface text. */
  readonly sys: string | number;
  /** Shown for beasts that are active (1), not yet active (0), or for all (2). */
  readonly isActive?: 0 | 1 | 2;
}

/** Pages of a system by their own system id, or by position. */
// biome-ignore format: a row a line
export const TABS: Record<number, Readonly<Record<number, SystemTab>>> = {
};

/** System ids by name. */
export const SYS_VIEW_ENUM = Object.fromEntries(Object.entries(SYSTEMS).map(([name, row]) => [name, row.id])) as {
  readonly [Name in keyof typeof SYSTEMS]: (typeof SYSTEMS)[Name]['id'];
};
