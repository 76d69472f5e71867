import { skillMedal, type skillmedal } from '#battle/picks/skillmedal';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { node, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { bar, paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/statistica': statistica;
  }
}

/** One skill's share of the damage. */
class skillshare extends basecomponent {
  medal_skill!: skillmedal;
  text_name!: Label;
  text_damage!: Label;
  text_bar!: Label;
  bar_share!: ProgressBar;

  show({ type, name, folder, icon }: Row<'skill'>, damage: number, total: number): void {
    this.medal_skill.show({ type, picture: `icon/${folder}/${icon}`, isLast: false });
    this.text_name.text = name;
    this.text_damage.text = text(411625) + commontool.instance.intToString(Math.floor(damage));
    this.text_bar.text = `${Math.floor((100 * damage) / total)}%`;
    this.bar_share.progress = 0;
    tween(this.bar_share)
      .to(0.5, { progress: damage / total }, { ease: 'quadOut' })
      .start();
  }
}

const line = () =>
  node(
    'skill',
    { size: [600, 92], with: part(skillshare) },
    skillMedal('medal_skill', 76, { at: [-256, 0] }),
    paperText('text_name', '', { at: [-206, 20], anchor: [0, 0.5], fontSize: 26, bold: true }),
    paperText('text_damage', '', { at: [290, 20], anchor: [1, 0.5], fontSize: 24 }),
    bar('bar_share', 'gold', { at: [4, -18], width: 420, height: 24 }),
    paperText('text_bar', '', { at: [290, -18], anchor: [1, 0.5], fontSize: 24, bold: true }),
  );

/** How much of the damage each of the hero's skills has done. */
export class statistica extends basetip {
  lv_skills!: pxlistview;
  text_empty!: Label;

  /** `damages`: by skill. */
  override receive(damages: ReadonlyMap<number, number>): void {
    const total = [...damages.values()].reduce((sum, damage) => sum + damage, 0);
    const skills = [...damages]
      .map(([id, damage]) => ({ row: clientdb.instance.getSkillCfg(id, 1), damage }))
      .filter(({ row }) => row?.name)
      .sort((a, b) => a.row!.skillID - b.row!.skillID);
    this.text_empty.active = !skills.length;
    this.lv_skills.show(skills, skillshare, (cell, { row, damage }) => cell.show(row!, damage, total));
  }
}

export const skillShares = (name: string, place: Place): Node => scroll(name, { as: pxlistview, cell: line, ...place });
