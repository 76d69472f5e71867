import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { relicsheet } from '#growth/instruments/relicsheet';
import { showSkill } from '#growth/instruments/showskill';
import { Server } from '#net/link/csdefmanager';
import { showRedPoint } from '#ui/nodes/redpoint';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/faqi/faqiinfotips': faqiinfotips;
  }
}

const instruments = faqimanager.instance;
const tips = tipsmanager.instance;
/** Row of `help`. */
const HELP = 4801;

/** Raises an instrument's stars. Arrows lead to the other instruments of the list. */
export class faqiinfotips extends basetip {
  sheet_relic!: relicsheet;
  txt_desc!: Label;
  btn_skill!: Button;
  btn_lvup!: Button;
  btn_map!: Button;
  btn_add!: Button;
  btn_left!: Button;
  btn_right!: Button;
  #instrument!: faqidata;

  override onLoad(): void {
    super.onLoad();
    this.setTitle(clientdb.instance.getData('help')![HELP].sysName);
    this.onPress(this.btn_lvup, this.#rise);
    this.onPress(this.btn_left, () => this.#turn(instruments.getLastShowFaqi(this.#instrument.baseID)));
    this.onPress(this.btn_right, () => this.#turn(instruments.getNextShowFaqi(this.#instrument.baseID)));
    this.onPress(this.btn_add, () => tips.showTip('prefab/faqi/faqiattrtips', { faqiId: this.#instrument.baseID }));
    this.onPress(this.btn_map, () => tips.showTip('prefab/faqi/faqihandbooktips'));
    this.onPress(this.btn_skill, () => showSkill(this.#instrument.curSkillId || this.#instrument.firstRow!.faqiSkill1));
  }

  override receive(instrument: faqidata): void {
    this.#turn(instrument);
  }

  override redraw(): void {
    const { faqiType, canStarUp, nextStarRow, desc } = this.#instrument;
    this.sheet_relic.show(this.#instrument);
    this.txt_desc.text = desc;
    this.btn_skill.active = faqiType === commondefine.FAQI_TYPE.ZHU;
    this.btn_lvup.active = !!nextStarRow;
    this.btn_lvup.node.getComponent(Sprite)!.grey = !canStarUp;
    showRedPoint(this.btn_lvup.node, [106, 36], canStarUp);
  }

  #turn(instrument = this.#instrument): void {
    this.#instrument = instrument;
    this.redraw();
  }

  #rise(): void {
    const { canStarUp, baseID } = this.#instrument;
    if (canStarUp) Server.Faqi.starUp(baseID);
  }
}
