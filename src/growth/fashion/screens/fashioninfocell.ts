import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { effectsText } from '#heroes/power/effectstext';
import { Server } from '#net/link/csdefmanager';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lightMarks } from '#ui/nodes/marks';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

const fashions = fashionmanager.instance;
const tips = tipsmanager.instance;

/** A fashion, and what the player can do with it. */
export class fashioninfocell extends basecomponent {
  icon_fashion!: c_icon;
  img_row!: Sprite;
  img_install!: Sprite;
  text_name!: Label;
  text_eft!: Label;
  text_way!: Label;
  node_star!: Node;
  btn_active!: Button;
  btn_off!: Button;
  btn_on!: Button;
  btn_star!: Button;
  #fashion!: fashiondata;
  #chosen = (_fashion: fashiondata): void => {};

  override onLoad(): void {
    super.onLoad();
    this.icon_fashion.setNoClicking();
    this.onPress(this.node, () => this.#chosen(this.#fashion));
    this.onPress(this.btn_active, () => tips.showTip('prefab/fashion/fashionactivetip', this.#fashion));
    this.onPress(this.btn_star, () => tips.showTip('prefab/fashion/fashionstartip', this.#fashion));
    this.onPress(this.btn_on, () => Server.Fashion.useFashion(this.#fashion.baseID));
    this.onPress(this.btn_off, () => Server.Fashion.takeOff(this.#fashion.baseID));
  }

  setData(fashion: fashiondata): void {
    this.#fashion = fashion;
    const { isActive, isEquipped, quality, star } = fashion;
    this.icon_fashion.setItem(fashion);
    this.text_name.text = fashion.getBase().name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality);
    this.text_eft.text = effectsText(fashion.getStarAttrByLv(star));
    // Without stars the text moves up.
    this.text_eft.node.y = star ? -34 : -14;
    lightMarks(this.node_star, star, uihelper.instance.getFashionStarRes(star));
    const canPay = !clientdb.instance.lackOf(clientdb.instance.getFashionActiveCostListByBaseId(fashion.baseID));
    this.img_install.active = this.btn_off.active = isActive && isEquipped;
    this.btn_on.active = isActive && !isEquipped;
    this.btn_star.active = isActive && !fashion.isMaxStarLevel;
    this.btn_active.active = !isActive && canPay;
    this.text_way.active = !isActive && !canPay;
    showRedPoint(this.btn_star.node, [60, 22], fashions.isCanStarByFashion(fashion));
  }

  setCallBack(chosen: (fashion: fashiondata) => void): void {
    this.#chosen = chosen;
  }

  setSelect(on: boolean): void {
    this.img_row.picture = `ui/row/${on ? 'chosen' : 'light'}`;
  }
}
