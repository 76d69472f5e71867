import { bridge } from '#engine/platform/bridge';
import { device } from '#engine/platform/device';
import { channel } from '#net/channel';
import { setting } from '#startup/settings';

/** Our own class in the phone's app. */
const BRIDGE = setting('BRIDGE_CLASS') || 'CommonBridge';

function call(method: string, record?: object): void {
  if (!device.native || !device.android) return;
  if (record) bridge.call(BRIDGE, method, '(Ljava/lang/String;)V', JSON.stringify(record));
  else bridge.call(BRIDGE, method, '()V');
}

/** The border to the channel's SDK in the phone's app, which calls back by name. */
export const CommonBridge = {
  gameLogin: () => call('gameLogin'),
  sdkPay: (record: object) => call('sdkPay', record),
  upLoadRole: (record: object) => call('upLoadRole', record),

  /** The SDK has logged the player in; the channel's class takes it from here. */
  onGameLoginCall: (_login: object): void => {},
  sdkExitGame: () => channel.resetLogin(),
};

/** For the app to find. */
export function installBridge(onGameLoginCall: (login: object) => void): void {
  CommonBridge.onGameLoginCall = onGameLoginCall;
  Object.assign(globalThis, { CommonBridge });
}
