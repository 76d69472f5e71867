import { execFileSync } from 'node:child_process';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { transformWithOxc } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Servers, startServers } from '#server/main';
import { serveBuilt } from '../tools/page.mjs';
import { inBrowser } from './browser';

inBrowser('the built client', ({ empty }) => {
  const folder = mkdtempSync(join(tmpdir(), 'built-'));
  let servers: Servers;
  let site: Awaited<ReturnType<typeof serveBuilt>>;

  beforeAll(async () => {
    servers = await startServers();
    execFileSync('node_modules/.bin/vite', ['build', '--outDir', folder, '--logLevel', 'error'], {
      env: { ...process.env, NODE_ENV: 'production', VITE_LOGIN_URL: servers.httpUrl },
    });
    site = await serveBuilt(folder);
  }, 120_000);

  afterAll(async () => {
    await site?.close();
    await servers?.close();
    rmSync(folder, { recursive: true });
  });

  test('comes to the login with a few requests', async () => {
    const page = await empty();
    let requests = 0;
    page.on('request', () => requests++);
    // The login scene asks for the notices last.
    const asked = page.waitForResponse(/notices/);
    // Until then it needs no features, no tables and none of their drawings.
    await page.route(/\/(home|config|pack\d+)-/, (route) => asked.then(() => route.continue()));
    await Promise.all([asked, page.goto(site.url)]);
    expect(requests).toBeLessThan(30);
  });

  test('is written in what phones of early 2022 can read', async () => {
    // Compiling for them must change nothing: a single word that they don't know makes a whole file unreadable to them.
    for (const file of readdirSync(join(folder, 'assets')).filter((name) => name.endsWith('.js'))) {
      const code = readFileSync(join(folder, 'assets', file), 'utf8');
      const lines = async (target: string | string[]) =>
        (await transformWithOxc(code, file, { target })).code.split('\n');
      const own = await lines('esnext');
      const changed = (await lines(['chrome100', 'safari16'])).filter((line, i) => line !== own[i]);
      expect(changed.slice(0, 3), file).toEqual([]);
    }
  });
});
