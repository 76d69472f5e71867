import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { tween } from '#engine/time/tween';
import { basetip } from '#ui/popups/basetip';

/** A full-screen announcement. Of several only the topmost is visible, so that they follow one another. */
export class fanfare extends basetip {
  node_show!: Node;
  img_light!: Sprite;
  #seen = false;

  override onLoad(): void {
    super.onLoad();
    tween(this.img_light.node).by(40, { angle: 360 }).forever().start();
  }

  override update(): void {
    const uppermost = this.node === this.node.parent!.children.at(-1);
    this.node_show.active = uppermost;
    this.setMaskUIOpacity(uppermost ? 255 : 0);
    if (!uppermost || this.#seen) return;
    this.#seen = true;
    this.present();
  }

  /** Called when it becomes visible: fills it with the current data. */
  present(): void {}
}
