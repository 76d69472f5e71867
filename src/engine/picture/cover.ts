import { Component } from '#engine/component';
import type { Node } from '#engine/node';

const covers: Cover[] = [];

/** For a node that dims the screen behind it: what moves by itself there rests, and is drawn as a picture taken once. */
export class Cover extends Component {
  override onEnable(): void {
    covers.push(this);
  }
  override onDisable(): void {
    covers.splice(covers.indexOf(this), 1);
  }
}

/** The newest one. */
export const coverNode = (): Node | undefined => covers.at(-1)?.node;

/** Whether a node lies beneath the newest cover, or holds it. */
export function isCovered(node: Node): boolean {
  for (let above = coverNode(); above?.parent; above = above.parent) {
    if (node === above.parent) return true;
    for (let below = node; below.parent; below = below.parent) {
      if (below.parent === above.parent) return below.siblingIndex < above.siblingIndex;
    }
  }
  return false;
}
