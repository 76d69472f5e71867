import { type EventName, eventmanager } from '#data/events/eventmanager';
import { PendingRequest, requests } from '#data/requests';
import type { Node } from '#engine/node';
import { wallTime } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';

/** Seconds after which a waiting button fades, and its opacity then, as a share. */
const QUICK = 0.3;
const FAINT = 0.6;

/** The requests that each button waits for. */
const awaited = new WeakMap<Button, Set<PendingRequest>>();
/** The usual opacity of the buttons that are faded now. */
const faded = new WeakMap<Button, number>();

type Target = Button | Node;
const buttonOf = (target: Target) => (target instanceof Button ? target : target.getComponent(Button)!);

/**
 * Runs `act` and locks one or several buttons until all requests that `act` has sent are answered, refused or lost.
 * Every press does this by itself. Call it for requests that are sent later, say after an animation, and to lock other
 * buttons.
 */
export function askFrom<Result>(targets: Target | readonly Target[], act: () => Result): Result {
  const { result, asked } = requests.askedBy(act);
  if (asked.length) for (const target of [targets].flat()) lock(buttonOf(target as Target), asked);
  return result;
}
Button.clicked = askFrom;

/** Locks a button for so many seconds or until one of these events; it fades if that is longer than a second. */
export function lockFor(target: Target, seconds: number, ...events: EventName[]): void {
  const bus = eventmanager.getInstance();
  const pause = new PendingRequest('', '');
  const end = () => pause.end('answered');
  const heard = events.map((name) => bus.on(name, end, pause));
  const stop = wallTime.after(seconds, end);
  lock(buttonOf(target), [pause], seconds > 1);
  pause.whenOver(() => {
    stop();
    for (const id of heard) bus.off(id);
  });
}

function lock(button: Button, asked: readonly PendingRequest[], isSeen = true): void {
  const open = awaited.get(button) ?? new Set();
  awaited.set(button, open);
  button.locked = true;
  if (isSeen) wallTime.after(QUICK, () => asked.some((one) => open.has(one)) && fade(button));
  for (const request of asked) {
    open.add(request);
    request.whenOver((ending) => {
      open.delete(request);
      if (ending !== 'answered') button.release();
      if (request.begun.length) lock(button, request.begun);
      if (open.size) return;
      button.locked = false;
      if (faded.has(button)) button.node.opacity = faded.get(button)!;
      faded.delete(button);
    });
  }
}

function fade(button: Button): void {
  if (faded.has(button)) return;
  faded.set(button, button.node.opacity);
  button.node.opacity *= FAINT;
}
