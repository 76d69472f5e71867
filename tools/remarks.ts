import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { clearNote } from '../src/data/tools/clearnote.ts';

/** Removes the remarks from the protocol texts in the build: they are most of the text. */
export const remarks = (): Plugin => ({
  name: 'remarks',
  apply: 'build',
  enforce: 'pre',
  load(id) {
    const [, file] = /^(.*\/res\/protocol\/\w+\.txt)\?raw$/.exec(id) ?? [];
    if (!file) return;
    const text = JSON.stringify(JSON.parse(clearNote(readFileSync(file, 'utf8'))));
    return `export default ${JSON.stringify(text)};`;
  },
});
