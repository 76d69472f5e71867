import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { colour } from '#ui/blocks';

/** The colour of foes' fight point: is the player as strong? */
export const threatOf = (power: number): number =>
  power > petmanager.instance.getTeamFightPoint() ? colour.loss : colour.gain;

/** Says how strong they are. */
export function showThreat(label: Label, power: number): void {
  label.text = `${text(101033)} ${commontool.instance.intToString(power)}`;
  label.color = threatOf(power);
}
