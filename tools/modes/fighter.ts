import { DAY } from '#data/tools/calendar';
import { valuesByID } from '#heroes/power/attributes';
import type { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { timeline } from '#modes/formation/view/timeline';
import { roleOf } from '#server/cast/cast';
import { wake } from '#server/modules/day';
import '#server/modules/dispatch';
import { happen } from '#server/base/happenings';
import { Refusal } from '#server/base/refusal';
import type { Goods, Role } from '#server/base/role';
import { World } from '#server/base/world';
import { introduce, watchers } from '#server/battles/formations';
import Animal from '#server/modules/Animal';
import AwardCenter from '#server/modules/AwardCenter';
import Faqi from '#server/modules/Faqi';
import Pet from '#server/modules/Pet';
import { progress } from '#server/player/mainline';
import { claimStrength } from '#server/player/strength';
import { enter, guilds } from '#server/social/guilds';
import type { Drop } from '#ui/goods/goods';
import { FreePlayer } from '../balance/freeplayer';

/** What a mode took and brought on a day. */
export class Toll {
  fights = 0;
  /** Seconds, if all fights are watched at double speed, and if each is skipped as soon as it can be. */
  watched = 0;
  skipped = 0;
  readonly goods = new Map<number, number>();

  spend(watched: number, skipped = watched): void {
    this.watched += watched;
    this.skipped += skipped;
  }

  add(drops: readonly Drop[] = []): void {
    for (const { objectID, objectCount } of drops) {
      this.goods.set(objectID, (this.goods.get(objectID) ?? 0) + objectCount);
    }
  }

  /** Two days together. */
  plus(other: Toll): Toll {
    const sum = new Toll();
    for (const { fights, watched, skipped, goods } of [this, other]) {
      sum.fights += fights;
      sum.spend(watched, skipped);
      sum.add([...goods].map(([objectID, objectCount]) => ({ objectID, objectCount })));
    }
    return sum;
  }
}

/** Seconds for the way to a fight and out of its result, for a sweep or a claim, and for a fight that is skipped. */
const [WAY, TAP, SKIPPED] = [7, 4, 2.6];

/** By the days of a free player: who joins him, the common ones first. */
const joining: Readonly<Record<number, readonly number[]>> = {
  2: [10031, 10033],
  7: [10032],
  12: [10034],
  14: [10035],
  25: [10036],
  35: [10037],
  45: [10038],
  75: [10039],
  105: [10040],
  135: [10041],
  165: [10042],
};

/** The free player of the balance sheet, who also plays the modes: his role lives on servers of its own. */
export class Fighter {
  readonly role: Role;
  readonly #player: FreePlayer;
  #toll = new Toll();
  /** Seconds for which the last fight would be shown. */
  #seconds = 0;

  constructor(seed: number) {
    this.#player = new FreePlayer(seed);
    const world = new World();
    this.role = world.role(world.accounts.register(`fighter${seed}`, 'tools'), 12);
    watchers.push(({ bouts }) => {
      this.#seconds = bouts.reduce((sum, { bout }) => sum + timeline(bout?.events ?? []).seconds, 0);
    });
  }

  get day(): number {
    return this.#player.day;
  }
  get power(): number {
    return this.#player.fightPoint();
  }

  /** Goes on to the next evening, after a day of the free player without these modes. */
  grow(): void {
    const { role } = this;
    const player = this.#player;
    player.playDay();
    if (player.day > 1) role.world.shift += DAY;
    const { level, stage } = player;
    const isNew = level > role.record.level;
    role.set({ level });
    progress(role).last = stage;
    wake(role);
    if (isNew) happen('levelUp', role);
    role.give((joining[player.day] ?? []).map((hero): Goods => [hero, 1]));
    for (const module of [Faqi, Animal]) module.outfit(role, stage, (id) => id);
    claimStrength(role, valuesByID(player.sum()));
    if (player.day === 2) enter(guilds(role.world)[0], role);
  }

  /** Plays a mode for today; what it brings makes him grow. */
  play(name: string, act: () => void): Toll {
    this.#toll = new Toll();
    attempt(act);
    const { goods } = this.#toll;
    this.#player.earn(name, [...goods]);
    return this.#toll;
  }

  /** Fights once. Returns whether he won; a fight that is refused isn't won. */
  fight(type: G_BATTLE_TYPE_TAB, report: () => { battleResult?: number; dropData?: readonly Drop[] }): boolean {
    return !!attempt(() => {
      Pet.requests.queryTeamAttr(this.role, type);
      const { battleResult, dropData } = report();
      this.#toll.fights++;
      this.#toll.spend(WAY + this.#seconds / 2, WAY + SKIPPED);
      this.#toll.add(dropData);
      return battleResult === 1;
    });
  }

  /** Fights against somebody. */
  challenge(type: G_BATTLE_TYPE_TAB, id: number, report: () => { battleResult?: number; dropData?: Drop[] }): boolean {
    introduce(this.role, roleOf(this.role.world, id)!);
    return this.fight(type, report);
  }

  /** Takes what is there without a fight; false: there is nothing. */
  take(claim: () => { dropData: readonly Drop[] }): boolean {
    return !!attempt(() => {
      this.#toll.add(claim().dropData);
      this.#toll.spend(TAP);
      return true;
    });
  }

  /** Opens the letters of this title. */
  open(title: string): void {
    for (const { awardID, params } of AwardCenter.load.onGetData(this.role).awardCenterDB) {
      if (decodeURI(String(params?.awardTitle)).startsWith(title)) {
        this.take(() => AwardCenter.requests.takeAward(this.role, awardID));
      }
    }
  }
}

function attempt<T>(act: () => T): T | undefined {
  try {
    return act();
  } catch (error) {
    if (error instanceof Refusal) return undefined;
    throw error;
  }
}
