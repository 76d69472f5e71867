import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Node } from '#engine/node';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';

const bus = eventmanager.getInstance();
const locks = new WeakMap<Button, () => void>();

/**
 * For buttons that spend or claim: no further press until one of the answers (event names) or a refusal comes, and no
 * longer than so many seconds.
 */
export function lockButton(target: Button | Node, answers: readonly string[] = [], seconds = 2): void {
  const button = target instanceof Button ? target : target.getComponent(Button);
  if (!button) return;
  locks.get(button)?.();
  button.locked = true;
  const free = () => {
    button.locked = false;
    locks.delete(button);
    stop();
    for (const id of heard) bus.off(id);
  };
  const refused = () => {
    button.release();
    free();
  };
  const stop = wallTime.after(seconds, free);
  const heard = answers.map((name) => bus.on(name, free, button));
  if (answers.length) heard.push(bus.on(NET_EVT.ERROR_CODE, refused, button));
  locks.set(button, free);
}
