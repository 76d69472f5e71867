import type { NodeTouch } from '#engine/touch/nodetouch';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** Shows a spark at every touch; the touch still reaches the nodes below. */
export class touchglow extends basecomponent {
  #spark: spinebase | undefined;

  override onLoad(): void {
    super.onLoad();
    this.node.on('touch-start', this.#show, this);
    spinemanager.instance.createSpine('ui_click', (made) => {
      if (!made || !this.valid) return;
      this.#spark = this.node.add(made);
      made.active = false;
      made.getSkeleton().onComplete = () => (made.active = false);
    });
  }

  #show(touch: NodeTouch): void {
    touch.preventSwallow = true;
    const spark = this.#spark;
    if (!spark) return;
    spark.active = true;
    spark.worldPosition = touch;
    spark.setAnimation(0, 'wait', false);
  }
}
