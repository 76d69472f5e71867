import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import { build } from 'vite';

const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.woff2': 'font/woff2' };

/** Compresses as much as web servers do with files that they keep. */
const PACKED = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

/** Builds the client from a page and serves it as the README asks for: compressed, and cached by browsers. */
export async function serveBuild(page: string): Promise<{ url: string; close(): void }> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  const options = { outDir: folder, rolldownOptions: { input: page } };
  await build({ build: options, mode: 'production', logLevel: 'error' });
  // The development servers of other benchmarks read it, too.
  process.env.NODE_ENV = NODE_ENV;
  const packed = new Map<string, Buffer>();
  const server = createServer(({ url = '/' }, response) => {
    try {
      if (!packed.has(url)) packed.set(url, brotliCompressSync(readFileSync(join(folder, url)), PACKED));
      const headers = { 'Content-Type': TYPES[extname(url)], 'Content-Encoding': 'br' };
      const kept = url.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache';
      response.writeHead(200, { ...headers, 'Cache-Control': kept });
      response.end(packed.get(url));
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/${page}`,
    close() {
      server.close();
      rmSync(folder, { recursive: true });
    },
  };
}
