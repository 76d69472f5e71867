import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { TextBase } from '#engine/text/textbase';
import type { Button } from '#engine/touch/button';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { effectsOf } from '#heroes/power/attributes';
import { effectsText } from '#heroes/power/effectstext';
import { Server } from '#net/link/csdefmanager';
import { dress } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { playOnce } from '#ui/skeletons/playonce';

const arts = wuxuemanager.instance;
const { jueji, shengong } = arts;

/** A divine skill, and the three ultimate skills that it is based on. */
export class wuxue_cell_4 extends basecomponent {
  text_name!: Label;
  text_consume!: Label;
  text_describe!: Label;
  text_add!: Label;
  img_disc!: Sprite;
  img_icon!: Sprite;
  img_activated!: Sprite;
  btn_activated!: Button;
  node_needLayout!: Node;
  node_eft!: Node;
  #id = 0;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_activated, {
      allowed: () => {
        const can = shengong.isCanActivate(this.#id);
        if (!can) tipsmanager.instance.flyMsg('需要激活所需的绝技');
        return can;
      },
      costs: () => [],
      send: () => Server.WuxueSkill2.unlock(this.#id),
    });
  }

  show(id: number, grew: boolean): void {
    this.#id = id;
    const isActive = shengong.isLearned(id);
    const row = arts.getShenGongConfigData(id, isActive ? shengong.getLevel(id) : 0)!;
    this.text_name.text = `${row.Name} (${row.lv}级)`;
    this.text_consume.text = `内力消耗：${row.forceNeed}`;
    this.text_describe.text = row.skillDesc;
    this.text_add.text = effectsText(effectsOf(row));
    this.img_icon.picture = arts.getIconPath(row.code, 4);
    this.img_disc.grey = this.img_icon.grey = !isActive;
    this.img_activated.active = isActive;
    this.btn_activated.active = !isActive;
    dress(this.btn_activated, shengong.isCanActivate(id) ? 'gold' : 'grey');
    this.node_needLayout.children.forEach((need, i) => {
      this.#showNeed(need, row.needSkillId[i], isActive ? 0 : row.needSkillLv[i]);
    });
    if (grew) playOnce(this.node_eft, 'eft_life_302', 'hurt');
  }

  /** Shows an ultimate skill with its current level, or with the required one if that is higher. */
  #showNeed(need: Node, id: number, level: number): void {
    const learned = jueji.getLevel(id) ?? 0;
    const [disc, icon] = ['img_disc', 'img_icon'].map((name) => need.find(name)!.getComponent(Sprite)!);
    icon.picture = arts.getIconPath(arts.getJueJiConfigData(id, 1)!.code, 3);
    disc.grey = icon.grey = learned < level;
    need.find('img_lv/text_lv')!.getComponent(TextBase)!.text = `Lv.${Math.max(learned, level)}`;
    this.onPress(need, () => tipsmanager.instance.showTip('prefab/wuxue/wuxueinfo', id));
  }
}
