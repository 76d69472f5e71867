import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { attributeLine, showSections } from '#equipment/gear/card/section';
import type { holydata } from '#equipment/gems/holydata';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

const MARGIN = 22;

/** What a gem is and what it gives. */
export class holyinfocell extends basecomponent {
  img_paper!: Sprite;
  img_ground!: Sprite;
  icon_gem!: c_icon;
  text_name!: Label;
  text_type!: Label;
  text_level!: Label;
  node_body!: Node;

  setData(gem: holydata): void {
    const quality = gem.getQuality();
    this.img_ground.picture = uihelper.instance.getEquipInfoBgResByQuality(quality);
    this.icon_gem.setItem(gem);
    this.icon_gem.setNoClicking();
    this.text_name.text = gem.getBase().name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality, 1);
    this.text_type.text = text(411165, text(411020 + gem.type));
    this.text_level.text = text(411166, gem.getLevel());
    const lines = Object.entries(gem.getAttr()).map(([id, value]) => attributeLine(Number(id), value));
    showSections(this.node_body, [text(411143), lines]);
    this.node.height = this.node_body.height - this.node_body.y + MARGIN;
    this.img_paper.node.height = this.node.height + 28;
  }
}
