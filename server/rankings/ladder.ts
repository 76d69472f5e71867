import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import { perWorld, type World } from '#server/base/world';
import { serverDay } from '#server/cast/calendar';
import { cast, roleOf } from '#server/cast/cast';
import { strength } from '#server/player/strength';

/** Ranges for the offered places, as parts of the own place: three above it and two below. */
const RANGES = [
  [1, 0.915],
  [0.915, 0.84],
  [0.84, 0.76],
  [1, 1.04],
  [1.04, 1.08],
] as const;
/** Up to this place the offered ones are its neighbours. */
const TOP = 30;
const NEXT = [-3, -2, -1, 1, 2];

/**
 * The places of the arena. Each belongs to the robot of that number until a player or one of the people takes it, and
 * falls back to the robot when he leaves it.
 */
export class Ladder {
  readonly #holders = new Map<number, Role>();
  readonly #places = new Map<Role, number>();
  #day = 0;

  private constructor(private readonly world: World) {}

  static readonly #all = perWorld((world) => new Ladder(world));
  static of(world: World): Ladder {
    const ladder = Ladder.#all(world);
    ladder.#seatPeople();
    return ladder;
  }

  /** The role at a place; below the robots there may be none. */
  at(rank: number): Role | undefined {
    return this.#holders.get(rank) ?? (this.#isHeld(rank) ? roleOf(this.world, rank) : undefined);
  }
  #isHeld(rank: number): boolean {
    return this.#holders.has(rank) || (rank > 0 && rank <= rows('robot').length);
  }

  /** 0 without a place. A robot has none while another role holds its place. */
  placeOf(role: Role): number {
    const { roleID } = role.record;
    return this.#places.get(role) ?? (this.at(roleID) === role ? roleID : 0);
  }

  /** Newcomers begin at the end. */
  join(role: Role): number {
    if (!this.#places.has(role)) this.#put(role, this.#free(rows('robot').length));
    return this.placeOf(role);
  }

  /**
   * If the loser's place is better, winner and loser swap places. A robot may have lost its place in the meantime: then
   * the winner gets the next one that no player or person holds.
   */
  climb(winner: Role, loser: Role): void {
    const [from, to] = [this.placeOf(winner), this.placeOf(loser) || this.#free(loser.record.roleID)];
    if (to > from) return;
    for (const rank of [from, to]) this.#holders.delete(rank);
    this.#put(winner, to);
    this.#put(loser, from);
  }

  /** Places that a role may challenge: if possible those of players and people; with `anybody` random ones. */
  around(role: Role, anybody: boolean): number[] {
    const own = this.placeOf(role);
    const ranks = own > TOP ? RANGES.map((range) => this.#choose(own, range, anybody)) : NEXT.map((n) => own + n);
    return ranks.filter((rank) => this.#isHeld(rank));
  }

  #choose(own: number, range: readonly [number, number], anybody: boolean): number {
    const [near, far] = range.map((share) => Math.floor(share * own));
    const all = Array.from({ length: Math.abs(far - near) }, (_, i) => near + Math.sign(far - near) * (i + 1));
    const ranks = all.filter((rank) => this.#isHeld(rank));
    if (anybody) return ranks[Math.floor(Math.random() * ranks.length)] ?? 0;
    return ranks.find((rank) => this.#holders.has(rank)) ?? ranks[Math.floor(ranks.length / 2)] ?? 0;
  }

  /** Once a day puts the people at the places that fit their strength, without taking any player's place. */
  #seatPeople(): void {
    const day = serverDay(this.world);
    if (day === this.#day) return;
    this.#day = day;
    const people = cast(this.world).map((role) => ({ role, power: strength(role).power }));
    for (const { role } of people) {
      this.#holders.delete(this.#places.get(role) ?? 0);
      this.#places.delete(role);
    }
    for (const { role, power } of people.sort((a, b) => b.power - a.power)) {
      this.#put(role, this.#free(1 + rows('robot').filter(({ fight }) => fight > power).length));
    }
  }

  /** The first place from `from` on that no player or person holds. */
  #free(from: number): number {
    let rank = from;
    while (this.#holders.has(rank)) rank++;
    return rank;
  }

  /** Robots never leave their own places. */
  #put(role: Role, rank: number): void {
    if (role.record.roleID <= rows('robot').length) return;
    this.#holders.set(rank, role);
    this.#places.set(role, rank);
  }
}
