import { basesdk } from '#channel/basesdk';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { device } from '#engine/platform/device';
import { dialogs } from '#net/link/dialogs';
import { refusalText } from '#net/link/errorcodedef';
import type { TopupOrder } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** The channel for development: a payment only needs a confirmation, and all kinds of sharing work. */
export class developmentsdk extends basesdk {
  override readonly shares = [600, 602, 603];

  constructor() {
    super();
    // The browser's own shortcut for bookmarks; the browser doesn't tell whether one was added.
    globalThis.addEventListener?.('keydown', ({ key, ctrlKey, metaKey }) => {
      if (key === 'd' && (ctrlKey || metaKey)) this.onAddToFavoriteCallback();
    });
  }

  override pay(order: TopupOrder, tier: Row<'topup'>): void {
    const fail = () => this.onPayFailed(order);
    // Leaving the page with the question open counts as not paid.
    globalThis.addEventListener?.('pagehide', fail);
    const pay = () => {
      globalThis.removeEventListener?.('pagehide', fail);
      this.request<{ code: string }>(`${this.getURL()}Pay?order=${order.orderID}`, ({ code }) => {
        if (code === 'success') return;
        tipsmanager.instance.flyMsg(refusalText(code));
        fail();
      });
    };
    dialogs.ask({
      title: text(200098),
      text: `花费${text(203989, tier.cost)}购买${tier.name}？`,
      buttons: [
        { label: text(101295), press: pay },
        { label: text(101294), press: fail },
      ],
    });
  }

  /** Copies the game's address, to be sent to friends. */
  override share(): void {
    this.setClipboardData(device.address, (copied) => {
      tipsmanager.instance.flyMsg(copied ? '链接已复制，快发给好友吧' : '无法复制链接');
      if (copied) this.onShareCallback();
    });
  }

  override collectGame(): void {
    dialogs.ask({
      title: text(200098),
      text: `${text(400356)}？`,
      buttons: [
        { label: text(101295), press: () => this.onAddToDesktopCallback() },
        { label: text(101294), press: () => {} },
      ],
    });
  }
}
