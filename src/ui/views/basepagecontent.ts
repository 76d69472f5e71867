import type { Node } from '#engine/node';
import { baseview } from '#ui/views/baseview';

export interface AttrLine {
  /** Id of the attribute. */
  type: number;
  cur: number;
  next: number;
}

type Attributes = Readonly<Record<string, number>>;

/** Base of the pages inside a view. */
export class basepagecontent extends baseview {
  /** What shows above the paper as long as the page does, if it has something of its own there: `node_stage`. */
  stage: Node | null = null;

  /** The page is shown, or must show its news: of what the view gives, if anything. */
  updatePage(_subject?: unknown): void {}

  /** Attributes before and after an upgrade. `extra` counts on both sides where a line exists. */
  getAttrList(cur: Attributes, next: Attributes, extra: Attributes = {}): AttrLine[] {
    return Object.keys({ ...cur, ...next })
      .map((id) => {
        const more = extra[id] ?? 0;
        return { type: Number(id), cur: (cur[id] ?? 0) + more, next: (next[id] ?? cur[id]) + more };
      })
      .sort((a, b) => a.type - b.type);
  }
}
