// Runs a TypeScript module of the project in Node: node tools/run.mjs FILE [arguments]
import { resolve } from 'node:path';
import { createServer, createServerModuleRunner } from 'vite';

const server = await createServer({
  server: { middlewareMode: true, hmr: false, ws: false, watch: null },
  appType: 'custom',
  logLevel: 'error',
  mode: 'tool',
});
const runner = createServerModuleRunner(server.environments.ssr, { hmr: false });
try {
  await runner.import(resolve(process.argv[2]));
} finally {
  await runner.close();
  await server.close();
}
