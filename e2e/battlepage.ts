// Runs in the page: a program plays the battle, much faster than real time.
import { gathermanager } from '#battle/entry/gathermanager';
import { pilot } from '#battle/pilot/pilot';
import { loadsSettled } from '#engine/bundle';
import { engine } from '#engine/engine';
import { find, press, textOf } from '#engine/testing';
import { wallTime } from '#engine/time/scheduler';

const FRAME = 1 / 60;
/** Frames between two looks at the screen for something to choose. */
const LOOK = 20;
/** Frames that a call takes at most, picks included. */
const MOST = 30_000;

/** How far the battle is. */
export interface Sight {
  seconds: number;
  level: number;
  kills: number;
  isOver: boolean;
  /** Names of all skills that could be chosen so far. */
  offered: string[];
}

let thumb: pilot | undefined;
const offered = new Set<string>();

/** Plays `seconds` of the battle, and draws only the last moment. */
export async function advance(seconds: number): Promise<Sight> {
  const battle = gathermanager.instance.battle!;
  const { state, clock, roleID } = battle;
  if (thumb?.battle !== battle) thumb = new pilot(battle);
  const { draw } = engine;
  engine.draw = () => {};
  const end = clock.timers.now + seconds;
  for (let i = 1; clock.timers.now < end && !state.result; i++) {
    thumb.steer();
    engine.frame(FRAME);
    wallTime.advance(FRAME);
    if (i % LOOK) continue;
    await loadsSettled();
    // The servers answer in real time: without a moment for them the link would count as dead.
    await new Promise((resolve) => setTimeout(resolve, 10));
    if (i > MOST) throw new Error('the battle stands still');
    if (!find('node_skill_1')) continue;
    for (const card of [1, 2, 3]) offered.add(textOf(`node_skill_${card}/text_name`) ?? '');
    press('node_skill_1');
  }
  engine.draw = draw;
  return {
    seconds: Math.floor(state.battleTime),
    level: state.battleLevel,
    kills: state.kills.get(roleID) ?? 0,
    isOver: state.result !== undefined,
    offered: [...offered],
  };
}
