import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** A suit of war souls, and how many of its pieces of a type the player has. */
export class layer_artifactlistcell extends basecomponent {
  img_suit!: Sprite;
  text_name!: Label;
  text_effect!: Label;
  text_num!: Label;

  setData({ suitId, suitName, suitEffect, suitIcon }: Row<'artifactsuit'>, type: number, chosen: () => void): void {
    const count = artifactmanager.instance.getArtifactBySuit(suitId, type).length;
    this.img_suit.picture = uihelper.instance.getIconResByCode(suitIcon);
    this.img_suit.grey = !count;
    this.text_name.text = suitName;
    this.text_effect.text = suitEffect;
    this.text_num.text = `x${count}`;
    this.onPress(this.node, () => (count ? chosen() : tipsmanager.instance.flyMsg(text(204074, suitName))));
  }
}
