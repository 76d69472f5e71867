import { commontool } from '#data/tools/commontool';

/** Colours for enough and for too little. */
const COLOURS = { paper: ['00520c', '811010'], night: ['77f088', 'ff7a66'] };

/** "3/5": what the player has and what he needs, coloured for a rich text. */
export function stockText(owned: number, need: number, ground: keyof typeof COLOURS = 'paper'): string {
  const { intToString } = commontool.instance;
  const color = COLOURS[ground][owned < need ? 1 : 0];
  return `<color=#${color}>${intToString(owned)}</color>/${intToString(need)}`;
}
