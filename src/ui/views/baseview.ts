import type { AttributeChange } from '#ui/attributes/eftchangecell';
import { basecomponent } from '#ui/nodes/basecomponent';

type Attributes = Readonly<Record<string, number>>;

/** Base of full views and their pages. */
export class baseview extends basecomponent {
  /** True: it fills the whole screen, so that nothing behind it is drawn. */
  covers = false;

  /** Gets what the view was opened with; called again if the view is opened while it is open. */
  receive(_params: object, _sysID?: number): void {}

  /** Called when the red point of a system has changed; without an id, when any may have. */
  updateRedPoint(_sysID?: number): void {}

  /** Attributes before and after an upgrade. `extra` is added to both values, but adds no attributes. */
  getAttrList(cur: Attributes, next: Attributes, extra: Attributes = {}): AttributeChange[] {
    return Object.keys({ ...cur, ...next })
      .map((id) => {
        const more = extra[id] ?? 0;
        return { type: Number(id), cur: (cur[id] ?? 0) + more, next: (next[id] ?? cur[id]) + more };
      })
      .sort((a, b) => a.type - b.type);
  }
}
