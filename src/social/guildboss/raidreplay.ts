import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { boxGoals, openBoxes } from '#social/guildboss/guildboss';
import { TINTS } from '#social/guildboss/hurtboxes';
import { bar, colour, heading, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { fillBar } from '#ui/nodes/fillbar';
import { playOnce } from '#ui/skeletons/playonce';

/** Steps in which the damage runs up, seconds of each, and those in which the last box lands. */
const STEPS = 10;
const STEP = 0.1;
const REST = 0.4;
/** Rounds of a step. */
const ROUNDS = 2;
/** px that a box falls, and seconds until it lies still. */
const FALL = { way: 240, time: 0.9 };

/** Where the boss is struck, one blow after the other. */
const BLOWS = [
  [-70, 60],
  [60, -30],
  [0, 110],
  [90, 70],
  [-80, -40],
] as const;

const chest = (tint: string) => `portrait/locked-chest@${tint}`;

/** A short replay of the best fight with a boss: the damage runs up, and knocks boxes out of him. */
export class raidreplay extends basecomponent {
  node_blows!: Node;
  node_fallen!: Node;
  text_round!: Label;
  text_bar!: Label;
  bar_hp!: ProgressBar;
  img_box!: Sprite;

  play(boss: number, damage: number, done: () => void): void {
    const goals = boxGoals(boss);
    for (const box of this.node_fallen.children) box.active = false;
    this.#show(goals, 0, 0);
    const run = tween(this.node);
    for (let step = 1; step <= STEPS; step++)
      run.delay(STEP).call(() => this.#show(goals, Math.floor((damage * step) / STEPS), step));
    run.delay(REST).call(done).start();
  }

  #show(goals: readonly number[], damage: number, step: number): void {
    const open = openBoxes(goals, damage);
    // After the last box there is no next one: the bar stays with it.
    const next = Math.min(open, goals.length - 1);
    const short = (value: number) => commontool.instance.intToString(value, 10_000);
    this.text_round.text = `${text(127004)}:${ROUNDS * step}/${ROUNDS * STEPS}`;
    this.text_bar.text = `${short(damage)}/${short(goals[next])}`;
    this.img_box.picture = chest(TINTS[next]);
    fillBar(this.bar_hp, damage / goals[next], STEP);
    for (const box of this.node_fallen.children.slice(0, open)) if (!box.active) drop(box);
    if (step) playOnce(this.node_blows, 'ui_hurt', 'wait', ...BLOWS[step % BLOWS.length]);
  }
}

fieldTypes.replay = raidreplay;

/** The box falls out of the boss, who stands in the middle. */
function drop(box: Node): void {
  const flying = box.find('img_chest')!;
  box.active = true;
  flying.setPosition(-0.7 * box.x, FALL.way);
  tween(flying).to(FALL.time, { x: 0 }, { ease: 'quadOut' }).start();
  tween(flying).to(FALL.time, { y: 0 }, { ease: 'bounceOut' }).start();
}

/** A box on the ground: left and right of the boss in turn, each pair further out. */
function fallen(tint: string, i: number): Node {
  const pair = Math.floor(i / 2);
  return node(
    '',
    { at: [(i % 2 ? 82 : -82) * (pair + 0.5), pair % 2 ? 48 : 0], active: false },
    sprite('', 'effect/shadow', { at: [0, -36], size: [90, 20] }),
    sprite('img_chest', chest(tint), { size: [84, 84] }),
  );
}

/** Named `replay_...` it fills the field of the same name; the boss stands a little below the screen's middle. */
export const raidReplay = (name: string): Node =>
  node(
    name,
    { active: false, with: part(raidreplay) },
    node('node_blows', { at: [0, 10], scale: 1.8 }),
    node('node_fallen', { at: [0, -170] }, ...TINTS.map(fallen)),
    sprite(
      '',
      'ui/panel/dark',
      { size: [696, 292], with: part(Widget, { to: 'screen', bottom: 88 }) },
      nightText('text_round', '', { at: [0, 98], fontSize: 27, bold: true, color: colour.straw }),
      heading('text_bar', '', { at: [0, 26], size: [600, 80], fontSize: 60 }),
      bar('bar_hp', 'gold', { at: [-40, -76], width: 500, height: 34 }),
      sprite('img_box', '', { at: [250, -66], size: [110, 110] }),
    ),
  );
