import { bridge } from '#engine/platform/bridge';
import { device } from '#engine/platform/device';
import { buildSetting } from '#startup/buildsetting';

const TEXT = 'Ljava/lang/String;';
/** Our own class in the Android app, which wraps the channel's SDK. */
const BRIDGE = buildSetting('BRIDGE_CLASS') || 'CommonBridge';
const IOS_APP = 'AppController';

function call(className: string, method: string, text?: string, answer = 'V'): string {
  return text === undefined
    ? bridge.call(className, method, `()${answer}`)
    : bridge.call(className, method, `(${TEXT})${answer}`, text);
}

/** Calls a static method of the phone's own app, with a text or without. */
export function callNative(method: string, text?: string): void {
  call(device.android ? 'AppActivity' : IOS_APP, method, text);
}

/** Calls a static method of our class in the Android app. */
export function callBridge(method: string, text?: string): void {
  call(BRIDGE, method, text);
}

/** Asks our class in the Android app for a text, or on iOS the app itself. */
export const askNative = (method: string): string => call(device.android ? BRIDGE : IOS_APP, method, undefined, TEXT);
