import { gathermanager } from '#battle/entry/gathermanager';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Seconds that it stays. */
const STAY = 1.3;

/** Shows the title of the battle while its last pictures load. */
export class opening extends basecomponent {
  node_opening!: Node;
  text_chapter!: Label;
  text_stage!: Label;

  override onLoad(): void {
    super.onLoad();
    const { node_opening: title } = this;
    const { mode, mapCfg } = gathermanager.instance.battle?.plan ?? {};
    const words = mapCfg && mode?.opening?.(mapCfg);
    title.active = !!words;
    if (!words) return;
    [this.text_chapter.text, this.text_stage.text] = words;
    title.scale = 1.25;
    tween(title)
      .to(0.35, { scale: 1 }, { ease: 'backOut' })
      .delay(STAY)
      .to(0.4, { opacity: 0 })
      .call(() => {
        title.active = false;
      })
      .start();
  }
}
