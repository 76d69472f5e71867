// What the servers' own people and rooms will do by themselves, when its time has come.
import type { World } from '#server/base/world';

interface Plan {
  at: number;
  act(): void;
}

const agendas = new WeakMap<World, Set<Plan>>();

function follow(world: World, plan: Plan): void {
  if (!agendas.get(world)?.delete(plan)) return;
  try {
    plan.act();
  } catch (error) {
    console.error('Servers: a plan failed', error);
  }
}

/** Does something in so many seconds; the returned function calls it off. */
export function later(world: World, seconds: number, act: () => void): () => void {
  const plans = agendas.get(world) ?? new Set();
  const plan = { at: world.now() + seconds, act };
  agendas.set(world, plans.add(plan));
  setTimeout(() => follow(world, plan), 1000 * seconds).unref();
  return () => plans.delete(plan);
}

/** Does all that is due, in its order: after the clock was moved. */
export function catchUp(world: World): void {
  for (;;) {
    const due = [...(agendas.get(world) ?? [])].filter(({ at }) => at <= world.now()).sort((a, b) => a.at - b.at);
    if (!due.length) return;
    follow(world, due[0]);
  }
}
