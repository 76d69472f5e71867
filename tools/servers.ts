import { createServer, type Server } from 'node:net';
import { createServerModuleRunner, type Plugin } from 'vite';
import type { Servers } from '#server/main';

const HOST = '127.0.0.1';
const PORT = 7301;

/** Takes the first free port from the given one on, until the servers are ready for it. */
function takePort(port: number): Promise<{ port: number; holder: Server }> {
  return new Promise((resolve) => {
    const holder = createServer();
    holder.once('error', () => resolve(takePort(port + 1)));
    holder.listen(port, HOST, () => resolve({ port, holder })).unref();
  });
}

/**
 * Starts the stand-in servers with the development server and tells the client their address in VITE_LOGIN_URL. Where
 * that variable is set already, the client uses the servers that it names. When their code or tables change, the
 * servers restart and forget all players.
 */
export function servers(): Plugin {
  let taken: { port: number; holder: Server };
  const address = () => `http://${HOST}:${taken.port}/`;
  let restart = () => {};
  let soon: NodeJS.Timeout;
  return {
    name: 'stand-in-servers',
    apply: (_, { command, mode, isPreview }) =>
      command === 'serve' && mode === 'development' && !isPreview && !process.env.VITE_LOGIN_URL,
    async config() {
      taken = await takePort(PORT);
      return { define: { 'import.meta.env.VITE_LOGIN_URL': JSON.stringify(address()) } };
    },
    async configureServer(vite) {
      const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });
      let running: Servers | undefined;
      const start = async () => {
        runner.clearCache();
        const { startServers } = await runner.import<typeof import('#server/main')>('/server/main.ts');
        taken.holder.close();
        await running?.close();
        running = await startServers({ port: taken.port });
      };
      let started = start();
      await started;
      vite.config.logger.info(`Stand-in servers: ${address()}`);
      vite.middlewares.use(({ url = '' }, _, next) => {
        if (!url.includes('play=')) return next();
        started.then(() => running?.welcome(url)).then(() => next(), next);
      });
      restart = () => {
        started = started.then(start).then(
          () => vite.environments.client.hot.send({ type: 'full-reload' }),
          (error) => vite.config.logger.error(`The stand-in servers go on as they were: ${error.stack}`),
        );
      };
      vite.httpServer?.once('close', () => running?.close());
    },
    hotUpdate: {
      order: 'post',
      handler({ modules }) {
        if (this.environment.name !== 'ssr' || !modules.length) return;
        clearTimeout(soon);
        soon = setTimeout(restart, 100);
      },
    },
  };
}
