import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { escapeText } from '#engine/text/richtext';
import type { LetterRecord } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';

const { MAIL_STATE, MAIL_TITLE, MAIL_CONTENT } = commondefine;
/** Text of a letter without a text of its own. */
const USUAL = 204048;

/** Decodes a text of the servers; one that can't be decoded stays as it is. */
function decoded(value: string | number | undefined): string {
  const written = String(value ?? '');
  try {
    return decodeURI(written);
  } catch {
    return written;
  }
}

export const isWaiting = ({ take }: LetterRecord): boolean => take === MAIL_STATE.UNREAD;

export function titleOf({ awardFrom, params }: LetterRecord): string {
  const usual = MAIL_TITLE[Number(awardFrom)];
  return decoded(params?.awardTitle) || (usual ? text(usual) : '');
}

/** The letter's text as rich text; markup in the servers' own texts is escaped. */
export function contentOf({ awardFrom, params }: LetterRecord): string {
  const { awardTitle: _, awardString: own = '', ...values } = params ?? {};
  if (String(own).replace('%s', '')) return escapeText(decoded(own));
  const usual = Number(awardFrom) ? MAIL_CONTENT[Number(awardFrom)] : USUAL;
  return usual ? text(usual, ...Object.values(values).map((value) => escapeText(decoded(value)))) : '';
}

/** The gifts that the tables know, and the id of the last unknown one. */
export function giftsOf({ objs }: LetterRecord): { gifts: Goods[]; unknown?: number } {
  const all = Object.entries(objs).map(([id, count]) => ({ id: Number(id), count }));
  const isKnown = ({ id }: Goods) => !!clientdb.instance.getBaseDataByID(id).baseData;
  return { gifts: all.filter(isKnown), unknown: all.findLast((one) => !isKnown(one))?.id };
}

/** Those with gifts come first, then the newest. */
export const inOrder = (letters: readonly LetterRecord[]): LetterRecord[] =>
  [...letters].sort((a, b) => a.take - b.take || b.awardTime - a.awardTime);
