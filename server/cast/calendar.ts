import { DAY, dayOf } from '#data/tools/calendar';
import type { World } from '#server/base/world';

/** The role level that a player who pays nothing has reached on a day of his server. */
const growth: [day: number, level: number][] = [
  [1, 12],
  [2, 17],
  [3, 21],
  [7, 31],
  [14, 41],
  [30, 54],
  [60, 71],
  [90, 84],
  [120, 95],
  [180, 112],
  [490, 200],
];

/** The day of the server, from 1. */
export const serverDay = (world: World): number => Math.max(1, 1 + dayOf(world.now()) - dayOf(world.opened));

export function levelOn(day: number): number {
  const next = growth.find(([at]) => at > day);
  if (!next) return growth.at(-1)![1];
  const [from, level] = growth.findLast(([at]) => at <= day)!;
  return level + ((next[1] - level) * (day - from)) / (next[0] - from);
}

/** Moves the opening day of a world back, so that players can have reached this level. */
export function ageTo(world: World, level: number): void {
  const top = growth.at(-1)![1];
  let day = 1;
  while (levelOn(day) < Math.min(level, top)) day++;
  world.opened = Math.min(world.opened, world.now() - (day - 1) * DAY);
}
