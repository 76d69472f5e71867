import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import { membersOf, tierEffects } from '#growth/treasures/suittier';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { GREY } from '#growth/treasures/treasuresuitcell';
import { effectsText } from '#heroes/power/effectstext';
import { colour } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { lightMarks } from '#ui/nodes/marks';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/treasure/treasuresuittip': treasuresuittip;
  }
}

const treasures = treasuremanager.instance;

/** What a suit gives at each of its tiers. */
export class treasuresuittip extends basetip {
  text_desc!: Label;
  node_icons!: Node;
  node_stars!: Node;
  node_tiers!: Node;

  override receive(suit: Row<'treasuresuit'>): void {
    const members = membersOf(suit);
    const star = treasures.getActiveStarBySuitID(suit.ID);
    this.setTitle(suit.suitName);
    this.text_desc.text = suit.suitDesc;
    this.node_icons.children.forEach((place, i) => {
      place.active = i < members.length;
      if (place.active) showMember(place.getComponent(c_icon)!, members[i]);
    });
    this.node_stars.children.forEach((mark, i) => {
      replaceSpriteFrame(mark, `ui/star/${i < star ? 5 : 'off'}`);
    });
    for (const tier of [1, 2, 3] as const) {
      const line = this.node_tiers.children[tier - 1];
      const need = suit[`suitEffectNeedStar${tier}`];
      const effects = line.find('text_attr')!.getComponent(TextBase)!;
      lightMarks(line.find('node_stars')!, need);
      line.find('img_active_yes')!.active = need <= star;
      line.find('img_active_no')!.active = need > star;
      effects.text = effectsText(tierEffects(suit, tier));
      effects.color = need <= star ? colour.green : GREY;
    }
  }
}

function showMember(icon: c_icon, id: number): void {
  const treasure = treasures.getTreasureByTypeID(id);
  icon.setItem(treasure);
  icon.initStarUI();
  icon.showNameBottom(2, colour.brown);
  if (!treasure.isActive()) icon.gray();
}
