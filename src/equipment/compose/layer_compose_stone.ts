import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { holymanager } from '#equipment/gems/holymanager';
import { effectsOf } from '#heroes/power/attributes';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import type { Drop, Goods } from '#ui/goods/goods';
import type { pedestal } from '#ui/growth/pedestal';
import type { c_icon } from '#ui/icons/c_icon';
import type { goodslist } from '#ui/lists/goodslist';
import { askFrom, lockFor } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { playOnce } from '#ui/skeletons/playonce';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { uihelper } from '#ui/uihelper';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;
const gems = holymanager.instance;
const tips = tipsmanager.instance;

/** Seconds in which the gems melt before the server is asked. */
const MELTING = 0.6;

/** Turns several free gems of one kind into one of the next kind. */
export class layer_compose_stone extends basepagecontent {
  icon_main!: c_icon;
  icon_1!: c_icon;
  icon_2!: c_icon;
  icon_target!: c_icon;
  pedestal_target!: pedestal;
  node_target!: Node;
  /** Stands for the gem that will be made. */
  node_waiting!: Node;
  text_name!: Label;
  text_hint!: Label;
  eft_level!: eftchangecell;
  lv_changes!: changelist;
  lv_gems!: goodslist;
  btn_confirm!: Button;
  /** Kind of the main gem; 0 without one. */
  #main = 0;
  /** Kinds in the places for further gems, 0 where one is empty. */
  #materials: number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.icon_main.enableIconClick(() => this.#tapMain());
    for (const [i, icon] of this.#places.entries()) icon.enableIconClick(() => this.#tapMaterial(i));
    this.onPress(this.btn_confirm, this.#confirm);
    this.addEvt(NET_EVT.HOLY_MERGE, this.#merged);
  }

  override redraw(): void {
    if (gems.getUnHolyListByBaseID(this.#main).length < this.#used(this.#main)) this.#main = 0;
    this.#draw();
  }

  #clear(): void {
    this.#main = 0;
    this.#draw();
  }

  get #places(): c_icon[] {
    return [this.icon_1, this.icon_2];
  }

  #draw(): void {
    const target = this.#main ? db.getComposeStoneIDBybaseID(this.#main) : null;
    this.btn_confirm.active = this.node_target.active = this.eft_level.active = this.lv_changes.active = !!target;
    this.text_hint.active = this.node_waiting.active = !target;
    show(this.icon_main, this.#main);
    this.#places.forEach((icon, i) => {
      icon.active = i < this.#materials.length && !!target;
      if (icon.active) show(icon, this.#materials[i]);
    });
    if (target) this.#compare(target);
    this.#drawGems();
  }

  #compare(target: number): void {
    const [now, next] = [this.#main, target].map((kind) => db.getBaseVoById_not_Clone('gongfa', kind)!);
    this.icon_target.setItemId(target);
    this.text_name.text = next.name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(next.quality, 1);
    this.eft_level.setShowData(text(411305), now.level, next.level);
    this.lv_changes.showChanges(this.getAttrList(effectsOf(now), effectsOf(next)));
  }

  /** Lists all kinds with free gems; those in the places aren't counted. */
  #drawGems(): void {
    const kinds = db
      .rows('gongfa')
      .map(({ ID }): Goods => ({ id: ID, count: gems.getUnHolyListByBaseID(ID).length - this.#used(ID) }))
      .filter(({ id, count }) => count! > 0 || this.#used(id) > 0);
    this.lv_gems.showGoods(kinds, ({ icon_item: icon }, i) => {
      if (this.#main && kinds[i].id !== this.#main) icon.gray();
      icon.enableIconClick(() => this.#choose(kinds[i]));
    });
  }

  #used(kind: number): number {
    return [this.#main, ...this.#materials].filter((one) => this.#main && one === kind).length;
  }

  #choose({ id, count = 0 }: Goods): void {
    if (this.#main && id !== this.#main) tips.flyMsg(text(411212));
    else if (count <= 0) tips.flyMsg(text(411213));
    else if (this.#main) this.#add(id);
    else this.#begin(id);
  }

  #begin(kind: number): void {
    const target = db.getComposeStoneIDBybaseID(kind);
    if (!target) {
      tips.flyMsg(text(411206));
      return;
    }
    this.#main = kind;
    this.#materials = Array(db.getBaseVoById_not_Clone('gongfa', target)!.needNum - 1).fill(0);
    this.#draw();
  }

  #add(kind: number): void {
    const place = this.#materials.indexOf(0);
    if (place < 0) {
      tips.flyMsg(text(411207));
      return;
    }
    this.#materials[place] = kind;
    this.#draw();
  }

  #tapMain(): void {
    if (this.#main) this.#clear();
    else tips.flyMsg(text(411205));
  }

  #tapMaterial(place: number): void {
    tips.flyMsg(text(this.#materials[place] ? 411208 : 411209));
    this.#materials[place] = 0;
    this.#draw();
  }

  #confirm(): void {
    const used = [this.#main, ...this.#materials];
    const melted = gems.getUnHolyListByBaseID(this.#main).slice(0, used.length);
    if (!this.#main) tips.refuse(text(411210));
    else if (used.includes(0) || melted.length < used.length) tips.refuse(text(411211));
    else {
      lockFor(this.btn_confirm, MELTING);
      audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      playOnce(this.node_target, 'ui_upgrade3', 'wait', 0, 50);
      const merge = () => Server.Holy.merge(melted.map((gem) => gem.getID()));
      this.once(() => askFrom(this.btn_confirm, merge), MELTING);
    }
  }

  #merged(drops?: Drop[]): void {
    if (drops?.length) {
      this.pedestal_target.grow();
      tips.showGetRewardTip(drops);
    }
    tips.flyMsg(drops?.length ? '合成成功' : '合成失败，主材料保留');
    this.#clear();
  }
}

/** A gem, or a place for one. */
function show(icon: c_icon, kind: number): void {
  if (kind) icon.setItemId(kind);
  else icon.showAdd();
}
