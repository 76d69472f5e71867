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
  /** What is fought for, by the mode's own count: a stage, a chapter, a wave. */
  readonly id: number;
  readonly seed: number;
  /** Nothing for a battle that costs nothing. */
  readonly paid: readonly Goods[];
  /** When it was begun first, and when last. */
  since: number;
  readonly entered: number;
  /** Its client was started anew since: only its result may still come. */
  isDeserted: boolean;
  /** How often the player had other skills drawn for a price. */
  draws: number;
  isRevived: boolean;
  /** The player won't go on with it, but its result may still be on its way. */
  isLeft: boolean;
  isSettled: boolean;
}

const battles = new WeakMap<Role, Battle>();
/** What the last battle paid, until it was doubled or the next one begins. */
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
 * Begins a battle and gives what its client is told. Who has paid for the same one and neither ended nor left it gets
 * that one again. Teammates share a seed.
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

/** Seconds of battle time that the fastest players play in one. */
const FASTEST = 2;

/**
 * Ends a battle, whenever its result comes. One that wasn't begun is refused, like one that nobody can have played so
 * far: `played` are its seconds of battle time. Who brings a result again hears the same. Without an id whatever was
 * fought for counts.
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

/** How much of a battle was played; `progress`: of a lost one, in ten-thousandths. */
export const playedOf = (isWon: boolean, progress: number): number =>
  isWon ? 1 : Math.min(Math.max(progress, 0), 10_000) / 10_000;

/** The part of its prize that it pays: a lost one half of what was played. */
export const shareOf = (isWon: boolean, progress: number): number => playedOf(isWon, progress) / (isWon ? 1 : 2);

/** Keeps what a battle paid, for an advert to pay it once more. */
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

/** Its battle has been played so many seconds longer: programs are faster than players. */
export function playOn(role: Role, seconds: number): void {
  const battle = battles.get(role);
  if (battle) battle.since -= seconds;
}

/** Whether its client is still in the battle that was begun last. */
export function isFighting(role: Role): boolean {
  const battle = battles.get(role);
  return !!battle && !battle.isLeft && !battle.isSettled;
}

/** Whether it is in one now. */
export const isBusy = (role: Role): boolean => isFighting(role) && !battles.get(role)!.isDeserted;

/** Its client has started anew, and is in no battle. */
export function desert(role: Role): void {
  const battle = battles.get(role);
  if (battle) battle.isDeserted = true;
}

export function leave(role: Role): object {
  const battle = battles.get(role);
  if (battle) battle.isLeft = true;
  return {};
}

/** Seconds that a battle may need until its client shows it. */
const LOADING = 10;

/**
 * The role does what nobody can do in a battle: the link may have swallowed that he left it. One that has just begun is
 * still on its way to him.
 */
export function rest(role: Role): void {
  if (isBusy(role) && role.world.now() - battles.get(role)!.entered > LOADING) leave(role);
}

/** The battle that a role's client fights. What costs nothing the client begins by itself: it is known from now on. */
function current(role: Role): Battle {
  if (isBusy(role)) return battles.get(role)!;
  return enter(role, { type: GATHER_BATTLE_TYPE.测试, id: 0, seed: 0, paid: [], since: role.world.now() });
}

/** Takes one of the item that the first setting names or, without one, so many of the second. */
function sell(role: Role, item: Setting, other: Setting, count: number): void {
  const isThere = role.count(setting(item)) > 0;
  role.pay([isThere ? [setting(item), 1] : [setting(other), count]]);
}

/**
 * Another choice of skills; each costs more than the last. The client counts them from 1: who asks for the last one
 * again didn't hear the answer, and pays no second time.
 */
export function drawAgain(role: Role, number?: number): { isSuccess: number } {
  const battle = current(role);
  if (!number || number !== battle.draws) {
    sell(role, 'skill_rougue_item1', 'skill_rougue_item2', setting('skill_rougue_item2_Num') * (battle.draws + 1));
    battle.draws++;
  }
  return { isSuccess: 1 };
}

/** One life a battle: who asks again didn't hear the answer. */
export function revive(role: Role): { isSuccess: number } {
  const battle = current(role);
  if (!battle.isRevived) {
    sell(role, 'fight_resurrection_item1', 'fight_resurrection_item2', setting('fight_resurrection_item2_num'));
    battle.isRevived = true;
  }
  return { isSuccess: 1 };
}
