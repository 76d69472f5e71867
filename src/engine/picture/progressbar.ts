import { Component } from '#engine/component';
import type { Node } from '#engine/node';

/** Shows a share, 0 to 1, by the width (or height) of its child "bar". */
export class ProgressBar extends Component {
  vertical = false;
  #progress = 0;
  #full = 0;

  get bar(): Node | null {
    return this.node.find('bar');
  }
  get progress(): number {
    return this.#progress;
  }
  /** Values past 1 look full. */
  set progress(value: number) {
    this.#progress = value;
    const bar = this.node ? this.bar : null;
    if (!bar) return;
    const share = Math.min(1, Math.max(0, value || 0));
    this.#full ||= this.vertical ? bar.height : bar.width;
    bar.active = share > 0;
    if (this.vertical) bar.height = this.#full * share;
    else bar.width = this.#full * share;
  }
}
