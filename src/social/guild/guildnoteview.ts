import { NET_EVT } from '#data/events/eventdef';
import { Server } from '#net/link/csdefmanager';
import { guildnotecell, logText } from '#social/guild/guildnotecell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';

/** What has happened in the guild, the latest first. */
export class guildnoteview extends basecomponent {
  lv_cell!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_RECORDEVENT, ({ data }) => {
      const notes = Object.entries(data).sort(([, a], [, b]) => b - a);
      this.lv_cell.show(notes, guildnotecell, (cell, [line, time]) => cell.showNote(logText(line), time));
    });
  }

  override onEnable(): void {
    super.onEnable();
    this.renew();
  }

  override renew(): void {
    if (this.node.live) Server.Alliance.recordEvent();
  }
}
