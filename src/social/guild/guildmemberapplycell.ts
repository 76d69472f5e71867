import { text } from '#data/text';
import type { Node } from '#engine/node';
import { part } from '#engine/prefab';
import { escapeText } from '#engine/text/richtext';
import { Server } from '#net/link/csdefmanager';
import type { GuildApplication } from '#net/link/protocol';
import { guildnotecell, noteRow } from '#social/guild/guildnotecell';
import { actionSpot, type playeraction } from '#ui/people/playeraction';

/** Somebody who would like to join. */
export class guildmemberapplycell extends guildnotecell {
  action_agree!: playeraction;
  action_reject!: playeraction;

  setData({ apply_id, name, heartbeat }: GuildApplication): void {
    this.showNote(text(204007, escapeText(name)), heartbeat);
    this.action_agree.show({ text: 125061, press: () => Server.Alliance.join(apply_id) });
    this.action_reject.show({ text: 125062, press: () => Server.Alliance.reject(apply_id) });
  }
}

export const guildMemberApplyCell = (): Node =>
  noteRow(
    'guildmemberapplycell',
    part(guildmemberapplycell),
    230,
    actionSpot('action_reject', { at: [122, 0] }),
    actionSpot('action_agree', { at: [252, 0] }),
  );
