import type { Button } from '#engine/touch/button';
import { cell_recharge } from '#shop/topup/cell_recharge';
import { getTiers } from '#shop/topup/tiers';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketdiamondtip': marketdiamondtip;
  }
}

const { RECHARGE } = SYS_VIEW_ENUM;
const HIGHEST = 804;

/** Sells diamonds; every shortage of them leads here. */
export class marketdiamondtip extends basetip {
  sv_node!: pxlistview;
  btn_vip!: Button;

  override onLoad(): void {
    super.onLoad();
    uihelper.instance.addRedPoint(this.btn_vip.node, { x: 70, y: 24 });
    this.onPress(this.btn_vip, () => {
      this.hide();
      scenemanager.instance.changeViewBySysID(RECHARGE, { index: 2 });
    });
    this.redraw();
  }

  override redraw(): void {
    this.sv_node.show(getTiers(), cell_recharge, (cell, tier) => cell.setData(tier));
    this.frame!.fitList(this.sv_node, HIGHEST);
    this.btn_vip.node.store.redPoint!.active = systemmanager.instance.isRedPoint(RECHARGE);
  }
}
