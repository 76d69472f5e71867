// What the servers' own people and rooms will do by themselves, when its time has come.
import { perWorld, type World } from '#server/base/world';

interface Plan {
  at: number;
  act(): void;
}

const plansOf = perWorld(() => new Set<Plan>());

/** Does something in so many seconds; the returned function calls it off. */
export function later(world: World, seconds: number, act: () => void): () => void {
  const plan = { at: world.now() + seconds, act };
  plansOf(world).add(plan);
  return () => plansOf(world).delete(plan);
}

/** Does all that is due, in its order: every second, and after the clock was moved. */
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
