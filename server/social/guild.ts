// A guild: its members, its gifts and its log.

import type { Rows } from '#data/tables/rows';
import { dayOf } from '#data/tools/calendar';
import type { Role } from '#server/base/role';
import { rows } from '#server/base/tables';
import type { World } from '#server/base/world';
import { Wanderer } from '#server/cast/wanderer';
import { RANK } from '#social/guild/ranks';

export interface Member {
  role: Role;
  rank: RANK;
  joined: number;
  /** Days on which he gave something. */
  gifts: number;
}

export interface Application {
  id: number;
  role: Role;
  at: number;
}

/** Experience that each of the servers' people brings a day. */
export const DILIGENCE = 180;
/** The most lines in the log. */
const MOST_LINES = 80;

export class Guild {
  readonly members = new Map<Role, Member>();
  applications: Application[] = [];
  /** The time of each line. */
  log: Record<string, number> = {};
  /** The levels of today's gifts, by givers. */
  gifts = new Map<Role, number>();
  day: number;
  /** The row of its level. It changes only overnight, so that the boxes need the same points all day. */
  row: Rows['guildlevel'];

  constructor(
    readonly world: World,
    readonly id: number,
    public name: string,
    readonly symbol: number,
    public condition: number,
    /** Since it was founded. */
    public exp = 0,
  ) {
    this.day = dayOf(world.now());
    this.row = this.#reached();
  }

  #reached() {
    return rows('guildlevel').findLast(({ exp_total }) => exp_total <= this.exp)!;
  }
  get isFull(): boolean {
    return this.members.size >= this.row.memberCount;
  }
  get leader(): Member {
    return [...this.members.values()].find(({ rank }) => rank === RANK.LEADER)!;
  }
  /** Led by one of the servers' own people. */
  get isOfPeople(): boolean {
    return this.leader.role instanceof Wanderer;
  }
  get people(): Role[] {
    return [...this.members.keys()].filter((role) => role instanceof Wanderer);
  }
  get viceLeaders(): number {
    return [...this.members.values()].filter(({ rank }) => rank === RANK.VICE).length;
  }
  /** Points towards the boxes from today's gifts. */
  get point(): number {
    const progress = (level: number) => rows('guildcharge').find(({ ID }) => ID === level)!.progress;
    return [...this.gifts.values()].reduce((sum, level) => sum + progress(level), 0);
  }

  add(role: Role, rank = RANK.MEMBER): void {
    this.members.set(role, { role, rank, joined: this.world.now(), gifts: 0 });
  }

  /** Writes a line into the log; each `{}` becomes the next role's name. */
  note(line: string, ...roles: Role[]): void {
    const names = roles.map(({ record }) => `[fontColor=c8452f]${record.roleName}[/fontColor]`);
    const written = line.replace(/\{\}/g, () => names.shift()!);
    const lines = Object.entries({ ...this.log, [written]: this.world.now() });
    this.log = Object.fromEntries(lines.sort(([, a], [, b]) => b - a).slice(0, MOST_LINES));
  }

  /** Updates it to today. Returns whether a day has begun. */
  wake(): boolean {
    const today = dayOf(this.world.now());
    const days = today - this.day;
    if (days <= 0) return false;
    this.exp += days * this.people.length * DILIGENCE;
    this.row = this.#reached();
    this.day = today;
    this.gifts = new Map();
    return true;
  }
}
