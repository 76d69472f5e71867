import type { WebSocket } from 'ws';

/** Calls `hear` with each JSON frame of a link. A bad frame is dropped, so that it can't stop the servers. */
export function hearFrames<Frame extends object>(socket: WebSocket, hear: (frame: Partial<Frame>) => void): void {
  socket.on('message', (text) => {
    const frame = parse(String(text));
    if (typeof frame !== 'object' || !frame) return;
    try {
      hear(frame);
    } catch (error) {
      console.warn('Servers: a frame was dropped', error);
    }
  });
  socket.on('error', () => socket.terminate());
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
