import { CRUISE } from '#modes/cruise/battletype';
// How hard the lords of the journey are for the hero that a player who pays nothing has in each chapter:
// node tools/run.mjs bench/cruise.ts [chapters, apart by commas] [players]

import { battleMode } from '#battle/entry/battlemode';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAtStage } from '#battle/pilot/heroatstage';
import { playStage } from '#battle/pilot/playstage';
import { repeated } from '#battle/world/testing';
import { cruisemanager } from '#modes/cruise/cruisemanager';
import '#modes/cruise/register';
import { loadGame } from '#ui/testing';

const [chapters = '1,8,16,24,32,40', players = '3'] = process.argv.slice(3);
/** Stages that a player wins while he plays one chapter of the journey. */
const PACE = 2.5;

await loadGame();
const mode = battleMode(CRUISE);
const line = (...cells: (string | number)[]) => console.log(cells.map((cell) => String(cell).padStart(8)).join(''));
line('chapter', 'player', 'won', 'life', 'seconds', 'lord', 'kills', 'crowd');
for (const chapter of chapters.split(',').map(Number)) {
  cruisemanager.instance.setCruise({ chapter, percent: 10_000, boss: 0 });
  const stage = Math.max(1, Math.floor(PACE * chapter));
  for (let player = 1; player <= Number(players); player++) {
    const random = repeated(97 * chapter + 31 * player);
    const played = await playStage(chapter, heroAtStage(stage), arsenalAt(stage), random, false, mode);
    const { isWon, lowestLife, seconds, bossSeconds, kills, crowd } = played;
    const life = `${Math.round(100 * lowestLife)}%`;
    line(chapter, player, isWon ? 'yes' : 'no', life, Math.round(seconds), Math.round(bossSeconds), kills, crowd);
  }
}
