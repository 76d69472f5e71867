// Runs before the browser tests: builds the client once for all of them, while the unit tests run.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type Plugin } from 'vite';
import type { TestProject } from 'vitest/node';
import { findChromium, serveBuilt } from '../tools/page.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    /** The client's address. */
    site: string;
  }
}

/** Adds `door.ts` to the page, so that tests can ask for modules of the client. */
const door: Plugin = {
  name: 'door',
  transformIndexHtml: {
    order: 'pre',
    handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/e2e/door.ts' } }],
  },
};

export default async function ({ provide }: TestProject): Promise<() => unknown> {
  // Printed at the end, where it is noticed.
  if (!findChromium()) return () => console.log('No Chromium on the path or in CHROMIUM: no test ran in a browser.');
  const outDir = mkdtempSync(join(tmpdir(), 'site-'));
  const built = build({
    mode: 'development',
    logLevel: 'error',
    plugins: [door],
    build: {
      outDir,
      minify: false,
      reportCompressedSize: false,
      rolldownOptions: { input: ['index.html', 'e2e/empty.html'] },
    },
  });
  const site = await serveBuilt(outDir, built);
  provide('site', site.url);
  return async () => {
    await site.close();
    rmSync(outDir, { recursive: true });
  };
}
