import { type AddressInfo, connect, createServer } from 'node:net';
import { expect, test } from 'vitest';
import { STATUS, socketconnect, tcp } from '#net/tcp/socketconnect';

test('a plain TCP connection opens where the shell can open one', async () => {
  const server = createServer((socket) => socket.end());
  await new Promise<void>((listening) => server.listen(5560, '127.0.0.1', listening));
  const { port } = server.address() as AddressInfo;
  const link = new socketconnect('127.0.0.1', port, false);
  let told = 0;
  link.onConnected = () => told++;
  expect([await link.connect(), link.isConnected]).toEqual([STATUS.notConnected, false]);
  tcp.open = (host, to) =>
    new Promise((resolve, reject) =>
      connect(to, host)
        .on('connect', resolve)
        .on('error', () => reject(STATUS.closed)),
    );
  expect([await link.connect(), link.isConnected, told]).toEqual([undefined, true, 1]);
  await new Promise((closed) => server.close(closed));
  expect(await new socketconnect('127.0.0.1', port, false).connect()).toBe(STATUS.closed);
});
