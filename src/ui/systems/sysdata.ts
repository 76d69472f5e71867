import type { SYS_BTNSHOW_TYPE, SYS_VIEW_TYPE, SystemTab } from '#ui/systems/systems';

/** A system with its texts and the level that opens it. */
export interface sysdata {
  readonly sysID: number;
  readonly name: string;
  /** The player's level that opens it; undefined: no level does. */
  readonly level: number | undefined;
  readonly rootPrefab: string | undefined;
  readonly viewType: SYS_VIEW_TYPE;
  readonly btnShowType: SYS_BTNSHOW_TYPE;
  readonly mainIcon: string | undefined;
  readonly tab: Readonly<Record<number, SystemTab>> | undefined;
  readonly bgMusic: string | null;
  readonly scroll_x: number;
  readonly itemdes: number;
  readonly isShowTop: boolean;
  readonly isShowBtm: boolean;
  readonly isShowViewFrame: boolean;
}
