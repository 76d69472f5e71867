import { clientdb } from '#data/tables/clientdb';
import { escapeText } from '#engine/text/richtext';
import codes from './errorcodes.json';

/** Error code of the servers -> id of its interface text. */
const errorcodedef: Readonly<Record<string, number>> = codes;
export default errorcodedef;

/** Returns '' for an unknown code. */
export function getTextIdByErrorCode(code: string): number | '' {
  return Object.hasOwn(errorcodedef, code) ? errorcodedef[code] : '';
}

export function getTextByErrorCode(code: string): string {
  const id = getTextIdByErrorCode(code);
  return id === '' ? '' : clientdb.instance.getTextByID(id);
}

/** Rich text that tells the player about a refusal: the server's message, else the code's text, else the code. */
export function refusalText(code: string, message?: string | number): string {
  return escapeText(String(message ?? '')) || getTextByErrorCode(code) || escapeText(code);
}
