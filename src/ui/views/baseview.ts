import type { AttributeChange } from '#ui/attributes/eftchangecell';
import { basecomponent } from '#ui/nodes/basecomponent';

type Attributes = Readonly<Record<string, number>>;

/** Base of full views and their pages. */
export class baseview extends basecomponent {
  /** It fills the whole screen: nothing behind it has to be drawn. */
  covers = false;

  /** What the view was opened with; again when it is asked for while it is open. */
  receive(_params: object, _sysID?: number): void {}

  /** A red point has changed; without an id any may have. */
  updateRedPoint(_sysID?: number): void {}

  /** Attributes before and after an upgrade. `extra` counts on both sides where a line exists. */
  getAttrList(cur: Attributes, next: Attributes, extra: Attributes = {}): AttributeChange[] {
    return Object.keys({ ...cur, ...next })
      .map((id) => {
        const more = extra[id] ?? 0;
        return { type: Number(id), cur: (cur[id] ?? 0) + more, next: (next[id] ?? cur[id]) + more };
      })
      .sort((a, b) => a.type - b.type);
  }
}
