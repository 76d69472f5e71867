import type { BattleMode } from '#battle/entry/battlemode';
import { type Hero, planBattle } from '#battle/entry/planbattle';
import { mainLine } from '#battle/mainline/mainline';
import type { Instruments } from '#battle/picks/arsenal';
import { gatherskillpool } from '#battle/picks/gatherskillpool';
import { pilot } from '#battle/pilot/pilot';
import { endOf } from '#battle/result/battleend';
import { STEP } from '#battle/world/battleclock';
import { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';

/** Seconds after which a battle without a result is stopped. */
const LONGEST = 420;

export interface Played {
  isWon: boolean;
  /** Battle time of each pick, in seconds. */
  picks: number[];
  kills: number;
  /** Share of the hero's life. */
  lowestLife: number;
  /** Seconds of the whole battle, and of the fight with the boss. */
  seconds: number;
  bossSeconds: number;
  /** The most monsters at a time. */
  crowd: number;
  /** Share of life left of a boss who wasn't beaten. */
  foeLife?: number;
}

/** Plays a stage without a screen; the same `random` repeats it. `isStill`: the hero stands; `Thumb` steers him. */
export async function playStage(
  mapId: number,
  hero: Hero,
  instruments: Instruments,
  random: () => number,
  isStill = false,
  mode: BattleMode = mainLine,
  Thumb = pilot,
): Promise<Played> {
  const start = { battleType: mode.type, mapId, seed: 1 + Math.floor(random() * 233_279) };
  const pool = new gatherskillpool(mode, random, instruments);
  if (mode.draw) pool.learnAtRandom(mode.draw);
  const battle = new gathercontrol({ ...(await planBattle(mode, start, hero, pool)), random });
  const played: Played = { isWon: false, picks: [], kills: 0, lowestLife: 1, seconds: 0, bossSeconds: 0, crowd: 0 };
  const { timers } = battle.clock;
  battle.player = {
    pick(offers, done) {
      played.picks.push(Math.round(timers.now));
      thumb.pick(offers);
      done();
    },
    wheel: (_, done) => done(),
    revive: (done) => done(false),
    over() {},
  };
  const thumb = new Thumb(battle);
  battle.start();
  const { attrPart } = battle.rolesystem.getMyRole()!;
  while (!battle.state.result && timers.now < LONGEST) {
    if (!isStill) thumb.steer();
    battle.frame(STEP);
    played.lowestLife = Math.min(played.lowestLife, attrPart.curHp / attrPart.baseMaxHP);
    const { enemyList } = battle.enemysystem;
    played.crowd = Math.max(played.crowd, enemyList.length);
    if (battle.isPauseTime && enemyList.some((monster) => monster.isCanFound())) played.bossSeconds += STEP;
  }
  played.isWon = battle.state.result === G_BATTLE_RESULT_TAB.Win;
  played.kills = battle.state.kills.get(hero.roleId) ?? 0;
  played.seconds = timers.now;
  played.foeLife = endOf(battle).foeLife;
  return played;
}
