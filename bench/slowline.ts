import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

/** Slow 4G: bytes a second down and up, and milliseconds for each way. */
const [DOWN, UP, WAY] = [1.6e6 / 8, 0.75e6 / 8, 75];
const PACKET = 1500;

/** One direction of the line, which all connections share packet by packet. */
class Lane {
  bytes = 0;
  #free = 0;

  constructor(readonly rate: number) {}

  async pass(from: Socket, to: Socket): Promise<void> {
    for await (const data of from) {
      for (let at = 0; at < data.length; at += PACKET) {
        const packet: Buffer = data.subarray(at, at + PACKET);
        const now = performance.now();
        this.#free = Math.max(this.#free, now) + (1000 * packet.length) / this.rate;
        await wait(this.#free - now);
        this.bytes += packet.length;
        setTimeout(() => to.write(packet), WAY);
      }
    }
    setTimeout(() => to.end(), WAY);
  }
}

/** A proxy (SOCKS 5) that slows a browser's network. The browser's own throttling counts WebSockets uncompressed. */
export async function slowLine() {
  const [down, up] = [new Lane(DOWN), new Lane(UP)];
  const server = createServer((client) => {
    client.on('error', () => client.destroy());
    client.once('data', () => {
      client.write(Buffer.from([5, 0]));
      client.once('data', (wish) => {
        // The request ends with the port; all servers are on this machine.
        const site = connect(wish.readUInt16BE(wish.length - 2), '127.0.0.1', () => {
          client.write(Buffer.from([5, 0, 0, 1, 0, 0, 0, 0, 0, 0]));
          void up.pass(client, site).catch(() => site.destroy());
          void down.pass(site, client).catch(() => client.destroy());
        });
        site.on('error', () => client.destroy());
      });
    });
  });
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  return {
    proxy: { server: `socks5://127.0.0.1:${(server.address() as AddressInfo).port}` },
    /** Compressed bytes that have arrived. */
    get bytes() {
      return down.bytes;
    },
    close: () => server.close(),
  };
}
