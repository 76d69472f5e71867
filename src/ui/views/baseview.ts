import { basecomponent } from '#ui/nodes/basecomponent';

/** Base of full views and their pages. */
export class baseview extends basecomponent {
  /** It fills the whole screen: nothing behind it has to be drawn. */
  covers = false;

  /** What the view was opened with; again when it is asked for while it is open. */
  receive(_params: object, _sysID?: number): void {}

  /** A red point has changed; without an id any may have. */
  updateRedPoint(_sysID?: number): void {}
}
