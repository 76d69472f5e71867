import type { SYS_BTNSHOW_TYPE, SYS_VIEW_TYPE, SystemTab } from '#ui/systems/systems';

/** What a system is at this moment, with its texts and open level. */
export interface sysdata {
  readonly sysID: number;
  readonly name: string;
  /** Player level from which it is open; undefined: never by level. */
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
