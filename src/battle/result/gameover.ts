import type { GatherResult } from '#battle/mainline/gathermanager';
import { gathermanager } from '#battle/mainline/gathermanager';
import { NET_EVT } from '#data/events/eventdef';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import type { Drop } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/gameover': gameover;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The server has settled a battle. */
    GATHER_GAMEOVER: [{ dropData?: Drop[] }];
  }
}

/** How the battle ended and what it brought. Closing it leads home. */
export class gameover extends basetip {
  text_result!: Label;
  text_time!: Label;
  text_kills!: Label;
  lv_cell!: goodslist;

  override receive({ mapid, pro, bossDead, killCount }: GatherResult): void {
    const { state } = gathermanager.instance.battle!;
    this.text_result.text = bossDead ? '胜利' : '失败';
    this.text_time.text = `挑战时间 ${commontool.instance.formatclock(state.battleTime, 2)}`;
    this.text_kills.text = `击杀怪物 ${killCount}`;
    this.addEvt(NET_EVT.GATHER_GAMEOVER, ({ dropData = [] }) => this.lv_cell.showDrops(dropData));
    insist('MainLine.onSettlement', () => Server.MainLine.callSettlement(mapid, pro, bossDead, killCount));
  }

  override hideOver(): void {
    if (scenemanager.instance.getCurViewData()?.sysData.sysID !== SYS_VIEW_ENUM.GatherView) return;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  }
}
