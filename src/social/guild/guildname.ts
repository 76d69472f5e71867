import { isNameReadable } from '#data/tools/names';

/** Latin letters and digits, and characters that take three bytes in UTF-8, like Chinese. */
const ALLOWED = /^[A-Za-z0-9\u0800-\ud7ff\ue000-\uffff]*$/;

/** The text that says what is wrong with the name of a new guild. */
export function guildNameFault(name: string): number | undefined {
  if (!name) return 116024;
  if (!ALLOWED.test(name) || !isNameReadable(name)) return 116045;
  if (name.length < 2) return 116046;
  return name.length > 6 ? 116047 : undefined;
}
