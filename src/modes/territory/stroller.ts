import { Component } from '#engine/component';
import { tween } from '#engine/time/tween';

/** px a second, and seconds at rest. */
const PACE = 60;
const REST = [3, 8] as const;

/** Walks to and fro on a path of the island, and rests where no building is hidden by it. */
export class stroller extends Component {
  /** One end of the path (x); the other end is `-from`. */
  from = 0;
  /** Called with the animation to show: it walks or rests. */
  act: (animation: 'run' | 'wait') => void = () => {};

  override start(): void {
    this.node.x = this.from;
    this.#rest();
  }

  #rest(): void {
    this.act('wait');
    const [least, most] = REST;
    tween(this.node)
      .delay(least + (most - least) * Math.random())
      .call(() => this.#walk())
      .start();
  }

  #walk(): void {
    const { node } = this;
    const x = -node.x;
    node.scaleX = Math.abs(node.scaleX) * Math.sign(x);
    this.act('run');
    tween(node)
      .to(Math.abs(x - node.x) / PACE, { x })
      .call(() => this.#rest())
      .start();
  }
}
