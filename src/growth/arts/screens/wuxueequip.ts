import { DIVINE } from '#data/commondefine';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { Server } from '#net/link/csdefmanager';
import { caption } from '#ui/blocks';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/wuxue/wuxueequip': wuxueequip;
  }
}

const arts = wuxuemanager.instance;

/** A skill that can go into battle. */
export class skillcell extends basecomponent {
  text_name!: Label;
  text_consume!: Label;
  text_describe!: Label;
  text_start!: Label;
  img_row!: Sprite;
  img_icon!: Sprite;
  img_shen!: Sprite;
  img_0032!: Sprite;
}

/** Chooses the skill of a battle slot. */
export class wuxueequip extends basetip {
  lv_scroll!: pxlistview;
  text_tips!: Label;
  btn_select!: Button;
  btn_unequip!: Button;
  #slot = 0;
  #chosen = 0;

  /** `index`: 0 left, 1 right. */
  override receive({ index }: { index: number }): void {
    this.#slot = index;
    const skills = arts
      .getAllCanEquipSkill()
      .sort((a, b) => this.#rank(a.wuxueId) - this.#rank(b.wuxueId) || b.lv - a.lv)
      .map(({ wuxueId }) => wuxueId);
    this.text_tips.active = !skills.length;
    this.onPress(this.btn_select, () => this.#done(() => Server.WuxueSkill1.equip(this.#chosen, index)));
    this.onPress(this.btn_unequip, () => this.#done(() => Server.WuxueSkill1.unequip(index)));
    this.#choose(skills, skills[0] ?? 0);
  }

  /** Order in the list: the skill in this slot, the one in the other slot, divine skills, ultimate skills. */
  #rank(id: number): number {
    if (id === arts.getWuXueEquipId(this.#slot)) return 1;
    if (id === arts.getWuXueEquipId(1 - this.#slot)) return 2;
    return id < DIVINE ? 4 : 3;
  }

  #choose(skills: readonly number[], chosen: number): void {
    this.#chosen = chosen;
    const rank = chosen ? this.#rank(chosen) : 0;
    this.btn_unequip.active = rank === 1;
    this.btn_select.active = rank !== 1;
    caption(this.btn_select, rank === 2 ? '交换' : '装备');
    this.lv_scroll.show(skills, skillcell, (cell, id) => {
      this.#fill(cell, id);
      this.onPress(cell.node, () => this.#choose(skills, id));
    });
  }

  #fill(cell: skillcell, id: number): void {
    const isDivine = id >= DIVINE;
    const row = isDivine
      ? arts.getShenGongConfigData(id, arts.shengong.getLevel(id))!
      : arts.getJueJiConfigData(id, arts.jueji.getLevel(id)!)!;
    const place = ['', '当前', '已装备'][this.#rank(id)] ?? '';
    cell.text_name.text = `${row.Name} (${row.lv}级)`;
    cell.text_consume.text = `内力消耗：${row.forceNeed}`;
    cell.text_describe.text = row.skillDesc;
    cell.img_icon.picture = arts.getIconPath(row.code, isDivine ? 4 : 3);
    cell.img_shen.active = isDivine;
    cell.img_0032.active = !!place;
    cell.text_start.text = place;
    cell.img_row.picture = `ui/row/${id === this.#chosen ? 'chosen' : 'light'}`;
  }

  #done(send: () => void): void {
    if (this.#chosen) send();
    this.hide();
  }
}
