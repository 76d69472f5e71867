import { clientdb } from '#data/tables/clientdb';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { betterGems } from '#equipment/gems/bettergems';
import type { holydata } from '#equipment/gems/holydata';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

interface Socket {
  slotdata: equipslotdata;
  indexId: number;
  stone: holydata | undefined;
}

/** A socket of an equipment slot, and the gem in it. */
export class cell_stoneinfo extends basecomponent {
  btn_socket!: Button;
  icon_gem!: c_icon;
  text_name!: Label;
  text_attribute!: Label;
  btn_remove!: Button;

  setData({ slotdata, indexId, stone }: Socket): void {
    this.btn_remove.active = !!stone;
    this.text_name.text = stone?.getBase().name ?? '点击镶嵌一颗宝石';
    this.text_name.color = stone ? uihelper.instance.getLabelColorByQuality(stone.getQuality()) : colour.brown;
    const attributes = Object.entries(stone?.getAttr() ?? {});
    const lines = attributes.map(([id, value]) => clientdb.instance.getAttrStr(Number(id), value, '+'));
    this.text_attribute.text = lines.join('  ') || '镶嵌后提升属性';
    if (stone) this.icon_gem.setItem(stone);
    else this.icon_gem.showAdd();
    this.icon_gem.setNoClicking();
    uihelper.instance.addRedPoint(this.icon_gem.node, { x: 40, y: 40 }, 1, (point) => {
      point.active = betterGems(slotdata, stone).length > 0;
    });
    this.onPress(this.btn_socket, () =>
      tipsmanager.instance.showSelectHolyView(slotdata, indexId, stone?.getBase().ID ?? 0),
    );
    this.onPress(this.btn_remove, () => Server.Holy.takeOff(slotdata.svrID, indexId));
  }
}
