/** The text with a line break for every remark; a `//` right after a colon belongs to an address. */
export const clearNote = (text: string): string => text.replace(/\/\*[\s\S]*?\*\/|(^|[^:])\/\/.*/g, '$1\n');
