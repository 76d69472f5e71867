import { commondefine } from '#data/commondefine';
import { storage } from '#engine/platform/storage';
import { chatmanager } from '#social/chat/chatmanager';

/**
 * Talk between players of different game servers, on a link of its own. Nobody has told its address yet: whoever does
 * calls `setServer`, then `connect`.
 */
export class crossserversmanager extends chatmanager {
  static override readonly instance = new crossserversmanager();

  protected override readonly seen = storage;

  constructor() {
    super(commondefine.SOCKET_TYPE.CORSSGAME);
  }

  /** Everybody may speak. */
  protected override barred(): undefined {}

  /** Nobody looks at it, so nobody is told. */
  protected override refused(): void {}
}
