import { mix } from '#engine/sounds/mix';
import type { Note } from '#engine/sounds/score';

// Mixes notes in a thread of its own, so that no frame waits for them.
addEventListener('message', ({ data: notes, ports: [answer] }: MessageEvent<readonly Note[]>) => {
  const mixed = mix(notes);
  answer.postMessage(mixed, [mixed.buffer]);
});
