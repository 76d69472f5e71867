import { gathercomponent } from '#battle/world/gathercomponent';

/**
 * A thing of the battle that has a place. All kinds keep it in an object of the same shape: otherwise a loop that moves
 * several kinds would allocate a number at each step.
 */
export abstract class mover extends gathercomponent {
  readonly place = { x: 0, y: 0 };

  get x(): number {
    return this.place.x;
  }
  set x(value: number) {
    this.place.x = value;
  }
  get y(): number {
    return this.place.y;
  }
  set y(value: number) {
    this.place.y = value;
  }
}
