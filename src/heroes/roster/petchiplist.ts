import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { companions, jadesOf } from '#heroes/hero/jades';
import type { campfilter } from '#heroes/roster/campfilter';
import { chipcell } from '#heroes/roster/chipcell';
import { Server } from '#net/link/csdefmanager';
import { iconinfotip } from '#ui/goods/iconinfotip';
import { recordOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tips = tipsmanager.instance;

/** The player's soul jades; a full set summons its hero, or another copy of him. */
export class petchiplist extends basecomponent {
  camps_chips!: campfilter;
  text_num!: Label;
  text_empty!: Label;
  lv_chips!: pxlistview;
  btn_comp!: Button;

  override onLoad(): void {
    super.onLoad();
    this.camps_chips.chosen = () => {
      this.redraw();
      this.lv_chips.scrollToTop();
    };
    this.onPress(this.btn_comp, () => {
      if (companions().some((hero) => jadesOf(hero).isFull)) Server.Pet.allSummon();
      else tips.refuse(text(204026));
    });
    this.redrawSoon();
  }

  override redraw(): void {
    const found = companions().filter((hero) => jadesOf(hero).held > 0 && this.camps_chips.includes(hero.camp));
    // Full sets first, then the rarest.
    found.sort((a, b) => Number(jadesOf(b).isFull) - Number(jadesOf(a).isFull) || b.quality - a.quality);
    this.text_num.text = `${text(101224)} ${found.length}`;
    this.text_empty.active = !found.length;
    this.lv_chips.show(found, chipcell, (cell, hero) => {
      cell.setData(hero);
      cell.icon_jade.enableIconClick(() => offer(hero));
    });
  }
}

/** Opens the popup about the jades, with a button that summons their hero. */
function offer(hero: Row<'pet'>): void {
  tips.showIconInfoTip(recordOf(hero.soulItem)!, false, true, (root) => {
    const tip = root.getComponent(iconinfotip)!;
    tip.setConfirmTitle(text(101128));
    tip.setConfirmCallFunc(() => {
      if (jadesOf(hero).isFull && Server.Pet.summon(hero.soulItem)) tip.hide();
      else tips.refuse(text(128037));
    }, true);
  });
}
