import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { colour } from '#ui/blocks';
import { powerText } from '#ui/people/powertext';

/** The colour of foes' fight point: is the player as strong? */
export const threatOf = (power: number): number =>
  power > petmanager.instance.getTeamFightPoint() ? colour.loss : colour.gain;

/** Says how strong they are. */
export function showThreat(label: Label, power: number): void {
  label.text = powerText(power);
  label.color = threatOf(power);
}
