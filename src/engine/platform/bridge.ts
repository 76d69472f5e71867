export type NativeCall = (className: string, method: string, signature: string, ...texts: string[]) => string;

/** Static methods of the phone's native code. A native shell, or a test, puts its own call here. */
export const bridge: { call: NativeCall } = {
  call(className, method) {
    throw new Error(`no native code: ${className}.${method}`);
  },
};
