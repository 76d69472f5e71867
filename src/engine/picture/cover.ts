import { Component } from '#engine/component';
import type { Node } from '#engine/node';

const covers: Cover[] = [];

/** For a node that dims the screen behind it: endless movement there pauses, and is drawn as one stored picture. */
export class Cover extends Component {
  override onEnable(): void {
    covers.push(this);
  }
  override onDisable(): void {
    covers.splice(covers.indexOf(this), 1);
  }
}

/** The node of the newest cover. */
export const coverNode = (): Node | undefined => covers.at(-1)?.node;

/** Whether a node lies beneath the newest cover, or is one of its parents. */
export function isCovered(node: Node): boolean {
  for (let above = coverNode(); above?.parent; above = above.parent) {
    if (node === above.parent) return true;
    for (let below = node; below.parent; below = below.parent) {
      if (below.parent === above.parent) return below.siblingIndex < above.siblingIndex;
    }
  }
  return false;
}
