import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { Server } from '#net/link/csdefmanager';
import { guildmanager } from '#social/guild/guildmanager';
import { guildrow } from '#social/guild/guildrow';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/guild/guildranktip': guildranktip;
  }
}

/** The server's guilds by what they have achieved, and the player's own one. */
export class guildranktip extends basetip {
  lv_guilds!: pxlistview;
  node_own!: Node;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_RANK, ({ data: { list, myrank } }) => {
      this.lv_guilds.show(list, guildrow, (row, guild, i) => row.showGuild(guild, '', i + 1));
      this.node_own.active = true;
      this.node_own.getComponent(guildrow)!.showGuild(guildmanager.instance.getBaseInfo(), '', Math.max(0, myrank));
    });
    this.renew();
  }

  override renew(): void {
    Server.Alliance.leaderBoards(1);
  }
}
