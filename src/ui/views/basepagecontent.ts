import type { Node } from '#engine/node';
import { baseview } from '#ui/views/baseview';

/** Base of the pages inside a view. */
export class basepagecontent extends baseview {
  /** What shows above the paper as long as the page does, if it has something of its own there: `node_stage`. */
  stage: Node | null = null;

  /** The page is shown: of what the view gives, if anything. */
  updatePage(_subject?: unknown): void {
    this.redraw();
  }
}
