import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { WorldBossGuild } from '#net/link/protocol';
import { emptyText, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { rankMedal } from '#ui/people/rankmedal';

/** A guild with its place and what its members did together. */
class guildrow extends basecomponent {
  node_rank!: Node;
  text_norank!: Label;
  text_name!: Label;
  text_damage!: Label;

  show({ allianceName, rank = 0, damage = 0 }: Partial<WorldBossGuild>): void {
    this.node_rank.destroyChildren();
    if (rank > 3) this.node_rank.add(paperText('', String(rank), { fontSize: 38, family: 'title' }));
    else if (rank > 0) this.node_rank.add(rankMedal(rank));
    this.text_norank.node.active = !rank;
    this.text_name.text = allianceName || text(411627);
    this.text_damage.text = commontool.instance.intToString(damage);
  }
}

/** Guilds by their places, and below them the player's own. */
export class guildranking extends basecomponent {
  lv_guilds!: pxlistview;
  text_nobody!: Label;
  node_own!: Node;

  show(guilds: readonly WorldBossGuild[] = [], own: Partial<WorldBossGuild> = {}): void {
    this.lv_guilds.show(guilds, guildrow, (row, guild, i) => row.show({ ...guild, rank: i + 1 }));
    this.text_nobody.node.active = !guilds.length;
    this.node_own.active = true;
    this.node_own.getComponent(guildrow)!.show(own);
  }
}

fieldTypes.guilds = guildranking;

const [WIDTH, ROW, GAP] = [648, 104, 8];

const rowOf = (name: string, isOwn: boolean, place: Place = {}): Node =>
  nested(
    name,
    () =>
      sprite(
        'guildrow',
        `ui/row/${isOwn ? 'chosen' : 'light'}`,
        { size: [WIDTH, ROW], with: part(guildrow) },
        node('node_rank', { at: [-264, 0] }),
        paperText('text_norank', 411626, { at: [-264, 0], size: [90, 32], fontSize: 23, bold: true }),
        paperText('text_name', '', { at: [-196, 0], anchor: [0, 0.5], widest: 250, fontSize: 28, bold: true }),
        paperText('', 411625, { at: [206, 22], fontSize: 20, color: 0x8a7350 }),
        paperText('text_damage', '', { at: [206, -12], size: [200, 40], fontSize: 31, bold: true }),
      ),
    place,
  );

/** Named `guilds_...` it fills the field of the same name; 648 wide. */
export function guildRanking(name: string, { height, ...place }: Omit<Place, 'size'> & { height: number }): Node {
  const rows = height - ROW - GAP;
  const cell = () => rowOf('row', false);
  const at = [0, (height - rows) / 2] as const;
  return nested(
    name,
    () =>
      node(
        'guildranking',
        { size: [WIDTH, height], with: part(guildranking) },
        scroll('lv_guilds', { as: pxlistview, cell, spacing: GAP, at, size: [WIDTH, rows] }),
        emptyText('text_nobody', 411624, { at, active: false }),
        rowOf('node_own', true, { at: [0, (ROW - height) / 2], active: false }),
      ),
    place,
  );
}
