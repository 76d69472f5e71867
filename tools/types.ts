import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { protocolFiles } from './protocol.ts';
import { rowFiles } from './rows.ts';

/** Writes what has changed. */
function make(): void {
  for (const [file, text] of Object.entries({ ...protocolFiles(), ...rowFiles() })) {
    if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
  }
}

/** Makes types from protocol texts and tables when Vite starts, and again when one of them changes. */
export const types = (): Plugin => ({
  name: 'types',
  config: make,
  configureServer({ watcher, config }) {
    const follow = (file: string) => {
      if (!/\/(assets\/res|server\/config)\//.test(file)) return;
      try {
        make();
      } catch (error) {
        config.logger.error(String(error));
      }
    };
    for (const event of ['add', 'change', 'unlink']) watcher.on(event, follow);
  },
});
