import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { label, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import { colour } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/bounty/bountyleveltip': bountyleveltip;
  }
}

const QUALITIES = [1, 2, 3, 4, 5, 6] as const;

/** What the bounty level brings, and what the next one will. */
export class bountyleveltip extends basetip {
  node_left!: Node;
  text_lv_left!: Label;
  text_num_left!: Label;
  node_kinds_left!: Node;
  node_right!: Node;
  text_lv_right!: Label;
  text_num_right!: Label;
  node_kinds_right!: Node;
  node_target!: Node;
  text_bottom_desc!: Label;
  bar_target!: ProgressBar;
  text_bottom_num!: Label;
  text_max!: Label;

  override onLoad(): void {
    super.onLoad();
    const player = playerdata.instance;
    const levels = clientdb.instance.getData('activetasklevel') ?? {};
    const level = player.getRoleVo().bountyLv ?? 1;
    const [now, next] = [levels[level], levels[level + 1]];
    this.#show(now, this.text_lv_left, this.text_num_left, this.node_kinds_left);
    this.node_right.active = this.node_target.active = !!next;
    this.text_max.node.active = !next;
    if (!next) {
      this.node_left.x = 0;
      return;
    }
    this.#show(next, this.text_lv_right, this.text_num_right, this.node_kinds_right);
    const experience = player.getBtExp();
    this.text_bottom_desc.text = text(203875, next.exp);
    this.text_bottom_num.text = `${experience}/${next.exp}`;
    this.bar_target.progress = experience / next.exp;
  }

  #show(row: Row<'activetasklevel'>, title: Label, count: Label, kinds: Node): void {
    title.text = text(203874) + row.id;
    count.text = text(203937) + row.taskNum;
    for (const quality of QUALITIES.filter((one) => row[`qualityChance${one}`] > 0)) kinds.add(kind(quality));
  }
}

const kind = (quality: number): Node =>
  sprite(
    '',
    `ui/tag/${quality}`,
    { size: [130, 38] },
    label('', 203700 + quality, { at: [0, 1], fontSize: 22, bold: true, color: colour.cream }),
  );
