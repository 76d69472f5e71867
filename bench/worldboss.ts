// How much damage a program does to the world boss, in plain blows of its hero, and the hero's lowest life:
// node tools/run.mjs bench/worldboss.ts [role levels, apart by commas] [players] [still]
import { heroAt, stageOf } from '#assets/res/config/balance/expected';
import { arsenalAt } from '#battle/pilot/arsenalat';
import { heroAtStage } from '#battle/pilot/heroatstage';
import { playStage } from '#battle/pilot/playstage';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { repeated } from '#battle/world/testing';
import { worldBoss } from '#modes/worldboss/worldboss';
import { worldbossfactory } from '#modes/worldboss/worldbossfactory';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { loadGame } from '#ui/testing';

const [levels = '24,30,40,60,80,100,140', players = '3', still] = process.argv.slice(3);
/** More life than anybody can take from the boss. */
const LIFE = 1e15;

await loadGame();
const line = (...cells: (string | number)[]) => console.log(cells.map((cell) => String(cell).padStart(8)).join(''));
line('level', 'player', 'blows', 'life', 'seconds');
for (const level of levels.split(',').map(Number)) {
  worldbossmanager.instance.setBossDB({ status: 1, bossInfo: { bossID: 1, level, hp: LIFE, curHp: LIFE } });
  const { attack, element, bonus } = heroAt(level);
  const blow = (attack + element) * (1 + bonus / 10_000);
  const stage = Math.min(100, stageOf(level));
  for (let player = 1; player <= Number(players); player++) {
    let factory!: worldbossfactory;
    class watched extends worldbossfactory {
      constructor(battle: gathercontrol) {
        super(battle);
        factory = this;
      }
    }
    const random = repeated(97 * level + 31 * player);
    const mode = { ...worldBoss, factory: async () => watched };
    const played = await playStage(0, heroAtStage(stage), arsenalAt(stage), random, still === 'still', mode);
    const life = `${Math.round(100 * played.lowestLife)}%`;
    line(level, player, Math.round(factory.damage / blow), life, Math.round(played.seconds));
  }
}
