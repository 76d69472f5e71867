/** Replaces each comment by a line break; a `//` right after a colon belongs to an address, and stays. */
export const clearNote = (text: string): string => text.replace(/\/\*[\s\S]*?\*\/|(^|[^:])\/\/.*/g, '$1\n');
