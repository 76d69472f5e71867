import { basesdk } from '#channel/basesdk';
import { installBridge } from '#channel/commonbridge';
import { device } from '#engine/platform/device';
import { httpproxy } from '#net/account/httpproxy';
import type { TopupOrder } from '#net/link/protocol';
import { socketmanager } from '#net/link/socketmanager';
import { callNative } from '#startup/native';

/** An order to pay through the channel: the servers' data and those of its price tier. */
export interface Order extends TopupOrder {
  type?: number;
}

/** Type of the tiers that sell diamonds, and the name of diamonds in channels. */
export const [DIAMONDS, INGOTS] = [2, '元宝'];

/** Only the phone's own app has these operations; everywhere else they do nothing. */
export function callApp(method: string, value?: unknown): void {
  if (!device.native || !device.android) return;
  callNative(method, value === undefined || typeof value === 'string' ? value : JSON.stringify(value));
}

/** A channel whose SDK lies in the phone's own app. */
export class nativesdk extends basesdk {
  override init(): void {
    installBridge({
      onGameLoginCall: (login) => this.sdkLoginBack(login),
      onPayFailed: (order) => this.onPayFailed(order),
    });
  }

  /** `isKnown`: the SDK has reported this account before, so the player may be in the game already. */
  protected enter(isKnown: boolean): void {
    if (!isKnown || !socketmanager.instance.account) httpproxy.instance.loginLoginServer();
  }

  override logout(): void {
    callApp('SDK_logout');
  }
  override exitGame(force: string): void {
    callApp('SDK_exit', force);
  }
  override requestPermissions(): void {
    callApp('SDK_requestPermissions');
  }
}
