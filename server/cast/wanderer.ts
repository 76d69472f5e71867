import { attributesAt, heroAt, stageOf } from '#assets/res/config/balance/expected';
import type { RoleDetail, RoleRecord } from '#net/link/protocol';
import { Role } from '#server/base/role';
import type { World } from '#server/base/world';
import { dress } from '#server/growth/fashions';
import { progress } from '#server/player/mainline';
import { outfits, shown } from '#server/player/roledetail';
import { strength } from '#server/player/strength';

/** A row of `faceframe` that no player can wear. */
const FRAME = 20;
/** The number of colours of robes. */
const ROBES = 5;

/** A role that nobody plays: a person or a robot. Its frame and its card show that. */
export class Wanderer extends Role {
  /** What others see of its things, and the level for which that was made. */
  #owned = { level: 0, seen: {} as Partial<RoleDetail> };

  constructor(world: World, id: number, looks: Pick<RoleRecord, 'roleName' | 'face' | 'sex'>) {
    super(world, id);
    Object.assign(this.record, { ...looks, frame: FRAME, isNewPlayer: 0 });
  }

  /** Makes it as strong as players are at this level, which may be a fraction. */
  grow(level: number): void {
    this.record.level = Math.floor(level);
    Object.assign(strength(this), { power: heroAt(level).power, attr: attributesAt(level) });
    progress(this).last = stageOf(level);
  }

  /** The things of a player of its level, chosen by its own taste; made when somebody looks. */
  override things(): Partial<RoleDetail> {
    const { level } = this.record;
    if (this.#owned.level !== level) this.#owned = { level, seen: this.#collect() };
    return this.#owned.seen;
  }

  /** Collects them in a temporary role, so that things of lower levels don't pile up. */
  #collect(): Partial<RoleDetail> {
    const { roleID, level } = this.record;
    const { last } = progress(this);
    const collector = new Role(this.world, roleID);
    collector.record.level = level;
    progress(collector).last = last;
    const likes = (id: number) => (id * (1 + (roleID % 89))) % 97;
    for (const outfit of outfits) outfit(collector, last, likes);
    dress(collector, [192_002 + (roleID % ROBES)]);
    const { baseInfo, attr, ...things } = Object.assign({}, ...shown.map((show) => show(collector)));
    return things;
  }
}
