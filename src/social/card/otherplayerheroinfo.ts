import { commondefine, EQUIP_WEAPON_TYPE } from '#data/commondefine';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { clearCorners } from '#equipment/gear/gearslot';
import { bondsOf } from '#heroes/bonds/bonds';
import type { herotraits } from '#heroes/card/herotraits';
import { initAttr } from '#heroes/power/attributes';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { OtherHero } from '#social/card/heroesof';
import { attributeGrid, attributeRows } from '#ui/attributes/addattrtip';
import { c_icon, type IconRecord } from '#ui/icons/c_icon';
import { lightMarks } from '#ui/nodes/marks';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { latemodel } from '#ui/skeletons/latemodel';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/otherplayerheroinfo': otherplayerheroinfo;
  }
}

/** Life, attack, defence and speed. */
const MAIN = [1, 2, 3, 1030];
const tips = tipsmanager.instance;
const ui = uihelper.instance;

/** A hero of another player, and beside him the others of the same player. */
export class otherplayerheroinfo extends basetip {
  node_pet!: Node;
  node_player!: Node;
  node_equip!: Node;
  node_holy!: Node;
  node_stars!: Node;
  btn_left!: Button;
  btn_right!: Button;
  text_name!: Label;
  text_lv!: Label;
  img_camp!: Sprite;
  img_quality!: Sprite;
  text_quality!: Label;
  text_profession!: Label;
  text_hurt!: Label;
  btn_say!: Button;
  btn_info!: Button;
  sv_info!: ScrollView;
  node_basics!: Node;
  traits_hero!: herotraits;
  text_content!: Label;
  #model!: latemodel;

  override onLoad(): void {
    super.onLoad();
    this.#model = new latemodel(this.node_pet, (code, created) =>
      spinemanager.instance.createSpine(code, (made) => created([made, null])),
    );
    for (const piece of this.node_equip.parts(c_icon)) clearCorners(piece);
  }

  override receive(hero: OtherHero): void {
    const row = hero.getBase();
    const { player, team = [hero] } = hero;
    const attributes = player ? initAttr(player.attr) : hero.getSumAttr();
    this.#showFigure(hero);
    this.text_lv.text = text(103048) + (player?.baseInfo.lvl ?? hero.getLevel());
    this.text_name.text = (player?.baseInfo.name ?? row.name) + (hero.getBigGrade() ? `+${hero.getBigGrade()}` : '');
    this.text_name.color = ui.getLabelColorByQuality(row.quality, 1);
    this.img_camp.picture = ui.getCampIconFgRes(row.camp);
    this.img_quality.picture = `ui/tag/${row.quality}`;
    this.text_quality.text = ui.getWordByQuality(row.quality);
    this.text_profession.text = row.deviation;
    this.text_hurt.text = row.petJob;
    this.node_basics.destroyChildren();
    this.node_basics.add(attributeGrid(attributeRows(MAIN.map((id) => [id, Math.floor(attributes[`ATTR_${id}`])]))));
    const isThere = (id: number) => team.some((one) => one.getBase().ID === id);
    this.traits_hero.show(hero, bondsOf(hero, isThere));
    this.text_content.text = row.instruction;
    this.sv_info.scrollToTop();
    this.btn_say.node.active = row.dubbing.length > 0;
    this.onPress(this.btn_say, () => ui.playPetSay(this.node, row));
    this.onPress(this.btn_info, () => tips.showAttrFullTip({ getBase: () => row, getAttr: () => attributes }));
    const turn = (steps: number) => this.receive(team[(team.indexOf(hero) + steps + team.length) % team.length]);
    this.btn_left.node.active = this.btn_right.node.active = team.length > 1;
    this.onPress(this.btn_left, () => turn(-1));
    this.onPress(this.btn_right, () => turn(1));
  }

  override hideOver(): void {
    ui.stopPetSay(this.node);
  }

  #showFigure(hero: OtherHero): void {
    const { player, equipList, holyList } = hero;
    this.#model.show(player ? '' : hero.getBase().spineCode);
    this.node_player.active = !!player;
    if (player) {
      const { baseInfo, equipType = EQUIP_WEAPON_TYPE.TYPE_1, fashion = [] } = player;
      this.node_player.getComponent(rolemodel)!.setData(baseInfo.lvl, baseInfo.sex, equipType, fashion);
    }
    lightMarks(
      this.node_stars,
      hero.getAwake() % commondefine.PET_UP_QUALITY_AWAKE,
      ui.getPetIconStarRes(hero.baseQuality, hero.getAwake()),
    );
    const slots = Object.values(equipList ?? {}).flatMap(({ equipSlotData }) => equipSlotData ?? []);
    this.#showThings(this.node_equip, equipList, (piece) =>
      tips.showEquipInfoTip([piece], piece.equipSlotData?.svrID, slots),
    );
    this.#showThings(this.node_holy, holyList, (gem) => tips.showHolyInfoTip([gem]));
  }

  /** By their types, from 1 on. */
  #showThings<T extends IconRecord>(
    places: Node,
    things: Readonly<Record<number, T>> | undefined,
    explain: (thing: T) => void,
  ): void {
    places.active = !!things;
    for (const [i, place] of places.children.entries()) {
      const icon = place.getComponent(c_icon)!;
      const thing = things?.[i + 1];
      icon.setItem(thing);
      icon.disabledTouch(!thing);
      if (thing) icon.enableIconClick(() => explain(thing));
      else icon.showLock();
    }
  }
}
