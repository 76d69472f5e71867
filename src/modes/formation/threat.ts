import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { colour } from '#ui/blocks';
import { powerText } from '#ui/people/powertext';

/** The colour of the foes' fight point: it says whether they are stronger than the player. */
export const threatOf = (power: number): number =>
  power > petmanager.instance.getTeamFightPoint() ? colour.loss : colour.gain;

/** Shows the foes' fight point in that colour. */
export function showThreat(label: Label, power: number): void {
  label.text = powerText(power);
  label.color = threatOf(power);
}
