// How far a program holds the line against the gold beast, with one battle a day and the hero that a player who pays
// nothing has by then: node tools/run.mjs bench/goldbeast.ts [days, apart by commas]
import { stageOf } from '#assets/res/config/balance/expected';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAt } from '#battle/pilot/heroat';
import { pilot } from '#battle/pilot/pilot';
import { playStage } from '#battle/pilot/playstage';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { repeated } from '#battle/world/testing';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { levelOn } from '#server/cast/calendar';
import { loadGame } from '#ui/testing';

const [first = '1', last = '30', seed = '1'] = process.argv.slice(3);

/** Stands in the way of whoever is nearest to the line. */
class guard extends pilot {
  protected override wish(x: number, y: number): number {
    const runners = this.battle.enemysystem.enemyList.filter((one) => one.isCanFound());
    if (!runners.length) return -Math.hypot(x, y + 150) / 300;
    const low = runners.reduce((a, b) => (b.y < a.y ? b : a));
    return -Math.hypot(x - low.x, y - Math.max(low.y - 60, -340)) / 120;
  }
}

await loadGame();
let maxLog = 0;
const line = (...cells: (string | number)[]) => console.log(cells.map((cell) => String(cell).padStart(8)).join(''));
line('day', 'stage', 'begins', 'reaches', 'best', 'seconds', 'picks', 'kills', 'escapes');
for (let day = Number(first); day <= Number(last); day++) {
  const stage = stageOf(levelOn(day));
  goldbossmanager.instance.setGoldDB({ times: 0, buyTimes: 0, dailyLog: 0, maxLog, rankList: {} });
  let factory!: goldbossfactory;
  class watched extends goldbossfactory {
    constructor(battle: gathercontrol) {
      super(battle);
      factory = this;
    }
  }
  const mode = { ...goldBeast, factory: async () => watched };
  const random = repeated(97 * day + 31 * Number(seed));
  const { seconds, kills, picks } = await playStage(0, heroAt(stage), arsenalAt(stage), random, false, mode, guard);
  const { reached } = factory;
  const begins = factory.wave - factory.curWave;
  maxLog = Math.min(250, Math.max(maxLog, reached));
  line(day, stage, begins, reached, maxLog, Math.round(seconds), picks.length, kills, factory.escapes.length);
}
