import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour, thinOutline } from '#ui/blocks';
import { passingNote } from '#ui/nodes/passingnote';
import { uihelper } from '#ui/uihelper';

const BEAT = 0xbea7;

/** Counts a label to its new value and shows the difference below it. */
export function showCountChange(label: Label, from: number, to: number, format = ''): void {
  if (from === to) return;
  const { node } = label;
  const gained = to > from;
  passingNote(node.parent!, `${gained ? '+' : ''}${to - from}`, {
    at: [node.x + node.width * (0.5 - node.anchorX), node.y - node.height / 2 - 14],
    fontSize: 22,
    color: gained ? colour.gain : colour.loss,
    outline: thinOutline,
  });
  uihelper.instance.createLabelChangeAct(label, from, to, 1, format, undefined, true);
  stopTweens(node, BEAT);
  tween(node).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).start(BEAT);
}
