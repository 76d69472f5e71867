import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { startServers } from '#server/main';
import { serveBuilt } from '../tools/page.mjs';
import { inBrowser } from './browser';

inBrowser('the built client', ({ empty }) => {
  test('comes to the login with a few requests', async () => {
    const folder = mkdtempSync(join(tmpdir(), 'built-'));
    const servers = await startServers();
    execFileSync('node_modules/.bin/vite', ['build', '--outDir', folder, '--logLevel', 'error'], {
      env: { ...process.env, NODE_ENV: 'production', VITE_LOGIN_URL: servers.httpUrl },
    });
    const site = await serveBuilt(folder);
    onTestFinished(async () => {
      await site.close();
      await servers.close();
      rmSync(folder, { recursive: true });
    });

    const page = await empty();
    const files: string[] = [];
    page.on('request', (request) => files.push(request.url()));
    // The login scene asks for the notices last.
    await Promise.all([page.waitForResponse(/notices/), page.goto(site.url)]);
    expect(files.length).toBeLessThan(30);
    // Until it asks the login server it does without features, tables and their drawings.
    const before = files.slice(
      0,
      files.findIndex((url) => url.startsWith(servers.httpUrl)),
    );
    expect(before.filter((url) => /\/(home|config|pack\d+)-/.test(url))).toEqual([]);
  });
});
