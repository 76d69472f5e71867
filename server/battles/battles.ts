// The running battles of all modes: each is begun for a price, sells choices and a second life, and is settled once.
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { Setting } from '#data/tables/rows';
import { Repeat } from '#server/base/answers';
import type { Goods, Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { setting } from '#server/base/tables';
import type { Drop } from '#ui/goods/goods';

interface Battle {
  readonly type: number;
  /** The stage, chapter or wave, as its mode counts them. */
  readonly id: number;
  readonly seed: number;
  /** The price; empty for a free battle. */
  readonly paid: readonly Goods[];
  /** When it was begun, and when the client entered it last. */
  since: number;
  readonly entered: number;
  /** The client was restarted since then: only the result may still come. */
  isDeserted: boolean;
  /** How often the player has paid for another choice of skills. */
  draws: number;
  isRevived: boolean;
  /** The player has left it, but its result may still be on its way. */
  isLeft: boolean;
  isSettled: boolean;
}

const battles = new WeakMap<Role, Battle>();
/** The rewards of the last battle, until they are doubled or the next one begins. */
const spoils = new WeakMap<Role, Drop[]>();

export const anySeed = () => 1 + Math.floor(Math.random() * 233_279);

function enter(role: Role, battle: Pick<Battle, 'type' | 'id' | 'seed' | 'paid' | 'since'>): Battle {
  const entered = {
    ...battle,
    entered: role.world.now(),
    isDeserted: false,
    draws: 0,
    isRevived: false,
    isLeft: false,
    isSettled: false,
  };
  battles.set(role, entered);
  return entered;
}

/**
 * Begins a battle and returns what its client needs. If the role has already paid for the same one and neither ended
 * nor left it, it gets that one again. Teammates share a seed.
 */
export function begin(
  role: Role,
  { type, id, seed }: { type: number; id: number; seed?: number },
  price: Goods[] = [],
  code?: string,
): { mapId: number; seed: number } {
  const last = battles.get(role);
  const isPaid = last?.type === type && last.id === id && last.paid.length > 0 && !last.isLeft && !last.isSettled;
  if (!isPaid) role.pay(price, code);
  spoils.delete(role);
  const battle = enter(role, {
    ...(isPaid ? last : { type, id, seed: anySeed(), paid: price, since: role.world.now() }),
    ...(seed && { seed }),
  });
  return { mapId: id, seed: battle.seed };
}

/** The highest speed of players: seconds of battle time in one second. */
const FASTEST = 2;

/**
 * Ends a battle when its result comes. Refused if it wasn't begun, or if it can't have been played this far already:
 * `played` is in seconds of battle time. A result that is sent again gets the same answer. Without an `id` the stage
 * doesn't matter.
 */
export function settle(role: Role, type: number, played: number, id?: number): Readonly<Battle> {
  const battle = battles.get(role);
  demand(battle?.type === type && (id ?? battle.id) === battle.id, 'copyscene_challenge_sign');
  if (battle.isSettled) throw new Repeat('copyscene_challenge_sign');
  // The clock counts whole seconds.
  demand(role.world.now() + 1 - battle.since >= played / FASTEST, 'common_game_interval');
  battle.isSettled = true;
  return battle;
}

/** The part of a battle that was played, from 0 to 1; `progress`: of a lost one, in ten-thousandths. */
export const playedOf = (isWon: boolean, progress: number): number =>
  isWon ? 1 : Math.min(Math.max(progress, 0), 10_000) / 10_000;

/** The part of its reward that a battle pays; a lost one pays half of the part that was played. */
export const shareOf = (isWon: boolean, progress: number): number => playedOf(isWon, progress) / (isWon ? 1 : 2);

/** Keeps the rewards of a battle, so that an advert can pay them once more. */
export function keepSpoils(role: Role, paid: Drop[]): Drop[] {
  spoils.set(role, paid);
  return paid;
}

export function double(role: Role): Drop[] {
  const paid = spoils.get(role);
  demand(paid, 'insufficient_conditions');
  spoils.delete(role);
  return role.give(paid.map(({ objectID, objectCount }) => [objectID, objectCount]));
}

/** Makes the role's battle this many seconds older: test programs play faster than players. */
export function playOn(role: Role, seconds: number): void {
  const battle = battles.get(role);
  if (battle) battle.since -= seconds;
}

/** Whether the battle that was begun last is neither left nor settled. Its client may have been restarted. */
export function isFighting(role: Role): boolean {
  const battle = battles.get(role);
  return !!battle && !battle.isLeft && !battle.isSettled;
}

/** Whether the client is in a battle now. */
export const isBusy = (role: Role): boolean => isFighting(role) && !battles.get(role)!.isDeserted;

/** The client was restarted, and is in no battle any more. */
export function desert(role: Role): void {
  const battle = battles.get(role);
  if (battle) battle.isDeserted = true;
}

export function leave(role: Role): object {
  const battle = battles.get(role);
  if (battle) battle.isLeft = true;
  return {};
}

/** Seconds that a client may need to show a battle. */
const LOADING = 10;

/**
 * Called when the role does something that isn't possible in a battle: then the request to leave it was lost. A battle
 * that has just begun goes on, because the client may not have heard of it yet.
 */
export function rest(role: Role): void {
  if (isBusy(role) && role.world.now() - battles.get(role)!.entered > LOADING) leave(role);
}

/** The battle of the role's client. Clients begin free battles without a request, so that they are added here. */
function current(role: Role): Battle {
  if (isBusy(role)) return battles.get(role)!;
  return enter(role, { type: GATHER_BATTLE_TYPE.测试, id: 0, seed: 0, paid: [], since: role.world.now() });
}

/** Takes one item of the first setting; if the role has none, `count` items of the second one. */
function sell(role: Role, item: Setting, other: Setting, count: number): void {
  const isThere = role.count(setting(item)) > 0;
  role.pay([isThere ? [setting(item), 1] : [setting(other), count]]);
}

/**
 * Another choice of skills; each costs more than the last. The client counts its requests from 1: the same number
 * again means that the answer was lost, and costs nothing.
 */
export function drawAgain(role: Role, number?: number): { isSuccess: number } {
  const battle = current(role);
  if (!number || number !== battle.draws) {
    sell(role, 'skill_rougue_item1', 'skill_rougue_item2', setting('skill_rougue_item2_Num') * (battle.draws + 1));
    battle.draws++;
  }
  return { isSuccess: 1 };
}

/** One more life per battle. A second request means that the answer was lost, and costs nothing. */
export function revive(role: Role): { isSuccess: number } {
  const battle = current(role);
  if (!battle.isRevived) {
    sell(role, 'fight_resurrection_item1', 'fight_resurrection_item2', setting('fight_resurrection_item2_num'));
    battle.isRevived = true;
  }
  return { isSuccess: 1 };
}
