import { ask } from '#data/ask';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import type { GuildMember } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { impeach, orders, quit } from '#social/guild/officers';
import { RANK } from '#social/guild/ranks';
import { nightText, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playerOf } from '#ui/people/player';
import { actionSpot, type PlayerAction, type playeraction } from '#ui/people/playeraction';
import { playerRow, playerrow } from '#ui/people/playerrow';

const tool = commontool.instance;
const TITLES = [203929, 203930, 203931];

/** A member, and what the player may do with him. */
export class guildmembercell extends basecomponent {
  node_player!: Node;
  img_title!: Node;
  text_title!: Label;
  node_set!: Node;
  action_1!: playeraction;
  action_2!: playeraction;
  action_3!: playeraction;
  #member!: GuildMember;

  /** Drawn again for the same record, it leaves the orders open; only a new list closes them. */
  setData(member: GuildMember): void {
    const isOpen = this.node_set.active && member === this.#member;
    this.#member = member;
    this.showSetNode(isOpen);
  }

  /** The leader's orders lie over the row while he chooses. */
  showSetNode(isOpen: boolean): void {
    const member = this.#member;
    const { rank, charge, power, heartbeat } = member;
    const away = ask.serverTime() - heartbeat;
    const isOnline = !tool.isPlayerOffline(away);
    const seen = isOnline ? text(116197) : tool.getOfflineFormatString(away);
    this.node_player.getComponent(playerrow)!.setData({
      ...playerOf(member),
      isOnline,
      note: `${seen}   ${text(203982)} ${charge}`,
      value: power,
      action: this.#action(isOpen),
    });
    this.img_title.active = rank > 0;
    this.text_title.text = text(TITLES[rank] ?? TITLES[0]);
    this.node_set.active = isOpen;
    if (!isOpen) return;
    const offered = orders(member, RANK.LEADER);
    for (const [i, spot] of [this.action_1, this.action_2, this.action_3].entries()) spot.show(offered[i]);
  }

  #action(isOpen: boolean): PlayerAction | undefined {
    const member = this.#member;
    const own = Number(guildmanager.instance.getSelfInfo().rank ?? 0);
    if (member.roleID === playerdata.instance.getRoleID()) return quit(own);
    if (member.rank === RANK.LEADER) return impeach(member, own);
    if (own < RANK.LEADER) return orders(member, own)[0];
    return { text: isOpen ? 116162 : '任命', press: () => this.showSetNode(!isOpen) };
  }
}

export const guildMemberCell = (): Node =>
  node(
    'guildmembercell',
    { size: [648, 104], with: part(guildmembercell) },
    playerRow('node_player', { room: 'action' }),
    sprite(
      'img_title',
      'ui/tag/5',
      { at: [-262, 39], size: [86, 28] },
      nightText('text_title', '', { size: [78, 24], fontSize: 20, bold: true, outline: thinOutline }),
    ),
    sprite(
      'node_set',
      'ui/row/light',
      { at: [-14, 0], size: [404, 96], active: false },
      actionSpot('action_1', { at: [-130, 0] }),
      actionSpot('action_2', { at: [0, 0] }),
      actionSpot('action_3', { at: [130, 0] }),
    ),
  );
