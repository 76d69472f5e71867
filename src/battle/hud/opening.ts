import { gathermanager } from '#battle/mainline/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Seconds that the name of the stage stays. */
const STAY = 1.3;

/** Says where the battle is, while its last pictures come. */
export class opening extends basecomponent {
  node_opening!: Node;
  text_chapter!: Label;
  text_stage!: Label;

  override onLoad(): void {
    super.onLoad();
    const { node_opening: title } = this;
    const stage = levelmanager.instance.getMapCfgData(gathermanager.instance.battle?.plan.mapCfg.ID ?? 0);
    title.active = !!stage;
    if (!stage) return;
    this.text_chapter.text = stage.chapterName;
    this.text_stage.text = `${stage.chapter}-${stage.map}`;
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
