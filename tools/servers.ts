import { createServer, type Server } from 'node:net';
import { createServerModuleRunner, type Plugin } from 'vite';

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
 * that variable is set already, the client uses the servers that it names.
 */
export function servers(): Plugin {
  let taken: { port: number; holder: Server };
  return {
    name: 'stand-in-servers',
    apply: (_, { command, mode, isPreview }) =>
      command === 'serve' && mode === 'development' && !isPreview && !process.env.VITE_LOGIN_URL,
    async config() {
      taken = await takePort(PORT);
      return { define: { 'import.meta.env.VITE_LOGIN_URL': JSON.stringify(`http://${HOST}:${taken.port}/`) } };
    },
    async configureServer(vite) {
      const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });
      const { startServers } = await runner.import('/server/main.ts');
      taken.holder.close();
      const running = await startServers({ port: taken.port });
      vite.httpServer?.once('close', () => running.close());
    },
  };
}
