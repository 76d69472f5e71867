import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { PxLabel } from '#ui/nodes/pxlabel';
import { uihelper } from '#ui/uihelper';

const BEAT = 0xbea7;

/** A counter goes to its new value, and what came or went rises above it. */
export function showCountChange(label: Label, from: number, to: number, format = ''): void {
  if (from === to) return;
  const { node } = label;
  const gained = to > from;
  const note = new PxLabel(`${gained ? '+' : ''}${to - from}`, 22, gained ? colour.gain : colour.loss);
  note.setOutLine(colour.ink, 2);
  note.setPosition(node.x + node.width * (0.5 - node.anchorX), node.y - node.height / 2 - 14);
  note.scale = 0.01;
  node.parent?.add(note);
  tween(note)
    .to(0.3, { scale: 1 }, { ease: 'backOut' })
    .delay(1.7)
    .call(() => note.destroy())
    .start();
  uihelper.instance.createLabelChangeAct(label, from, to, 1, format, undefined, true);
  stopTweens(node, BEAT);
  tween(node).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).start(BEAT);
}
