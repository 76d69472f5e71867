import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { type IconRecord, isFragment } from '#ui/icons/c_icon';
import { explain } from '#ui/icons/explain';
import { idOf } from '#ui/icons/recordof';
import { starsOf } from '#ui/icons/starsof';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lightMarks } from '#ui/nodes/marks';
import { lateeffect } from '#ui/skeletons/lateeffect';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { codeOf, uihelper } from '#ui/uihelper';

/** Cards from this quality on have a light behind them. */
const LIT = 4;

/** The hero that an object stands for: himself, or the one whom these soul jades summon. */
function heroOf(id: number): Row<'pet'> | undefined {
  if (kindOf(id) === commondefine.T_PET) return clientdb.instance.getData('pet')?.[id];
  return (kindOf(id) === commondefine.T_ITEM && clientdb.instance.find('pet', { soulItem: id })) || undefined;
}

/** A tall card with a hero's portrait or any other object. It lies face down until it is turned. */
export class s_busticon extends basecomponent {
  panel_touch!: Button;
  node_main!: Node;
  img_bg!: Sprite;
  img_bust!: Sprite;
  img_icon!: Sprite;
  img_camp!: Sprite;
  img_quality!: Sprite;
  img_fg!: Sprite;
  img_fragment!: Sprite;
  img_count!: Sprite;
  img_lock!: Sprite;
  text_quality!: Label;
  text_name!: Label;
  text_num!: Label;
  node_stars!: Node;
  node_light!: Node;
  node_back!: Node;
  quality = 1;
  #record: IconRecord | null = null;

  setItem(record: IconRecord | null, count = 1): void {
    const row = record?.getBase();
    if (!record || !row) return;
    const ui = uihelper.instance;
    const id = idOf(record);
    const hero = heroOf(id);
    this.#record = record;
    this.quality = row.quality;
    this.img_bg.picture = ui.getBanShengBgRes(row.quality);
    this.img_fg.picture = ui.getBanShengFgRes(row.quality);
    for (const part of [this.img_bust, this.img_camp]) part.node.active = !!hero;
    this.img_icon.node.active = !hero;
    if (hero) {
      this.img_bust.picture = ui.getIconResByCode(`${hero.drawCode}_bs`, 4);
      this.img_camp.picture = ui.getCampIconFgRes(hero.camp);
    } else this.img_icon.picture = ui.getIconResByCode(codeOf(row));
    this.img_quality.picture = `ui/tag/${row.quality}`;
    this.text_quality.text = ui.getWordByQuality(row.quality);
    this.text_name.text = row.name;
    this.text_name.color = ui.getLabelColorByQuality(row.quality, 1);
    this.img_fragment.node.active = isFragment(record, id);
    this.img_count.node.active = count > 1;
    this.text_num.text = `x${commontool.instance.intToString(count)}`;
    const { stars, quality } = starsOf(record, kindOf(id));
    this.node_stars.active = true;
    lightMarks(this.node_stars, stars, ui.getPetIconStarRes(quality));
    this.node_light.destroyChildren();
    this.node_main.active = false;
  }

  getData(): IconRecord | null {
    return this.#record;
  }

  showLock(isLocked: boolean): void {
    this.img_lock.node.active = isLocked;
  }

  /** A tap explains the card's object, or calls `callback`. */
  enableIconClick(callback = (record: IconRecord) => explain(record, idOf(record))): void {
    this.onPress(this.panel_touch, () => this.#record && callback(this.#record));
  }

  /** Shows the face at once. */
  showCard(): void {
    if (this.node_main.active) return;
    this.node_main.active = true;
    if (this.quality >= LIT)
      new lateeffect(this.node_light, uihelper.instance.getFaQiQualitySpine(this.quality)).show(true);
  }

  /** Turns the card over; if the effect can't be loaded, it shows the face at once. */
  showOpenEft(): void {
    const look = Math.min(5, Math.max(3, this.quality));
    spinemanager.instance.createSpine(
      `ui_0004${look}`,
      (made) => {
        if (!this.valid || this.node_main.active) return;
        if (made) this.node_back.add(made).setAnimation(0, 'wait', false);
        else this.showCard();
      },
      true,
      undefined,
      () => {
        if (this.node_main.active) return;
        this.showCard();
        this.node_main.scaleX = 0;
        tween(this.node_main).to(0.12, { scaleX: 1 }).start();
      },
    );
  }
}
