import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { costs } from '#data/tools/costs';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { artcell } from '#growth/arts/screens/artcell';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { Server } from '#net/link/csdefmanager';
import { spendOn } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** An ultimate skill; the hero learns it from a scroll. */
export class wuxue_cell_3 extends artcell {
  text_consume!: Label;
  text_describe!: Label;
  btn_active!: Button;
  btn_icon!: Button;
  protected readonly tier = wuxuemanager.instance.jueji;
  protected readonly folder = 3;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_icon, () => tipsmanager.instance.showTip('prefab/wuxue/wuxueinfo', this.id));
    spendOn(this.btn_active, {
      costs: () => scrollFor(this.id),
      send: () => Server.WuxueSkill1.callUnlock(this.id),
    });
  }

  override show(id: number, grew: boolean): void {
    super.show(id, grew);
    const { forceNeed, skillDesc } = this.tier.getConfigData(id, this.tier.getLevel(id) ?? 1)!;
    this.text_consume.text = `内力消耗：${forceNeed}`;
    this.text_describe.text = skillDesc;
    this.btn_active.active = !this.tier.isLearned(id);
    if (this.tier.isLearned(id)) return;
    this.img_need.active = !!clientdb.instance.lackOf(scrollFor(id));
    this.showCost(this.row, 'unlockItem', 'unlockItemNum');
  }

  protected levelUp(id: number): boolean {
    return Server.WuxueSkill1.levelUp(id);
  }

  protected lesson(): string {
    return text(431001, ...stageOf(this.id));
  }
}

/** The price of learning it. */
export const scrollFor = (id: number) =>
  costs(wuxuemanager.instance.getJueJiConfigData(id, 1), 'unlockItem', 'unlockItemNum', 1);

/** Chapter and number of the stage that brings the scroll. */
export function stageOf(id: number): [chapter: number, map: number] {
  const { conditionMap } = wuxuemanager.instance.getJueJiConfigData(id, 1)!;
  const { chapter = 0, map = 0 } = clientdb.instance.find('map', { ID: conditionMap }) ?? {};
  return [chapter, map];
}
