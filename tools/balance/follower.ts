import { clientdb } from '#data/tables/clientdb';
import { FreePlayer } from './freeplayer';

/** Obtain ways that lead to each system, first the one that opens it. */
const ways: Readonly<Record<string, readonly number[]>> = {
  realm: [3],
  refining: [5],
  equipment: [6, 7, 28, 47, 48, 56],
  gems: [8, 9],
  instruments: [17, 49],
  arts: [20, 12, 30, 57],
  beasts: [15, 84],
  fashion: [16],
  mounts: [18, 13],
  wings: [19, 14],
};

const MARKET = 25;

/** A player who takes all rewards that wait, but grows and buys only where the beginner's present task leads. */
export class Follower extends FreePlayer {
  /** The systems, first the one that he has left alone longest. */
  readonly #order = new Set(Object.keys(ways));
  #counsel = '';

  protected override get buys(): boolean {
    return this.tasks[0]?.jump === MARKET;
  }

  protected override looksAt(system: string): boolean {
    const isLed = system === this.#counsel || ways[system].includes(this.tasks[0]?.jump);
    if (isLed) {
      this.#order.delete(system);
      this.#order.add(system);
    }
    return isLed;
  }

  /** If a task asks for the next stage, he follows the advice after the defeat, to the system left alone longest. */
  protected override beaten(): void {
    const isOpen = (system: string) => clientdb.instance.getData('obtainway')![ways[system][0]].openLevel <= this.level;
    const isSent = [1001, 1002].includes(this.tasks[0]?.condType);
    this.#counsel = (isSent && [...this.#order].find(isOpen)) || '';
  }
}
