import type { gathercontrol } from '#battle/world/gathercontrol';

/** A thing of the battle; `battle` leads to all the others. */
export abstract class gathercomponent {
  /** False once it has left the battle. */
  valid = true;

  constructor(readonly battle: gathercontrol) {}
}
