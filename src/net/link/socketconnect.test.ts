import { type AddressInfo, connect, createServer } from 'node:net';
import { afterEach, expect, test, vi } from 'vitest';
import { wallTime } from '#engine/time/scheduler';
import { STATUS, socketconnect, tcp } from '#net/link/socketconnect';

const { open } = tcp;
afterEach(() => {
  tcp.open = open;
});

test('a plain TCP connection stands where the shell can open one', async () => {
  const server = createServer((socket) => socket.end());
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const { port } = server.address() as AddressInfo;
  const link = new socketconnect('127.0.0.1', port, false);
  link.onConnected = vi.fn();
  expect([await link.connect(), link.isConnected]).toEqual([STATUS.notConnected, false]);
  tcp.open = (host, to) => new Promise((stands) => connect(to, host).on('connect', stands));
  expect([await link.connect(), link.isConnected]).toEqual([undefined, true]);
  expect(link.onConnected).toHaveBeenCalledOnce();
  await new Promise((closed) => server.close(closed));
});

test('a silent server is tried again, and the newest call counts', async () => {
  const tried: string[] = [];
  let answer = (_: unknown) => {};
  tcp.open = (host) => {
    tried.push(host);
    return new Promise((resolve) => {
      answer = resolve;
    });
  };
  const link = new socketconnect('old', 1, true);
  const first = link.connect();
  const second = link.connect('new');
  wallTime.advance(3);
  expect([await first, await second]).toEqual([STATUS.closed, STATUS.timeout]);
  wallTime.advance(5);
  answer(undefined);
  await vi.waitFor(() => expect(link.isConnected).toBe(true));
  wallTime.advance(20);
  expect(tried).toEqual(['old', 'new', 'new']);
});
