import { device } from '#engine/platform/device';
import { logindata } from '#net/account/logindata';
import { channel } from '#net/channel';
import type { TopupOrder } from '#net/link/protocol';
import { callBridge } from '#startup/native';

function call(method: string, record?: object): void {
  if (device.native && device.android) callBridge(method, record && JSON.stringify(record));
}

/** The border to the channel's SDK in the phone's app, which calls back by name. */
export const CommonBridge = {
  gameLogin: () => call('gameLogin'),
  sdkPay: (record: object) => call('sdkPay', record),
  upLoadRole: (record: object) => call('upLoadRole', record),

  /** The SDK has logged the player in; the channel's class takes it from here. */
  onGameLoginCall: (_login: object): void => {},
  /** The SDK has taken no money for an order. */
  onPayFailed: (_order: TopupOrder): void => {},
  /** The player has left his account in the SDK's own menu: the next login is for another one. */
  sdkExitGame: () => {
    logindata.instance.myData = null;
    channel.resetLogin();
  },
};

/** For the app to find. */
export function installBridge(calls: Pick<typeof CommonBridge, 'onGameLoginCall' | 'onPayFailed'>): void {
  Object.assign(globalThis, { CommonBridge: Object.assign(CommonBridge, calls) });
}
