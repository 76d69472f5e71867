import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { tween } from '#engine/time/tween';
import { basetip } from '#ui/popups/basetip';

/** Good news over the whole screen. Of several popups only the uppermost shows, so that one follows the other. */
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

  /** Its turn has come: fills it with what there is to tell now. */
  present(): void {}
}
