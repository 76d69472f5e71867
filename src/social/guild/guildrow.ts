import { text } from '#data/text';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { GuildRecord } from '#net/link/protocol';
import { guildmanager } from '#social/guild/guildmanager';
import { getGuildSymbolRes } from '#social/guild/pictures';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { rankMedal } from '#ui/people/rankmedal';

const guilds = guildmanager.instance;

/** A guild in a list: badge, name, level, leader, members, and one more line. */
export class guildrow extends basecomponent {
  img_symbol!: Sprite;
  text_name!: Label;
  text_level!: Label;
  text_leader!: Label;
  text_members!: Label;
  text_more!: Label;
  node_rank!: Node;

  /** `rank` 0: it has no place. */
  showGuild(guild: GuildRecord, more = '', rank?: number): void {
    const { alliance_name, level, leader_name, member_num, symbol } = guild;
    const most = guilds.getChargeInfoDB(level || 1).memberCount ?? 30;
    const count = member_num || 1;
    this.img_symbol.picture = getGuildSymbolRes(symbol);
    this.text_name.text = alliance_name || text(116226);
    this.text_level.text = text(200009, level || 1);
    this.text_leader.text = text(116223) + (leader_name || text(116226));
    this.text_members.text = `${text(116224)}${count}/${most}`;
    this.text_members.color = count < most ? colour.green : colour.cinnabar;
    this.text_more.text = more;
    this.node_rank.destroyChildren();
    if (rank) this.node_rank.add(rankMedal(rank));
    else if (rank === 0) this.node_rank.add(paperText('', 204103, { size: [74, 32], fontSize: 22, bold: true }));
  }
}

interface RowOptions extends Place {
  ranked?: boolean;
  /** The player's own guild lies on gold. */
  own?: boolean;
}

const ROW = [648, 128] as const;

/** `component` is a `guildrow`. */
export function guildRow(
  name: string,
  component: guildrow,
  { ranked, own, ...place }: RowOptions = {},
  ...more: Node[]
): Node {
  const face = ranked ? -184 : -258;
  const left = face + 62;
  const top = ranked ? 18 : 34;
  return sprite(
    name,
    `ui/row/${own ? 'chosen' : 'light'}`,
    { ...place, size: ROW, with: component },
    node('node_rank', { at: [-274, 0] }),
    sprite('img_symbol', '', { at: [face, 0], size: [96, 96] }),
    row(
      '',
      { at: [left, top], anchor: [0, 0.5], spacingX: 12 },
      paperText('text_name', '', { fontSize: 28, bold: true }),
      paperText('text_level', '', { fontSize: 22 }),
    ),
    row(
      '',
      { at: [left, top - 36], anchor: [0, 0.5], spacingX: 18 },
      paperText('text_leader', '', { widest: (ranked ? 310 : 178) - left - 176, fontSize: 21 }),
      paperText('text_members', '', { fontSize: 21, bold: true }),
    ),
    paperText('text_more', '', { at: [left, top - 68], anchor: [0, 0.5], fontSize: 20, color: 0x8a7350 }),
    ...more,
  );
}

/** A row without anything more in it. */
export const plainGuildRow = (name: string, options: RowOptions): Node => guildRow(name, part(guildrow), options);
