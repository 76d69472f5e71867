import { format } from '#data/tools/format';
import type { World } from '#server/base/world';
import { SYSTEM, say } from '#server/social/chat';

const texts = import.meta.glob<[number, string][]>('/assets/res/config/textnode.json', {
  import: 'default',
  eager: true,
});
const [words] = Object.values(texts).map((rows) => new Map(rows));

/** Kinds of values in a notice. */
const [PLAIN, OBJECT] = [1, 3];

/** Tells everybody something: across the screen, and in the chat. A value with an id is the name of that object. */
export function announce(world: World, textID: number, ...values: (string | { id: number; name: string })[]): void {
  const msg = values.map((value): [number, string | number] =>
    typeof value === 'string' ? [PLAIN, value] : [OBJECT, value.id],
  );
  for (const role of world.online()) {
    if (role.inGame) role.push('Broadcast', 'onGetMsg', { typ: 1, msgData: { id: textID, msg } });
  }
  const names = values.map((value) => (typeof value === 'string' ? value : value.name));
  say(world, { msgType: SYSTEM, message: format(words.get(textID), names) });
}
