// How far different players hold the line against the gold beast, one battle on each of these days, with the hero that
// a player who pays nothing has by then: node tools/run.mjs bench/goldbeast.ts [days] [players] [who plays], all apart by commas
import { stageOf } from '#assets/res/config/balance/expected';
import type { Spot } from '#battle/map/mapdata';
import type { Offer } from '#battle/picks/gatherskillpool';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAt } from '#battle/pilot/heroat';
import { pilot } from '#battle/pilot/pilot';
import { playStage } from '#battle/pilot/playstage';
import { angleOf, lengthOf } from '#battle/world/angles';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { repeated } from '#battle/world/testing';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { levelOn } from '#server/cast/calendar';
import { loadGame } from '#ui/testing';

const [
  days = '1,2,3,4,5,6,7,9,11,14,17,20,25,30,35,40,45,50,55,60',
  players = '1,2',
  who = 'still,guard,chaser,keeper',
] = process.argv.slice(3);

/** Before this record nothing is drawn. */
const DRAWS_FROM = 50;

/** Never moves, and learns whatever comes. */
class still extends pilot {
  override steer(): void {}
  override pick(offers: readonly Offer[]): void {
    const { skillPool, random } = this.battle;
    skillPool.addSkill(offers[random.whole(0, offers.length)]);
  }
}

/** Goes where it wants to, at once. */
abstract class walker extends pilot {
  protected abstract goal(): Spot;
  override steer(): void {
    const { joystick, rolesystem } = this.battle;
    const { x, y } = rolesystem.getMyRole()!;
    const to = this.goal();
    joystick.isOpen = lengthOf(to.x - x, to.y - y) > 12;
    joystick.angle = angleOf(to.x - x, to.y - y);
  }
  /** The runner that is nearest to the line. */
  protected get first(): Spot | undefined {
    const runners = this.battle.enemysystem.enemyList.filter((one) => one.isCanFound());
    return runners.sort((a, b) => a.y - b.y)[0];
  }
}

/** Runs after whoever is nearest to the line. */
class chaser extends walker {
  protected goal = () => this.first ?? { x: 0, y: 0 };
}

/** Stands in the way of whoever is nearest to the line. */
class guard extends pilot {
  protected override wish(x: number, y: number): number {
    const runners = this.battle.enemysystem.enemyList.filter((one) => one.isCanFound());
    if (!runners.length) return -Math.hypot(x, y + 150) / 300;
    const low = runners.reduce((a, b) => (b.y < a.y ? b : a));
    return -Math.hypot(x - low.x, y - Math.max(low.y - 60, -340)) / 120;
  }
}

/** Fetches gold where most of it lies, unless somebody is about to get away. */
class keeper extends walker {
  protected goal(): Spot {
    const { itemsystem, rolesystem } = this.battle;
    const hero = rolesystem.getMyRole()!;
    const gold = itemsystem.itemList.filter((one) => !one.hero);
    const near = (a: Spot, b: Spot, way: number) => lengthOf(a.x - b.x, a.y - b.y) < way;
    const worth = (one: Spot) =>
      gold.filter((other) => near(one, other, 110)).length / (lengthOf(one.x - hero.x, one.y - hero.y) + 120);
    const [best] = gold.map((one) => ({ one, value: worth(one) })).sort((a, b) => b.value - a.value);
    const { first } = this;
    if (first && first.y < -120 && !(best && near(best.one, hero, 200))) return first;
    return best?.one ?? first ?? { x: 0, y: 0 };
  }
}

/** One battle: the number of its first wave, how far it got, and its seconds. */
async function play(Thumb: typeof pilot, day: number, player: number, maxLog: number): Promise<number[]> {
  const stage = stageOf(levelOn(day));
  goldbossmanager.instance.setGoldDB({ times: 0, buyTimes: 0, dailyLog: 0, maxLog, rankList: {} });
  let factory!: goldbossfactory;
  class watched extends goldbossfactory {
    constructor(battle: gathercontrol) {
      super(battle);
      factory = this;
    }
  }
  const draw = maxLog < DRAWS_FROM ? undefined : goldBeast.draw;
  const mode = { ...goldBeast, draw, factory: async () => watched };
  const random = repeated(97 * day + 31 * player);
  const { seconds } = await playStage(0, heroAt(stage), arsenalAt(stage), random, false, mode, Thumb);
  return [factory.wave - factory.curWave, factory.reached, seconds];
}

await loadGame();
const thumbs = { still, guard, chaser, keeper };
const all = players.split(',').map(Number);
const best = new Map<string, number>();
const line = (...cells: string[]) => console.log(cells.map((cell) => cell.padStart(18)).join(''));
const playing = Object.entries(thumbs).filter(([name]) => who.split(',').includes(name));
line('day', ...playing.map(([name]) => name));
for (const day of days.split(',').map(Number)) {
  const cells: string[] = [];
  for (const [name, Thumb] of playing) {
    const sums = [0, 0, 0];
    for (const player of all) {
      const key = `${name}${player}`;
      const played = await play(Thumb, day, player, best.get(key) ?? 0);
      best.set(key, Math.min(250, Math.max(best.get(key) ?? 0, played[1])));
      for (const i of sums.keys()) sums[i] += played[i] / all.length;
    }
    const [begins, reaches, seconds] = sums.map(Math.round);
    cells.push(`${begins} > ${reaches}, ${seconds} s`);
  }
  line(`${day}`, ...cells);
}
