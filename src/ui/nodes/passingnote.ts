import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import type { Outline } from '#engine/text/textlayout';
import { tween } from '#engine/time/tween';
import { PxLabel } from '#ui/nodes/pxlabel';

interface Note {
  at: readonly [x: number, y: number];
  /** 0: the text begins there; 1: it ends there. */
  anchor?: number;
  fontSize?: number;
  color: number;
  outline?: Outline;
}

/** Whoever looks away and comes back doesn't see it any more. */
class gone extends Component {
  override onDisable(): void {
    this.node.opacity = 0;
  }
}

/** What came or went, like "+30": it pops up on a node, stays for a moment and leaves. The next one takes its place. */
export function passingNote(
  parent: Node,
  text: string,
  { at, anchor = 0.5, fontSize = 26, color, outline }: Note,
): void {
  const name = `note ${at}`;
  const before = parent.find(name);
  before?.destroy();
  const note = parent.add(new PxLabel(text, fontSize, color));
  note.name = name;
  note.addComponent(gone);
  Object.assign(note.getLabelComponent(), { bold: true, outline });
  note.setAnchor(anchor, 0.5).setPosition(at[0], at[1]).scale = before ? 1 : 0.01;
  tween(note)
    .to(0.3, { scale: 1 }, { ease: 'backOut' })
    .delay(1.5)
    .to(0.2, { opacity: 0 })
    .call(() => note.destroy())
    .start();
}
