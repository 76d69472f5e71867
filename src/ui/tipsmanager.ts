import { flyMsg, openTip } from '#ui/opentip';

/** The one place that opens popups. */
export class tipsmanager {
  static readonly instance = new tipsmanager();

  readonly showTip = openTip;
  readonly flyMsg = flyMsg;
}
