// How far players of different skill get against the gold beast, on some days, with the hero and the record of a player
// who pays nothing: node tools/run.mjs bench/goldbeast.ts [days] [battles] [who plays]
import { stageOf } from '#assets/res/config/balance/expected';
import { waveAt } from '#assets/res/config/balance/goldbeasts';
import type { Spot } from '#battle/map/mapdata';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAtStage } from '#battle/pilot/heroatstage';
import { pilot } from '#battle/pilot/pilot';
import { playStage } from '#battle/pilot/playstage';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { repeated } from '#battle/world/testing';
import { angleOf, lengthOf } from '#engine/angles';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { levelOn } from '#server/cast/calendar';
import { loadGame } from '#ui/testing';
import { careless, expert } from './picks';

const [days = '1,3,7,14,30,60,90,180', battles = '5', who = 'still,careless,keeper,expert'] = process.argv.slice(3);

/** Players with a lower record don't draw skills. */
const DRAWS_FROM = 50;
/** Useful skill families, best first: some stop many runners at once, the others improve all skills. */
const SERVES = [118, 115, 106, 101, 105, 110, 113, 202, 208, 211, 212, 201, 209, 207, 224];

/** Never moves. */
class still extends pilot {
  override steer(): void {}
}

/** Fetches gold where most of it lies, unless a runner is about to get away. */
class keeper extends pilot {
  override steer(): void {
    const { joystick, rolesystem } = this.battle;
    const { x, y } = rolesystem.getMyRole()!;
    const to = this.#goal();
    joystick.isOpen = lengthOf(to.x - x, to.y - y) > 12;
    joystick.angle = angleOf(to.x - x, to.y - y);
  }

  #goal(): Spot {
    const { enemysystem, itemsystem, rolesystem } = this.battle;
    const hero = rolesystem.getMyRole()!;
    const gold = itemsystem.itemList.filter((one) => !one.hero);
    const near = (a: Spot, b: Spot, way: number) => lengthOf(a.x - b.x, a.y - b.y) < way;
    const worth = (one: Spot) =>
      gold.filter((other) => near(one, other, 110)).length / (lengthOf(one.x - hero.x, one.y - hero.y) + 120);
    const [best] = gold.map((one) => ({ one, value: worth(one) })).sort((a, b) => b.value - a.value);
    const [first] = enemysystem.enemyList.filter((one) => one.isCanFound()).sort((a, b) => a.y - b.y);
    if (first && first.y < -120 && !(best && near(best.one, hero, 200))) return first;
    return best?.one ?? first ?? { x: 0, y: 0 };
  }
}

/** How far a battle got, its seconds, and its waves from the first beast that got away to the end. */
type Played = [wave: number, seconds: number, struggle: number];

async function play(Thumb: typeof pilot, day: number, maxLog: number, no: number): Promise<Played> {
  goldbossmanager.instance.setGoldDB({ times: 0, buyTimes: 0, dailyLog: 0, maxLog, rankList: {} });
  let factory!: goldbossfactory;
  let calm = 0;
  class watched extends goldbossfactory {
    constructor(battle: gathercontrol) {
      super(battle);
      factory = this;
    }
    override onTimer(dt: number): void {
      super.onTimer(dt);
      if (!this.escapes.length) calm = this.curWave;
    }
  }
  const stage = stageOf(levelOn(day));
  const draw = maxLog < DRAWS_FROM ? undefined : goldBeast.draw;
  const mode = { ...goldBeast, draw, factory: async () => watched };
  const random = repeated(97 * day + 31 * no);
  const { seconds } = await playStage(0, heroAtStage(stage), arsenalAt(stage), random, false, mode, Thumb);
  return [factory.reached, seconds, factory.curWave - calm + 1];
}

const sorted = (values: number[]) => values.map(Math.round).sort((a, b) => a - b);
const middle = (values: number[]) => sorted(values)[Math.floor(values.length / 2)];

await loadGame();
const thumbs = { still, careless: careless(keeper), keeper, expert: expert(keeper, SERVES) };
const playing = Object.entries(thumbs).filter(([name]) => who.split(',').includes(name));
const line = (...cells: string[]) => console.log(cells.map((cell, i) => cell.padStart(i < 2 ? 8 : 28)).join(''));
line('day', 'record', ...playing.map(([name]) => name));
for (const day of days.split(',').map(Number)) {
  const record = waveAt(levelOn(day));
  const cells: string[] = [];
  for (const [, Thumb] of playing) {
    const played: Played[] = [];
    for (let no = 1; no <= Number(battles); no++) played.push(await play(Thumb, day, record, no));
    const [waves, seconds, struggle] = [0, 1, 2].map((column) => played.map((one) => one[column]));
    const { 0: least, length, [length - 1]: most } = sorted(waves);
    cells.push(`${middle(waves)} (${least}-${most}), ${middle(struggle)} hard, ${middle(seconds)} s`);
  }
  line(`${day}`, `${record}`, ...cells);
}
