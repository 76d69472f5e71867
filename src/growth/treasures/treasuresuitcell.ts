import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { membersOf, tierAt, tierEffects } from '#growth/treasures/suittier';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { treasureplace } from '#growth/treasures/treasureplace';
import { effectsText } from '#heroes/power/effectstext';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lightMarks } from '#ui/nodes/marks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

/** A suit of treasures, and what it gives now or at its first tier. */
export class treasuresuitcell extends basecomponent {
  btn_suit!: Button;
  text_name!: Label;
  text_attr!: Label;
  node_icons!: Node;
  node_stars!: Node;
  text_no!: Label;
  text_yes!: Label;

  setData(suit: Row<'treasuresuit'>): void {
    const members = membersOf(suit);
    this.text_name.text = suit.suitName;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(5);
    this.onPress(this.btn_suit, () => tipsmanager.instance.showTreasureSuitTip(suit));
    for (const [i, place] of this.node_icons.children.entries()) {
      place.active = i < members.length;
      if (place.active) place.getComponent(treasureplace)!.show(members[i]);
    }
    const tier = tierAt(suit, treasuremanager.instance.getActiveStarBySuitID(suit.ID));
    const shown = tier || 1;
    lightMarks(this.node_stars, suit[`suitEffectNeedStar${shown}`]);
    this.text_yes.active = tier > 0;
    this.text_no.active = !tier;
    this.text_attr.text = effectsText(tierEffects(suit, shown));
    this.text_attr.color = tier ? colour.green : GREY;
  }
}

/** Text colour of what isn't reached. */
export const GREY = 0x666665;
