import { defineConfig } from 'vitest/config';

export default defineConfig({
  build: { target: 'es2022' },
  test: {
    include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'assets/**/*.test.ts', 'e2e/**/*.test.ts'],
  },
});
