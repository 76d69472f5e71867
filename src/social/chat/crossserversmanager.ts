import { commondefine } from '#data/commondefine';
import { storage } from '#engine/platform/storage';
import { chatmanager } from '#social/chat/chatmanager';

/**
 * The chat between players of different game servers, on a link of its own. Nothing connects it yet: that takes
 * `setServer` with its address, then `connect`.
 */
export class crossserversmanager extends chatmanager {
  static override readonly instance = new crossserversmanager();

  protected override readonly seen = storage;

  constructor() {
    super(commondefine.SOCKET_TYPE.CORSSGAME);
  }

  /** Everybody may speak. */
  protected override barred(): undefined {}

  /** No screen shows this chat, so a refusal isn't shown either. */
  protected override refused(): void {}
}
