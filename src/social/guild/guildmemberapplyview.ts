import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { GuildApplication } from '#net/link/protocol';
import { joinText } from '#social/guild/guildjoin';
import { guildmanager } from '#social/guild/guildmanager';
import { guildmemberapplycell } from '#social/guild/guildmemberapplycell';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

const guild = guildmanager.instance;

/** Who would like to join, and who may. Officers decide. */
export class guildmemberapplyview extends basecomponent {
  lv_cell!: pxlistview;
  text_nobody!: Label;
  text_condition!: Label;
  btn_condition!: Button;
  #waiting: GuildApplication[] | undefined;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_APPLYLIST, ({ data }) => {
      this.#waiting = [...data];
      this.redraw();
    });
    this.addEvt(NET_EVT.ALLIANCE_REDPOINT, ({ data: { applyRoleID } }) => {
      const answered = this.#waiting?.findIndex(({ roleID }) => roleID === applyRoleID) ?? -1;
      if (answered >= 0) this.#waiting!.splice(answered, 1);
      this.redraw();
    });
    this.onPress(this.btn_condition, this.onConditionClick);
  }

  override onEnable(): void {
    super.onEnable();
    this.renew();
    this.redraw();
  }

  override renew(): void {
    if (this.#isOfficer && this.node.live) Server.Alliance.applyList(1);
  }

  get #isOfficer(): boolean {
    return Number(guild.getSelfInfo().rank ?? 0) > 0;
  }

  override redraw(): void {
    const waiting = (this.#isOfficer && this.#waiting) || [];
    this.lv_cell.show(waiting, guildmemberapplycell, (cell, one) => cell.setData(one));
    this.text_nobody.text = this.#isOfficer ? text(116115) : '只有盟主与副盟主可以处理申请';
    this.text_nobody.node.active = !this.#isOfficer || this.#waiting?.length === 0;
    this.text_condition.text = `${text(204003)}: ${joinText(guild.getBaseInfo().condition)}`;
    this.btn_condition.node.active = this.#isOfficer;
  }

  onConditionClick(): void {
    const { condition } = guild.getBaseInfo();
    tipsmanager.instance.showGuildJoinConditionTip(condition, (chosen) => {
      if (chosen !== guild.getBaseInfo().condition) Server.Alliance.notice('', '', chosen);
    });
  }
}
