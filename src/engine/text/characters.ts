/** A text with one of these may have emoji that are more than one character. */
const SIGNS = /[\u200d\u20e3\ufe0f\ud83c-\ud83e]/;
const PICTURE =
  '(?:\\p{Emoji_Modifier_Base}\\p{Emoji_Modifier}|\\p{Emoji_Presentation}|\\p{Extended_Pictographic}\\ufe0f)';
/** Flags, keycaps, and pictures with their skin colours and whatever is joined to them. */
const EMOJI = `\\p{Regional_Indicator}{2}|[0-9#*]\\ufe0f?\\u20e3|${PICTURE}(?:\\u200d(?:${PICTURE}|\\p{Extended_Pictographic}))*`;
const CHARACTERS = new RegExp(`${EMOJI}|.`, 'gsu');
const ALONE = new RegExp(`^(?:${EMOJI})$`, 'u');

/** The characters of a text, where an emoji counts as one, however many code points it has. */
export const characters = (text: string): Iterable<string> =>
  SIGNS.test(text) ? (text.match(CHARACTERS) ?? []) : text;

/** Whether a character has its own colours. */
export const isEmoji = (character: string): boolean =>
  character > '\u2000' || character.length > 1 ? ALONE.test(character) : false;
