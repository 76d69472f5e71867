/** A setting of this build: the environment variable `VITE_<name>`, or the empty text. */
export const buildSetting = (name: string): string => import.meta.env[`VITE_${name}`] ?? '';
