import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import { wallTime } from '#engine/time/scheduler';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import type { GuildRow } from '#net/link/protocol';
import { guildapplycell } from '#social/guild/guildapplycell';
import { guildmanager } from '#social/guild/guildmanager';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const tips = tipsmanager.instance;
/** Seconds between two checks whether a guild has accepted the player. */
const PATIENCE = 5;
/** The listing's `tips` when the player's guild was closed because it had too few members. */
const DISSOLVED = 3;

/** The list of guilds to join; a player who has a guild is led to it at once. */
export class guildapplyview extends basetip {
  input_name!: EditBox;
  btn_search!: Button;
  lv_guilds!: pxlistview;
  node_found!: Node;
  btn_back!: Button;
  text_nobody!: Label;
  btn_create!: Button;
  #stop = () => {};

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.setCanTouchMask(false);
    this.onPress(this.btn_search, this.#search);
    this.onPress(this.btn_back, () => this.#showFound(undefined));
    this.onPress(this.btn_create, () => tips.showTip('prefab/guild/guildcreatetip'));
    this.addEvt(NET_EVT.ALLIANCE_LISTING, this.#list);
    this.addEvt(NET_EVT.ALLIANCE_SEARCH, ({ data: [first] }) => {
      if (first) this.#showFound(first);
    });
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.#enter);
    // A guild has accepted the player.
    this.addEvt(NET_EVT.ALLIANCE_JOIN, () => Server.Alliance.info());
  }

  override showOver(): void {
    this.#enter();
    if (!this.valid || guildmanager.instance.hasGuild()) return;
    Server.Alliance.listing();
    this.#look();
  }

  override onDestroy(): void {
    this.#stop();
    super.onDestroy();
  }

  #look(): void {
    this.#stop = wallTime.after(PATIENCE, () => {
      Server.Alliance.info();
      this.#look();
    });
  }

  #enter(): void {
    if (!guildmanager.instance.hasGuild()) return;
    this.#stop();
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD);
  }

  #list({ data: { list, tips: reason } }: { data: { list: GuildRow[]; tips?: number | string } }): void {
    this.lv_guilds.show(list, guildapplycell, (cell, guild) => cell.setData(guild));
    this.lv_guilds.scrollToOffset({ x: 0, y: 0 });
    this.text_nobody.node.active = !list.length;
    if (Number(reason) === DISSOLVED) tips.refuse(text(116025));
  }

  #search(): void {
    const name = this.input_name.text;
    if (name) Server.Alliance.search(encodeURI(name));
  }

  #showFound(guild: GuildRow | undefined): void {
    this.node_found.active = !!guild;
    this.lv_guilds.node.active = !guild;
    if (guild) this.node_found.find('guildapplycell')!.getComponent(guildapplycell)!.setData(guild);
  }
}
