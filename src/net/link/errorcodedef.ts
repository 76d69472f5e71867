import { clientdb } from '#data/tables/clientdb';
import { escapeText } from '#engine/text/richtext';
import codes from './errorcodes.json';

/** Error code of the servers -> id of its interface text. */
const errorcodedef: Readonly<Record<string, number>> = codes;
export default errorcodedef;

/** The empty text for a code that is not known. */
export function getTextIdByErrorCode(code: string): number | '' {
  return Object.hasOwn(errorcodedef, code) ? errorcodedef[code] : '';
}

export function getTextByErrorCode(code: string): string {
  const id = getTextIdByErrorCode(code);
  return id === '' ? '' : clientdb.instance.getTextByID(id);
}

/** What the player reads of a refusal, as rich text: the server's own words, which may be a number, else the code's text. */
export function refusalText(code: string, message?: string | number): string {
  return escapeText(String(message ?? '')) || getTextByErrorCode(code) || escapeText(code);
}
