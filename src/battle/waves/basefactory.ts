import { gathercomponent } from '#battle/world/gathercomponent';

/** Brings the monsters of a battle. */
export abstract class basefactory extends gathercomponent {
  abstract onTimer(dt: number): void;
}
