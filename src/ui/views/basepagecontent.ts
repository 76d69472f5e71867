import type { Node } from '#engine/node';
import { baseview } from '#ui/views/baseview';

/** Base of the pages inside a view. */
export class basepagecontent extends baseview {
  /** The page's `node_stage`, if it has one: it shows above the paper while the page is active. */
  stage: Node | null = null;

  /** Called when the page shows. `subject`: what the view passes to its pages, like a hero. */
  updatePage(_subject?: unknown): void {
    this.redraw();
  }
}
