import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { chunks } from './tools/chunks.ts';
import { fonts } from './tools/fonts.ts';
import { frontPage } from './tools/frontpage.ts';
import { icons } from './tools/icons.ts';
import { loginAddress } from './tools/loginaddress.ts';
import { remarks } from './tools/remarks.ts';
import { servers } from './tools/servers.ts';
import { types } from './tools/types.ts';

export default defineConfig({
  plugins: [types(), remarks(), icons(), fonts(), servers(), loginAddress(), chunks(), frontPage()],
  build: { target: 'es2022' },
  test: {
    silent: 'passed-only',
    // Nearly every test file needs the whole client: this way each worker reads it once.
    pool: 'vmThreads',
    // A single worker would run all files in one context, where they disturb each other.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    // On a busy machine a second's work may take many.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    projects: [
      {
        extends: true,
        test: { name: 'unit', include: ['{src,server,assets}/**/*.test.ts'], setupFiles: 'tools/sameday.ts' },
      },
      // Each draws without a graphics chip on several cores: afterwards, and few at a time.
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['e2e/**/*.test.ts'],
          globalSetup: 'e2e/site.ts',
          expect: { poll: { timeout: 60_000 } },
          maxWorkers: 4,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
