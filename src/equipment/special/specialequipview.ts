import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { powerplate } from '#heroes/power/powerplate';
import type { pedestal } from '#ui/growth/pedestal';
import { lightMarks } from '#ui/nodes/marks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { tabview } from '#ui/views/tabview';

const specials = specialequipmanager.instance;
const tips = tipsmanager.instance;

/** The screen where a hero's own special equipment grows. */
export class specialequipview extends tabview {
  pedestal_equip!: pedestal;
  text_topname!: Label;
  text_level!: Label;
  node_stars!: Node;
  power_equip!: powerplate;
  override sysID = SYS_VIEW_ENUM.SPECIAL_EQUIP;
  #hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.SPECIAL_EQUIP_INTENSIFY, () => {
      tips.flyMsg(text(400305));
      this.pedestal_equip.grow();
    });
    this.addEvt(NET_EVT.SPECIAL_EQUIP_BROKEN_MIRROR, () => {
      this.pedestal_equip.grow();
      tips.showTip('prefab/specialequip/specialequipsurmountsuccesstip', this.#hero);
    });
    this.addEvt(NET_EVT.SPECIAL_EQUIP_AWAKE, () => {
      this.pedestal_equip.grow();
      tips.showTip('prefab/specialequip/specialequipstarsuccesstip', this.#hero);
    });
  }

  /** The protagonist's, unless it is opened for somebody else. */
  override receive({
    petData = petmanager.instance.getOnePosPet()!,
    ...params
  }: {
    petData?: petdata;
    pageIdx?: number;
  }): void {
    this.#hero = petData;
    uihelper.instance.playPetSay(this.node, petData);
    this.redraw();
    super.receive(params);
  }

  override onDisable(): void {
    uihelper.instance.stopPetSay(this.node);
  }

  protected override subject(): petdata {
    return this.#hero;
  }

  protected override isMarked(page: number): boolean {
    if (!this.#hero) return false;
    if (page === SYS_VIEW_ENUM.SPECIAL_EQUIP_STAR) return specials.isCanAwake(this.#hero);
    return (
      page === SYS_VIEW_ENUM.SPECIAL_EQUIP_UPGRADE &&
      (specials.isCanGrade(this.#hero) || specials.isCanQuality(this.#hero))
    );
  }

  override redraw(): void {
    const { grade, star } = specials.getSpecialEquip(this.#hero);
    this.text_topname.text = this.#hero.getBase().specialEquip_name;
    this.text_level.text = `Lv.${grade}`;
    lightMarks(this.node_stars, star);
    this.power_equip.show(specials.getAttr(this.#hero));
    this.updateRedPoint();
  }
}
