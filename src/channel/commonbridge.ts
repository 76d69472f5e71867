import { device } from '#engine/platform/device';
import { logindata } from '#net/account/logindata';
import { channel } from '#net/channel';
import type { TopupOrder } from '#net/link/protocol';
import { callBridge } from '#startup/native';

function call(method: string, record?: object): void {
  if (device.native && device.android) callBridge(method, record && JSON.stringify(record));
}

/** The interface to the channel's SDK in the phone's app, which calls these functions by name. */
export const CommonBridge = {
  gameLogin: () => call('gameLogin'),
  sdkPay: (record: object) => call('sdkPay', record),
  upLoadRole: (record: object) => call('upLoadRole', record),

  /** Called when the SDK has logged the player in; the channel's class replaces it. */
  onGameLoginCall: (_login: object): void => {},
  /** Called when the SDK has taken no money for an order. */
  onPayFailed: (_order: TopupOrder): void => {},
  /** Called when the player has logged out in the SDK's own menu: the next login is for another account. */
  sdkExitGame: () => {
    logindata.instance.myData = null;
    channel.resetLogin();
  },
};

/** Makes the bridge global, so that the app finds it. */
export function installBridge(calls: Pick<typeof CommonBridge, 'onGameLoginCall' | 'onPayFailed'>): void {
  Object.assign(globalThis, { CommonBridge: Object.assign(CommonBridge, calls) });
}
