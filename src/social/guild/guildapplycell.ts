import { NET_EVT } from '#data/events/eventdef';
import type { EventName } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { part } from '#engine/prefab';
import { escapeText } from '#engine/text/richtext';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { GuildRow } from '#net/link/protocol';
import { joinLevel, joinText } from '#social/guild/guildjoin';
import { guildmanager } from '#social/guild/guildmanager';
import { guildRow, guildrow } from '#social/guild/guildrow';
import { actionSpot, type PlayerAction, type playeraction } from '#ui/people/playeraction';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tips = tipsmanager.instance;
/** The right button of a question. */
const YES = 2;

/** A guild that the player may join. */
export class guildapplycell extends guildrow {
  action_join!: playeraction;
  #guild!: GuildRow;
  #heard?: EventName;

  setData(guild: GuildRow): void {
    this.#guild = guild;
    if (this.#heard) this.removeEvt(this.#heard);
    this.#heard = `${NET_EVT.ALLIANCE_APPLY}_${guild.alliance_id}`;
    this.addEvt(this.#heard, this.#applied);
    this.addEvt(NET_EVT.ALLIANCE_CANCEL, this.#cancelled);
    this.redraw();
  }

  override redraw(): void {
    const guild = this.#guild;
    this.showGuild(guild, `${text(204006)}: ${joinText(guild.condition)}`);
    this.action_join.show(this.#action());
  }

  #action(): PlayerAction {
    const { apply_id, member_num, level } = this.#guild;
    const most = guildmanager.instance.getChargeInfoDB(level).memberCount ?? 0;
    if (member_num >= most) return { text: '已满员' };
    return apply_id > 0 ? { text: 116106, press: () => this.#cancel() } : { text: 116105, press: () => this.#apply() };
  }

  #apply(): boolean {
    const { alliance_id, condition } = this.#guild;
    if (playerdata.instance.getLevel() >= joinLevel(condition)) return Server.Alliance.apply(alliance_id);
    tips.refuse(text(204011));
    return false;
  }

  #cancel(): void {
    const { apply_id, alliance_name } = this.#guild;
    const answer = (button: number) => {
      if (button === YES) Server.Alliance.cancel(apply_id);
    };
    tips.showConfirm(answer, text(116109), text(116021, escapeText(alliance_name)), text(116162), text(116176));
  }

  /** The list behind a search result may have the same guild: both cells change, the visible one tells the player. */
  #applied({ data }: { data: { apply_id?: number } }): void {
    this.#change(data.apply_id ?? 0);
    if (!this.node.live) return;
    if (data.apply_id) tips.flyMsg(text(116110));
    // The player was accepted at once: the answer opens his guild.
    else Server.Alliance.info();
  }

  #cancelled({ data }: { data: { allianceID: number } }): void {
    if (data.allianceID !== this.#guild.alliance_id) return;
    this.#change(0);
    if (this.node.live) tips.flyMsg(text(116022));
  }

  /** The row belongs to the list, which shows it again when it is scrolled. */
  #change(application: number): void {
    this.#guild.apply_id = application;
    this.redraw();
  }
}

export const guildApplyCell = (): Node =>
  guildRow('guildapplycell', part(guildapplycell), {}, actionSpot('action_join', { at: [246, 0] }));
