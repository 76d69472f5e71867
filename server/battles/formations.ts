// Formation battles, which fight by themselves. The client calculates and shows the fight; the servers repeat the
// calculation, and only their result counts:
//
//   challenge(role, id) {
//     const { won } = fought(role, G_BATTLE_TYPE_TAB.BattleDailyCopy, [foes(stationsOf(row, 'station#'))], id);
//
// Special rules for a module's battles are in its `fights`. Battles against players and robots use `foughtRival`.
import { dayOf } from '#data/tools/calendar';
import { type AttributesByID, sumByID } from '#heroes/power/attributes';
import { type Fought, fight } from '#modes/formation/fight/fight';
import { foeTeam, gearOf, ownFighter, rival, type Station } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { RoleDetail, TeamAttributes } from '#net/link/protocol';
import { perRole, type Role } from '#server/base/role';
import { demand } from '#server/base/rules';
import { find } from '#server/base/tables';
import { roleOf } from '#server/cast/cast';
import { roleDetail } from '#server/player/roledetail';
import { strength } from '#server/player/strength';
import { playerFields } from '#server/rankings/standings';

/** A module's rules for its battles of a type; battles against foes need none. */
export interface FightRules {
  /** For battles against another player, as the client saw him last. Each has a new seed. */
  duel?: {
    /** A try is taken when the fight ends or the player begins another one, so that he can't avoid a defeat. */
    tries: { left(role: Role): number; take(role: Role): void };
    /** Refuses somebody whom the role may not challenge. */
    check(role: Role, rival?: RoleDetail): void;
  };
  /** The hero's attributes in them, if they aren't his usual ones. */
  attributes?(role: Role, usual: AttributesByID): AttributesByID;
}

type Duel = NonNullable<FightRules['duel']>;

/** By battle type; the modules fill this register. */
export const fightRules = new Map<number, FightRules>();

/** Attributes that heroes have only in these battles; the modules fill this register. */
export const armouries: ((role: Role) => AttributesByID)[] = [];
/** How much others raise all attributes, in ten-thousandths; the modules fill this register, too. */
export const supporters: ((role: Role) => number)[] = [];
export const support = (role: Role): number => supporters.reduce((sum, raise) => sum + raise(role), 0);

/** All attributes of the hero in these battles. */
function armed(role: Role): AttributesByID {
  const share = 1 + support(role) / 10_000;
  const all = sumByID(strength(role).attr, ...armouries.map((arms) => arms(role)));
  return Object.fromEntries(Object.entries(all).map(([id, value]) => [id, Math.floor(value * share)]));
}

interface Begun {
  since: number;
  seed: number;
  hero: soldiercfg;
  rival?: RoleDetail;
}
/** Battles that have begun and not ended, by type. */
const begun = perRole(() => new Map<number, Begun>());

/** The role that a client asked about last, as it was then. */
const known = perRole(() => ({}) as { last?: RoleDetail });

/** Returns another role's details for the client. Its next battle against that role uses the same details. */
export function introduce(role: Role, other: Role): RoleDetail {
  const last = structuredClone(roleDetail(other));
  known(role).last = last;
  return last;
}

/** The duel that a role has begun today and not ended. Its client may not know of it, if the answer was lost. */
function openDuel(role: Role, type: number): Begun | undefined {
  const last = begun(role).get(type);
  return last?.rival && isToday(role, last.since) ? last : undefined;
}
/** A fight that began yesterday takes no try of today. */
export const isToday = ({ world }: Role, since: number): boolean => dayOf(since) === dayOf(world.now());

/** Ids of the rivals offered last, and of those before: a challenge to one of these may still be on its way. */
const offers = perRole(() => new Map<number, readonly (readonly number[])[]>());

/** Offers rivals to a role. The rival of its open duel is always there, in place of another one on the same `side`. */
export function offerRivals(
  role: Role,
  type: number,
  chosen: readonly Role[],
  side: (one: Role) => unknown = () => 0,
): Role[] {
  const rivals = withOpenRival(role, type, chosen, side);
  const [last = []] = offers(role).get(type) ?? [];
  offers(role).set(type, [rivals.map(({ record }) => record.roleID), last]);
  return rivals;
}

export function demandOffered(role: Role, type: number, rival?: RoleDetail): void {
  const ids = offers(role).get(type)?.flat();
  demand(rival && ids?.includes(rival.baseInfo.roleID), 'common_game_praram');
}

function withOpenRival(role: Role, type: number, offered: readonly Role[], side: (one: Role) => unknown): Role[] {
  const id = openDuel(role, type)?.rival?.baseInfo.roleID;
  const rival = id && roleOf(role.world, id);
  if (!rival || offered.includes(rival)) return [...offered];
  const other = offered.find((one) => side(one) === side(rival));
  return [rival, ...offered.filter((one) => one !== other)];
}

