import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { boxGoals } from '#social/guildboss/guildboss';
import type { hurtboxes } from '#social/guildboss/hurtboxes';
import type { Drop } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildcopywintip': guildcopywintip;
  }
}

/** What a fight with the guild's boss brought: its damage, and the boxes that it opened. */
export class guildcopywintip extends basetip {
  text_hp!: Label;
  hurt_boxes!: hurtboxes;
  text_none!: Label;
  lv_drop!: goodslist;

  override receive({
    myHurt = 0,
    hurtLevel = 100,
    dropData = [],
  }: {
    myHurt?: number;
    hurtLevel?: number;
    dropData?: readonly Drop[];
  }): void {
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShengLi);
    this.text_hp.text = commontool.instance.intToString(myHurt);
    this.hurt_boxes.show(boxGoals(Math.floor(hurtLevel / 100)), myHurt);
    this.text_none.text = dropData.length ? '' : '再强一些，就能打开第一个宝箱';
    this.lv_drop.showDrops(dropData);
  }
}
