import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { NodeTouch } from '#engine/touch/nodetouch';
import { equipmanager } from '#equipment/gear/equipmanager';
import { gearslot } from '#equipment/gear/gearslot';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { artifactmanager } from '#growth/souls/artifactmanager';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { powerplate } from '#heroes/power/powerplate';
import { showStep } from '#heroes/raising/steprows';
import { playerdata } from '#main/player/playerdata';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { herogate } from '#ui/growth/herogate';
import { c_icon } from '#ui/icons/c_icon';
import { c_artifact } from '#ui/icons/kinds/c_artifact';
import { c_specialequipicon } from '#ui/icons/kinds/c_specialequipicon';
import { starsOf } from '#ui/icons/starsof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { lightMarks } from '#ui/nodes/marks';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const { ARTIFACT_GNIUS, EQUIP_GENIUS, PET_GENIUS, PET_LIST, PET_TRAIN_VIEW, SPECIAL_EQUIP } = SYS_VIEW_ENUM;
const specials = specialequipmanager.instance;
/** A drag over more px than this turns to the next hero. */
const TURN = 30;

/** The player's hero and his companions, one at a time: who they are and what they wear. */
export class teamview extends baseview {
  lv_petIcon!: pxlistview;
  gate_hero!: herogate;
  node_self!: Node;
  panel_pet!: Node;
  node_equips!: Node;
  node_artifact!: Node;
  node_special!: Node;
  img_camp!: Sprite;
  img_quality!: Sprite;
  text_quality!: Label;
  text_who!: Label;
  text_lv!: Label;
  text_hurt!: Label;
  text_story!: Label;
  node_stars!: Node;
  node_step!: Node;
  power_hero!: powerplate;
  btn_change!: Button;
  btn_grow!: Button;
  override covers = true;
  /** From 1 on; the first is the player's own hero. */
  #position = 1;

  override onLoad(): void {
    super.onLoad();
    this.node_self.getComponent(rolemodel)!.showPlayer();
    this.panel_pet.on('touch-end', this.#touched, this);
    this.onPress(this.btn_change, () => scenemanager.instance.changeViewBySysID(PET_LIST));
    this.onPress(this.btn_grow, () => this.#grow());
    for (const [i, place] of this.node_equips.parts(gearslot).entries()) {
      place.icon_piece.enableIconClick((piece) => {
        if (piece) scenemanager.instance.changeViewBySysID(EQUIP_GENIUS, { index: i + 1, pageIdx: 0 });
      });
    }
  }

  /** `opponent`: the growth screen gives back the parameters that it was opened with. */
  override receive({ slotIdx = 1, opponent }: { slotIdx?: number; opponent?: { ahead: number } }): void {
    this.#position = Math.min(slotIdx + (opponent?.ahead ?? 0), this.#team.length);
    this.redraw();
  }

  get #places(): number[] {
    return uihelper.instance.getTeamPosOpenList();
  }

  get #team(): petdata[] {
    const own = petmanager.instance.getOnePosPet();
    return own ? [own, ...petmanager.instance.getRoster()].slice(0, this.#places.length) : [];
  }

  override redraw(): void {
    this.#showPositions();
    const hero = this.#team[this.#position - 1];
    if (!hero) return;
    const isOwn = this.#position === 1;
    const { name, quality, camp, deviation, petJob, instruction } = hero.getBase();
    const ui = uihelper.instance;
    this.text_who.text = isOwn ? playerdata.instance.getRoleName() : name;
    this.text_who.color = ui.getLabelColorByQuality(quality);
    this.text_lv.text = `${text(103048)}${isOwn ? playerdata.instance.getLevel() : hero.getLevel()}`;
    this.text_hurt.text = `${text(203723)}${deviation}·${petJob}`;
    this.text_story.text = instruction;
    this.img_camp.picture = ui.getCampIconFgRes(camp);
    this.img_quality.picture = `ui/tag/${quality}`;
    this.text_quality.text = ui.getWordByQuality(quality);
    lightMarks(this.node_stars, starsOf(hero, 1).stars, ui.getPetIconStarRes(quality));
    showStep(this.node_step, hero, null);
    this.power_hero.show(hero.getSumAttr());
    this.#showFigure(hero);
    this.#showWorn(hero, isOwn);
  }

  /** `from`: the side he comes from, 1 right, -1 left. */
  #showFigure(hero: petdata, from = 1): void {
    const isOwn = this.#position === 1;
    this.node_self.active = isOwn;
    this.gate_hero.show(isOwn ? '' : hero.getBase().drawCode, from);
  }

  /** Only the player's own hero wears equipment. */
  #showWorn(hero: petdata, isOwn: boolean): void {
    const slots = equipmanager.instance.equipSlotList;
    this.node_equips.active = isOwn;
    if (isOwn) for (const [i, place] of this.node_equips.parts(gearslot).entries()) place.show(slots[i]);
    this.node_artifact.active = systemmanager.instance.isOpenSys(ARTIFACT_GNIUS);
    const { data } = artifactmanager.instance.getArtifactByPetID(hero.getID());
    this.node_artifact.getComponent(c_artifact)!.setData(data[1], data[2]);
    this.node_special.active = specials.isOpen(hero);
    if (!this.node_special.active) return;
    const special = { getBase: () => hero.getBase(), getSpecialEquip: () => specials.getSpecialEquip(hero) };
    const icon = this.node_special.getComponent(c_specialequipicon)!;
    icon.setData(special);
    icon.enableIconClick(() => scenemanager.instance.changeViewBySysID(SPECIAL_EQUIP, { petData: hero }));
    showRedPoint(this.node_special, [40, 40], specials.isRedPoint(hero));
  }

  #showPositions(): void {
    this.lv_petIcon.show(this.#places, c_icon, (icon, level, i) => {
      const hero = this.#team[i];
      const isOpen = playerdata.instance.getLevel() >= level;
      if (hero) {
        icon.setItem(hero);
        icon.showPetBottom(i ? hero.getLevel() : playerdata.instance.getLevel());
      } else if (isOpen) icon.showAdd();
      else icon.showLock(level + text(108035));
      icon.setChecked(i + 1 === this.#position);
      icon.enableIconClick(() => {
        if (hero) this.#turn(i + 1);
        else if (isOpen) scenemanager.instance.changeViewBySysID(PET_LIST);
        else tipsmanager.instance.refuse(text(203750, level));
      });
    });
  }

  #turn(position: number): void {
    const hero = this.#team[position - 1];
    if (position === this.#position || !hero) return;
    const from = Math.sign(position - this.#position);
    this.#position = position;
    this.#showFigure(hero, from);
    this.redraw();
  }

  #touched({ x, startX }: NodeTouch): void {
    if (Math.abs(x - startX) <= TURN) this.#grow();
    else this.#turn(this.#position + Math.sign(startX - x));
  }

  #grow(): void {
    if (this.#position === 1) scenemanager.instance.changeViewBySysID(PET_TRAIN_VIEW);
    else scenemanager.instance.changeViewBySysID(PET_GENIUS, { idex: this.#position - 2, params: { ahead: 1 } });
  }
}
