// Actions that the servers' own people and rooms take later, by the servers' clock.
import { perWorld, type World } from '#server/base/world';

interface Plan {
  at: number;
  act(): void;
}

const plansOf = perWorld(() => new Set<Plan>());

/** Runs `act` after this many seconds; the returned function cancels it. */
export function later(world: World, seconds: number, act: () => void): () => void {
  const plan = { at: world.now() + seconds, act };
  plansOf(world).add(plan);
  return () => plansOf(world).delete(plan);
}

/** Runs all actions that are due, in their order. Called every second, and after a test has moved the clock. */
export function catchUp(world: World): void {
  for (;;) {
    const due = [...plansOf(world)].filter(({ at }) => at <= world.now()).sort((a, b) => a.at - b.at);
    if (!due.length) return;
    plansOf(world).delete(due[0]);
    try {
      due[0].act();
    } catch (error) {
      console.error('Servers: a plan failed', error);
    }
  }
}
