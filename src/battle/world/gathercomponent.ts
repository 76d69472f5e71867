import type { gathercontrol } from '#battle/world/gathercontrol';

/** Base of everything in a battle; `battle` leads to the rest. */
export abstract class gathercomponent {
  /** False once it has left the battle. */
  valid = true;

  constructor(readonly battle: gathercontrol) {}
}
