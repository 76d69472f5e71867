import type { WebSocket } from 'ws';

/** Hears the JSON frames of a link. Whatever a client sends, the servers go on. */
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
