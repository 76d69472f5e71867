import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

export const isSource = (file: string) =>
  /\/(src|assets)\/.*\.(ts|json|txt)$/.test(file) && !/\.(test|d)\.ts$/.test(file);

const read = new Map<string, { changed: number; text: string }>();

/** The text of every module and table of the client; only files that changed are read again. */
export function sources(root: string): { file: string; text: string }[] {
  const found: { file: string; text: string }[] = [];
  for (const folder of ['src', 'assets']) {
    for (const name of readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })) {
      const file = join(root, folder, name);
      if (!isSource(file)) continue;
      const changed = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
      if (changed === undefined) continue;
      let entry = read.get(file);
      if (entry?.changed !== changed) {
        entry = { changed, text: readFileSync(file, 'utf8') };
        read.set(file, entry);
      }
      found.push({ file, text: entry.text });
    }
  }
  return found;
}
