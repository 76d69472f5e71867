import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { tabview } from '#ui/views/tabview';

const { WUXUE_XINFA, WUXUE_GONGFA, SHENGONG_JUEJI, SHENGONG_SHENGONG } = SYS_VIEW_ENUM;

/** Rows of `help`. */
const helps: Record<number, number> = {
  [WUXUE_XINFA]: 8001,
  [WUXUE_GONGFA]: 8002,
  [SHENGONG_JUEJI]: 8003,
  [SHENGONG_SHENGONG]: 8004,
};

/** The martial arts. Every page has its own help. */
export class artsview extends tabview {
  /** The pages that `pageIdx` counts, including those that have no tab here or are locked. */
  pages: readonly number[] = [];

  override receive({ pageIdx = 0 }: { pageIdx?: number }): void {
    this.tabs_pages.markTab(pageIdx);
    this.choose(this.pages[pageIdx]);
  }

  protected override turned(sysID: number): void {
    this.top_bar.setHelpCfg(this.sysID, { help: helps[sysID] });
  }
}
