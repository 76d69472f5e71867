import { bridge } from '#engine/platform/bridge';
import { device } from '#engine/platform/device';

/** A static operation of the phone's own app, with a text or without; the answer is a text. */
export function callNative(method: string, text?: string, answers = false): string {
  const className = device.android ? 'AppActivity' : 'AppController';
  const signature = `(${text === undefined ? '' : 'Ljava/lang/String;'})${answers ? 'Ljava/lang/String;' : 'V'}`;
  return text === undefined
    ? bridge.call(className, method, signature)
    : bridge.call(className, method, signature, text);
}
