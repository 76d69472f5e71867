import { petmanager } from '#heroes/hero/petmanager';
import { colour } from '#ui/blocks';

/** The colour of foes' fight point: is the player as strong? */
export const threatOf = (power: number): number =>
  power > petmanager.instance.getTeamFightPoint() ? colour.loss : colour.gain;
