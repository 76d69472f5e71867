import { DAY, shopsRenewed } from '#data/tools/calendar';
import type { Role } from '#server/base/role';
import { price } from '#server/base/rules';
import { perWorld, type World } from '#server/base/world';
import { Wanderer } from '#server/cast/wanderer';
import { sendLetter } from '#server/player/letters';
import { seasonAt } from '#server/rankings/season';
import { type Ranking, standings } from '#server/rankings/standings';

/** What these places get: `reward1`, `num1` and so on. */
export interface PlaceRow {
  rankMin: number;
  rankMax: number;
}

/** A ranking whose places are paid every day at 5:00. */
export type Settlement = Ranking & {
  /** Paid when the season of the battles between players ends, instead of every day. */
  seasonal?: boolean;
  /** Resets a role's count; called for all roles after the payment. Such counts must not be reset in `newDay`. */
  restart?(role: Role): void;
} & (Places | { /** Pays for points, not places; `hour`: when. */ pay(role: Role, hour: number): void });

interface Places {
  /** The ranking's name in the letter. */
  name: string;
  rewards(): readonly PlaceRow[];
  /** For rankings in which places are held, not won anew each day. */
  place?(role: Role): number;
}

/** Sends the reward of a place, if it has one. */
export function payPlace(
  role: Role,
  name: string,
  rank: number,
  rewards: readonly PlaceRow[],
  [id, count]: readonly [id: string, count: string] = ['reward#', 'num#'],
): void {
  const row = rewards.find(({ rankMin, rankMax }) => rankMin <= rank && rank <= rankMax);
  if (!row) return;
  const words = `道友在${name}中位列第${rank}名，特奉上此礼。`;
  sendLetter(role, `${name}排名奖励`, words, price(row, id, count));
}

/** When the rankings of a world were settled last. */
const settled = perWorld((world) => ({ hour: shopsRenewed(world.now()) }));

/** At most so many days are paid at once. */
const MOST = 30;

/** Settles the rankings for each 5:00 that has passed since the last call, before roles do anything else. */
export function settleRankings(world: World, settlements: readonly Settlement[]): void {
  const now = shopsRenewed(world.now());
  const { hour: last } = settled(world);
  if (now <= last) return;
  settled(world).hour = now;
  for (let hour = Math.max(last, now - MOST * DAY) + DAY; hour <= now; hour += DAY) settle(world, settlements, hour);
}

function settle(world: World, settlements: readonly Settlement[], hour: number): void {
  const { endTime } = seasonAt(hour - DAY);
  for (const one of settlements) {
    if (one.seasonal && hour < endTime) continue;
    for (const { role, rank } of standings(world, one, one.seasonal ? endTime - 1 : hour)) {
      if (role instanceof Wanderer) continue;
      if ('pay' in one) one.pay(role, hour);
      else payPlace(role, one.name, one.place?.(role) ?? rank, one.rewards());
    }
    if (one.restart) for (const role of world.roles.values()) one.restart(role);
  }
}
