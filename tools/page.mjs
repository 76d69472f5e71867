// A development server of its own and a browser without a window, for tools and tests.
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import { createServer, preview } from 'vite';

/** The browser named by the setting CHROMIUM, or the first on the path. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => names.map((name) => join(folder, name))).find((file) => existsSync(file));
}

export function startBrowser(executablePath = findChromium()) {
  return chromium.launch({
    executablePath,
    args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
}

/** Serves the client on a free port; servers side by side keep their prepared packages apart by `name`. */
export async function serve(name) {
  const server = await createServer({
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    cacheDir: `node_modules/.cache/vite-${name}`,
    logLevel: 'error',
  });
  await server.listen();
  const { port } = server.httpServer.address();
  return { url: `http://127.0.0.1:${port}/`, close: () => server.close() };
}

/** Serves a folder that `npm run build` has filled. Requests wait until `built` resolves. */
export async function serveBuilt(outDir, built = Promise.resolve()) {
  const patience = {
    name: 'patience',
    configurePreviewServer({ middlewares }) {
      middlewares.use((_request, _response, next) => built.then(() => next(), next));
    },
  };
  const server = await preview({
    preview: { port: 0, host: '127.0.0.1' },
    build: { outDir },
    logLevel: 'error',
    plugins: [patience],
  });
  return { url: server.resolvedUrls.local[0], close: () => server.close() };
}
