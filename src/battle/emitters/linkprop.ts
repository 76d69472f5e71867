import { baseprop } from '#battle/emitters/baseprop';

/** Links from foe to foe: lightning. */
export class linkprop extends baseprop {
  count = 1;
  /** Time between two links of a firing. */
  interval = 0;
  /** Hops after the first one. */
  linkMax = 5;
  /** Reach of a hop. */
  checkDis = 100;
  /** Time to the next hop. */
  linkInterval = 500;
}
