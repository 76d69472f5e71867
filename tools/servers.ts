import { createServer } from 'node:net';
import { createServerModuleRunner, type Plugin } from 'vite';

const PORT = 7301;
const HOST = '127.0.0.1';

/** The first free port from the given one on. */
function freePort(port: number): Promise<number> {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, HOST, () => probe.close(() => resolve(port)));
  });
}

/**
 * Starts the stand-in servers with the development server and tells the client their address in VITE_LOGIN_URL. Where
 * that variable is set already, the client uses the servers that it names.
 */
export function servers(): Plugin {
  let port = 0;
  return {
    name: 'stand-in-servers',
    apply: (_, { command, mode, isPreview }) =>
      command === 'serve' && mode === 'development' && !isPreview && !process.env.VITE_LOGIN_URL,
    async config() {
      port = await freePort(PORT);
      return { define: { 'import.meta.env.VITE_LOGIN_URL': JSON.stringify(`http://${HOST}:${port}/`) } };
    },
    async configureServer(vite) {
      const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });
      const { startServers } = await runner.import('/server/main.ts');
      const running = await startServers({ port });
      vite.httpServer?.once('close', () => running.close());
    },
  };
}
