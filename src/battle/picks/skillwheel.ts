import type { Offer, WheelTurn } from '#battle/picks/gatherskillpool';
import { faceOf } from '#battle/picks/skillface';
import { skillmedal } from '#battle/picks/skillmedal';
import type { Node } from '#engine/node';
import { tween } from '#engine/time/tween';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillwheel': skillwheel;
  }
}

interface Turn {
  turn: WheelTurn;
  done: (gains: readonly Offer[]) => void;
}

/** Seconds that the light stays on a cell; the last steps before it stops are longer by up to `SLOW`. */
const STEP = 0.03;
const SLOW = 0.22;
const SLOWING = 14;
/** Steps before it may stop, and by how many more it varies. */
const [LEAST, MORE] = [100, 50];
/** With several gains the light splits earlier, and each part runs three more rounds. */
const EARLIER = 48;
const ROUNDS = 48;
const RUN = 0.075;
/** Seconds that the gains blink. */
const SHOWN = 2;

/** A light runs round sixteen skills and stops at those that the hero has got. */
export class skillwheel extends basetip {
  node_cells!: Node;
  #gains: Offer[] = [];
  #done: Turn['done'] = () => {};

  override receive({ turn: { cells, granted }, done }: Turn): void {
    this.#done = done;
    this.#gains = granted.map((place) => cells[place]);
    audiomanager.instance.playEffect(AudioConfig.UI_LunPanChouJiang);
    const places = this.#spread(cells);
    this.#run(granted.map((place) => places.indexOf(place)));
  }

  override hideOver(): void {
    this.#done(this.#gains.sort((a, b) => a.id - b.id || a.level - b.level));
  }

  /** Spreads the skills at random; returns the index of the skill at each place. */
  #spread(cells: readonly Offer[]): number[] {
    const order = cells.map((_, i) => ({ i, by: Math.random() })).sort((a, b) => a.by - b.by);
    return order.map(({ i }, place) => {
      this.node_cells.children[place].getComponent(skillmedal)!.show(faceOf(cells[i]));
      return i;
    });
  }

  #run(targets: readonly number[]): void {
    const isSingle = targets.length === 1;
    const count = this.node_cells.children.length;
    const least = LEAST + Math.round(Math.random() * MORE) - (isSingle ? 0 : EARLIER);
    const last = least + ((targets[0] - (least % count) + count) % count);
    const pace = (step: number) => STEP + (isSingle ? SLOW * Math.max(0, 1 - (last - step) / SLOWING) ** 2 : 0);
    this.#walk(0, last, pace, () => {
      if (isSingle) this.#stop(targets[0]);
      else
        for (const target of targets)
          this.#walk(
            target,
            target + ROUNDS,
            () => RUN,
            () => this.#stop(target),
          );
    });
  }

  /** Lights one place after another. */
  #walk(step: number, last: number, pace: (step: number) => number, arrived: () => void): void {
    const light = this.#lightAt(step);
    light.active = true;
    this.once(() => {
      if (step === last) {
        arrived();
        return;
      }
      light.active = false;
      this.#walk(step + 1, last, pace, arrived);
    }, pace(step));
  }

  #lightAt(step: number): Node {
    const cells = this.node_cells.children;
    return cells[step % cells.length].find('selected')!;
  }

  #stop(target: number): void {
    const light = this.#lightAt(target);
    light.active = true;
    tween(light).to(0.1, { opacity: 90 }).to(0.1, { opacity: 255 }).forever().start();
    this.unschedule(this.#end);
    this.once(this.#end, SHOWN);
  }

  readonly #end = () => this.hide();
}
