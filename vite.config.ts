import { defineConfig } from 'vitest/config';
import { icons } from './tools/icons';

export default defineConfig({
  plugins: [icons()],
  build: { target: 'es2022' },
  test: {
    include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'assets/**/*.test.ts', 'e2e/**/*.test.ts'],
  },
});
