import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { effectsOf } from '#heroes/power/attributes';
import { effectsText } from '#heroes/power/effectstext';
import { Server } from '#net/link/csdefmanager';
import { dress } from '#ui/blocks';
import { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lightMarks } from '#ui/nodes/marks';
import { showRedPoint } from '#ui/nodes/redpoint';
import { uihelper } from '#ui/uihelper';

const fashions = fashionmanager.instance;

/** A bond: its fashions, and what they give together. */
export class fashionreasoncell extends basecomponent {
  text_name!: Label;
  text_eft!: Label;
  node_icon!: Node;
  img_active!: Sprite;
  btn_active!: Button;

  setData(bond: Row<'fashionreason'>): void {
    const isActive = fashions.isSuitActiveByBaseId(bond.ID);
    const canActivate = fashions.isCanActiveReasonById(bond.ID);
    this.text_name.text = bond.reasonName;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(bond.quality);
    this.text_eft.text = effectsText(effectsOf(bond));
    const members = [bond.needFashionId1, bond.needFashionId2, bond.needFashionId3, bond.needFashionId4];
    for (const [i, place] of this.node_icon.children.entries()) showMember(place, members[i]);
    this.img_active.active = isActive;
    this.btn_active.active = !isActive;
    dress(this.btn_active, canActivate ? 'gold' : 'grey');
    showRedPoint(this.btn_active.node, [60, 22], canActivate);
    this.onPress(this.btn_active, () => {
      if (canActivate) Server.Fashion.activeSuit(bond.ID);
    });
  }
}

function showMember(place: Node, id: number): void {
  const fashion = fashions.getFashionById(id);
  place.active = !!fashion;
  if (!fashion) return;
  const icon = place.find('icon_fashion')!.getComponent(c_icon)!;
  icon.setItem(fashion);
  if (!fashion.isActive) icon.gray();
  const name = place.find('text_name')!.getComponent(TextBase)!;
  name.text = fashion.getBase().name;
  name.color = uihelper.instance.getLabelColorByQuality(fashion.quality);
  place.find('text_noactive')!.active = !fashion.isActive;
  lightMarks(place.find('node_star')!, fashion.star, uihelper.instance.getFashionStarRes(Math.max(1, fashion.star)));
}