/** A rival's fields in such an offer. */
export const rivalFields = (role: Role, type: number, rival: Role) => ({
  ...playerFields(rival),
  isOpen: openDuel(role, type)?.rival?.baseInfo.roleID === rival.record.roleID,
});

const anySeed = () => Math.floor(Math.random() * 233_280);
/** The same seed all day, so that after a defeat only a stronger hero helps, not another try. */
const seedOfDay = ({ record, world }: Role, type: number) =>
  (7919 * (record.roleID + 1000 * type + dayOf(world.now()))) % 233_280;

/** Begins a battle. Returns the hero's attributes and the seed, for the client. */
export function begin(role: Role, type: number): TeamAttributes {
  const rules = fightRules.get(type);
  // The client hasn't sent its strength yet.
  demand(Object.keys(strength(role).attr).length, 'common_game_interval');
  const usual = armed(role);
  const detail = roleDetail(role);
  const { id } = Object.values(detail.pet!)[0];
  const attributes = rules?.attributes?.(role, usual) ?? usual;
  const hero = ownFighter(id, role.record.level, attributes, gearOf(detail));
  const { seed, rival } = rules?.duel ? challenge(role, type, rules.duel) : { seed: seedOfDay(role, type) };
  begun(role).set(type, { since: role.world.now(), seed, rival, hero });
  return { 0: { 1: seed }, [id]: attributes };
}

/** A new challenge to the rival of the open duel continues that duel. */
function challenge(role: Role, type: number, { tries, check }: Duel): { seed: number; rival?: RoleDetail } {
  const { last: rival } = known(role);
  const open = openDuel(role, type);
  if (open && open.rival!.baseInfo.roleID === rival?.baseInfo.roleID) return { seed: open.seed, rival };
  check(role, rival);
  demand(tries.left(role) > (open ? 1 : 0), 'break_number_not');
  if (open) tries.take(role);
  return { seed: anySeed(), rival };
}

/** Called with each battle, for tools that measure. */
export const watchers: ((battle: Fought) => void)[] = [];

/** A team of foes, slot by slot. */
export const foes = (stations: readonly Station[]): soldiercfg[] => foeTeam(stations, (id) => find('monster01', id));

/** The highest level among them. */
export const highest = (stations: readonly Station[]): number =>
  Math.max(...stations.map((one) => (typeof one === 'number' ? find('monster01', one)?.level : one.level) ?? 0));

/**
 * Calculates a battle that the client has reported, against these teams. Refused if it wasn't begun, or was reported
 * before. `stage`: the floor or row that was fought for. `ours`: our teams, if it wasn't the hero alone. `since`: when
 * it began, for modes that may have closed at midnight.
 */
export function fought(
  role: Role,
  type: number,
  theirs: readonly (readonly soldiercfg[])[],
  stage = 0,
  ours = (hero: soldiercfg): readonly (readonly soldiercfg[])[] => [[hero]],
): Fought & { since: number } {
  const battle = begun(role).get(type);
  demand(battle, 'copyscene_challenge_sign');
  begun(role).delete(type);
  if (isToday(role, battle.since)) fightRules.get(type)?.duel?.tries.take(role);
  const result = fight(find, type, battle.seed + stage, ours(battle.hero), theirs);
  for (const watch of watchers) watch(result);
  return { ...result, since: battle.since };
}

/**
 * The same against the player or robot with this id, as strong as the client saw him. `teams`: the teams of a side, if
 * it isn't the hero alone.
 */
export function foughtRival(
  role: Role,
  type: number,
  id: number,
  teams = (hero: soldiercfg, _side: RoleDetail): readonly (readonly soldiercfg[])[] => [[hero]],
): Fought & { rival: Role } {
  const detail = begun(role).get(type)?.rival;
  const theirs = detail ? teams(rival(detail), detail) : [];
  const result = fought(role, type, theirs, 0, (hero) => teams(hero, roleDetail(role)));
  demand(detail?.baseInfo.roleID === id, 'common_game_praram');
  return { ...result, rival: roleOf(role.world, id)! };
}

/** Whether one of the servers' own people beats a player who is offline. */
export function duel(type: number, attacker: Role, other: Role): boolean {
  const detail = roleDetail(attacker);
  const { id } = Object.values(detail.pet!)[0];
  const hero = ownFighter(id, attacker.record.level, strength(attacker).attr, gearOf(detail));
  return fight(find, type, anySeed(), [[hero]], [[rival({ ...roleDetail(other), attr: armed(other) })]]).won;
}
