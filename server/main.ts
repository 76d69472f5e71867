import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { catchUp } from '#server/base/agenda';
import { loadTables } from '#server/base/tables';
import { World } from '#server/base/world';
import { ChatLink } from '#server/link/chatlink';
import { type Control, createControl, runCommand } from '#server/link/control';
import { GameLink } from '#server/link/gamelink';
import { answerGet } from '#server/link/login';

const HOST = '127.0.0.1';

export interface Servers {
  /** The login server's base address, with a slash at its end. */
  httpUrl: string;
  gameUrl: string;
  chatUrl: string;
  control: Control;
  /** Creates the account that an address like `/?play=lin&level=60&stage=30` asks for. */
  welcome(address: string): void;
  close(): Promise<void>;
}

// Before new servers start: if a table can't be read, the running ones go on.
await loadTables();

/**
 * Starts the login, game and chat servers on one port (0: any free one). All they know lives in memory until they
 * are closed.
 */
export async function startServers({ port = 0 } = {}): Promise<Servers> {
  const world = new World();
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 1 << 20, perMessageDeflate: { threshold: 1024 } });
  const control = createControl(world, sockets.clients);
  const clock = setInterval(catchUp, 1000, world);
  const http = createServer(async (request, response) => {
    try {
      const answer = await answerHttp(request);
      if (answer) send(response, 200, answer);
      else send(response, 404, { code: 'common_game_proto' });
    } catch (error) {
      console.error('Servers: a request failed', error);
      send(response, 400, { code: 'common_game_praram', message: String(error) });
    }
  });
  http.on('upgrade', (request, socket, head) => {
    const Link = { '/': GameLink, '/chat': ChatLink }[request.url ?? ''];
    if (!Link) return socket.destroy();
    sockets.handleUpgrade(request, socket, head, (link) => new Link(world, link));
  });
  await new Promise<void>((resolve, reject) => {
    http.once('error', reject);
    http.listen(port, HOST, resolve);
  });
  const address = { host: HOST, port: (http.address() as AddressInfo).port };

  async function answerHttp(request: IncomingMessage): Promise<object | undefined> {
    const url = new URL(request.url ?? '/', 'http://server');
    if (request.method === 'GET') return answerGet(world, url, address);
    // Browsers don't let pages of other origins send this content type, so only tests get here.
    if (request.method !== 'POST' || request.headers['content-type'] !== 'application/json') return undefined;
    const command = url.pathname.replace('/control/', '');
    if (!Object.hasOwn(control, command)) return undefined;
    runCommand(control, command as keyof Control, JSON.parse((await request.toArray()).join('')));
    return {};
  }

  return {
    httpUrl: `http://${HOST}:${address.port}/`,
    gameUrl: `ws://${HOST}:${address.port}/`,
    chatUrl: `ws://${HOST}:${address.port}/chat`,
    control,
    welcome(address) {
      const wish = new URL(address, 'http://client').searchParams;
      const [name, level, stage] = ['play', 'level', 'stage'].map((key) => wish.get(key));
      if (name && (level || stage)) control.outfit(name, Number(level) || 1, Number(stage) || 0);
    },
    close: () =>
      new Promise((resolve) => {
        clearInterval(clock);
        for (const socket of sockets.clients) socket.terminate();
        http.close(() => resolve());
        http.closeAllConnections();
      }),
  };
}

function send(response: ServerResponse, status: number, answer: object): void {
  response.writeHead(status, {
    'content-type': 'application/json; charset=utf-8',
    'access-control-allow-origin': '*',
  });
  response.end(JSON.stringify(answer));
}
