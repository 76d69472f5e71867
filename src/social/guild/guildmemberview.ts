import { NET_EVT } from '#data/events/eventdef';
import { CONTRIBUTION } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { GuildMember } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { guildmembercell } from '#social/guild/guildmembercell';
import { getGuildSymbolRes } from '#social/guild/pictures';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';

const guild = guildmanager.instance;

/** The leader first, then vice leaders; the player before his equals. */
export function byRank(own: number): (a: GuildMember, b: GuildMember) => number {
  const rank = (one: GuildMember) => (one.rank === 1 || one.rank === 2 ? one.rank : 0);
  const isOwn = (one: GuildMember) => Number(one.roleID === own);
  return (a, b) => rank(b) - rank(a) || isOwn(b) - isOwn(a) || a.roleID - b.roleID;
}

/** The guild in short, and everybody who belongs to it. */
export class guildmemberview extends basecomponent {
  img_symbol!: Sprite;
  text_name!: Label;
  text_level!: Label;
  bar_exp!: ProgressBar;
  text_1!: Label;
  text_num!: Label;
  text_2!: Label;
  lv_cell!: pxlistview;
  #members: GuildMember[] = [];

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_MEMBERS, ({ data }) => {
      const members = data.map((one) => ({ ...one, rank: Number(one.rank), roleID: Number(one.roleID) }));
      this.#members = members.sort(byRank(playerdata.instance.getRoleID()));
      this.redraw();
    });
    // Ranks and members may have changed with it.
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.renew);
  }

  override onEnable(): void {
    super.onEnable();
    this.renew();
    this.redraw();
  }

  override renew(): void {
    if (guild.hasGuild() && this.node.live) Server.Alliance.members();
  }

  override redraw(): void {
    const { alliance_name = '', level = 0, exp = 0, member_num = 0, symbol } = guild.getBaseInfo();
    const need = guild.getNeedExp(level);
    const donation = clientdb.instance.getBaseVoById('item', CONTRIBUTION)?.name ?? '';
    this.img_symbol.picture = getGuildSymbolRes(symbol);
    this.text_name.text = alliance_name;
    this.text_level.text = text(200009, level);
    this.bar_exp.progress = need ? Math.min(1, exp / need) : 1;
    this.text_1.text = need ? `${text(116001)}${text(200063)}: ${exp}/${need}` : `${text(116001)}: ${text(203596)}`;
    this.text_num.text = `${text(116224)}${member_num}/${guild.getMaxMemberNum()}`;
    this.text_2.text = `${donation}: ${guild.getSelfInfo().honor ?? 0}`;
    this.lv_cell.show(this.#members, guildmembercell, (cell, member) => cell.setData(member));
  }
}
