import { DIAMOND } from '#data/goods';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { bountycell, entryOf } from '#modes/bounty/bountycell';
import { bountymanager, type stateOf } from '#modes/bounty/bountymanager';
import { NOBODY } from '#modes/errands/people';
import { Server } from '#net/link/csdefmanager';
import { caption, dress } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

const bounties = bountymanager.instance;
const tips = tipsmanager.instance;

/** The wall of bounties. */
export class bountyview extends basetip {
  btn_lv!: Button;
  btn_refresh!: Button;
  price_refresh!: pricetag;
  lv_cell!: pxlistview;
  text_finish!: Label;
  btn_dispatchall!: Button;
  btn_rewardall!: Button;

  override onLoad(): void {
    super.onLoad();
    const has = (state: ReturnType<typeof stateOf>, lack: number) => {
      if (!bounties.has(state)) tips.refuse(text(lack));
      return bounties.has(state);
    };
    const cost = () => ({ itemId: DIAMOND, need: setting('daily_task_refresh_Cost') });
    spendOn(this.btn_refresh, {
      allowed: () => has('idle', 203863),
      costs: () => [cost()],
      send: () => Server.Bounty.refresh(),
    });
    this.price_refresh.show(cost());
    this.onPress(this.btn_dispatchall, () => {
      if (!has('idle', 204238)) return;
      if (bounties.hasTeam) Server.Bounty.dispatchAll();
      else tips.refuse(NOBODY);
    });
    this.onPress(this.btn_rewardall, () => has('done', 204237) && Server.Bounty.rewardAll());
    this.onPress(this.btn_lv, () => tips.showBountyLevelTip());
    this.redrawSoon();
    Server.Bounty.query();
  }

  override redraw(): void {
    caption(this.btn_lv, text(203847) + (playerdata.instance.getRoleVo().bountyLv ?? 1));
    const list = bounties.getBountyDB();
    this.lv_cell.show(list, bountycell, (cell, bounty) => cell.setData(entryOf(bounty)));
    this.text_finish.node.active = !list.length;
    dress(this.btn_rewardall, bounties.has('done') ? 'gold' : 'jade');
    dress(this.btn_dispatchall, bounties.has('done') ? 'jade' : 'gold');
  }
}
