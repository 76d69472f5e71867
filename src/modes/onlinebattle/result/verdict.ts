import { label, type Place } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { colour } from '#ui/blocks';

/** Who won: a large letter, red for the winner. */
export const verdict = (name: string, place: Omit<Place, 'size'>) =>
  label(name, '', { ...place, family: 'title', fontSize: 46 });

export function showVerdict(letter: Label, won: boolean): void {
  letter.text = won ? '胜' : '负';
  letter.color = won ? colour.cinnabar : 0x8a7350;
}
