import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import type { Outline } from '#engine/text/textlayout';
import { tween } from '#engine/time/tween';
import { PxLabel } from '#ui/nodes/pxlabel';

interface Note {
  at: readonly [x: number, y: number];
  /** 0: the text begins at `at`; 1: it ends there. */
  anchor?: number;
  fontSize?: number;
  color: number;
  outline?: Outline;
}

/** Hides a note together with its screen, so that it isn't there when the screen shows again. */
class gone extends Component {
  override onDisable(): void {
    this.node.opacity = 0;
  }
}

/** Shows a gain or a loss, like "+30", on a node for a moment. The next note at this place replaces it. */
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
