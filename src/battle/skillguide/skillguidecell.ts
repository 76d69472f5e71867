import { levelmanager } from '#battle/mainline/levelmanager';
import { skillMedal, type skillmedal } from '#battle/picks/skillmedal';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** How a cell looks; the last one only promises more. */
export enum GUIDE_CELL {
  OPEN = 1,
  LOCKED = 2,
  MORE = 3,
}

/** Three skills that go well together. */
export class skillguidecell extends basecomponent {
  txt_dcse!: Label;
  txt_unlock!: Label;
  node_info!: Node;
  node_unlock!: Node;
  node_more!: Node;
  medal_1!: skillmedal;
  medal_2!: skillmedal;
  medal_3!: skillmedal;

  setData({ skillID1, skillID2, skillID3, chapterNeed }: Row<'skillguide'>): void {
    const medals = [this.medal_1, this.medal_2, this.medal_3];
    const names = [skillID1, skillID2, skillID3].map((id, i) => this.#show(medals[i], id));
    this.txt_dcse.text = names.join(' · ');
    const stage = levelmanager.instance.getMapCfgData(chapterNeed);
    this.txt_unlock.text = text(424003, `${stage?.chapter ?? ''}-${stage?.map ?? ''}`);
  }

  setType(kind: GUIDE_CELL): void {
    this.node_info.active = kind !== GUIDE_CELL.MORE;
    this.node_unlock.active = kind === GUIDE_CELL.LOCKED;
    this.node_more.active = kind === GUIDE_CELL.MORE;
  }

  /** Returns its name. */
  #show(medal: skillmedal, id: number): string {
    const skill = clientdb.instance.getSkillByCfgID(id);
    if (!skill) {
      console.error('error skill id :', id);
      return '';
    }
    medal.show({ type: skill.type, picture: `icon/${skill.folder}/${skill.icon}`, isLast: false });
    this.onPress(medal.node, () => tipsmanager.instance.showTip('prefab/tips/skillinfotip', skill));
    return skill.name;
  }
}

const SIZE = [340, 160] as const;

export const guideCell = (): Node =>
  sprite(
    'cell',
    'ui/row/light',
    { size: SIZE, with: part(skillguidecell) },
    node(
      'node_info',
      {},
      paperText('txt_dcse', '', { at: [0, 56], size: [316, 30], fontSize: 22, bold: true }),
      ...[1, 2, 3].map((i) => skillMedal(`medal_${i}`, 90, { at: [(i - 2) * 106, -16], with: part(Button) })),
    ),
    sprite(
      'node_unlock',
      'ui/row/dark',
      { size: SIZE, opacity: 215 },
      sprite('', 'ui/mark/lock', { at: [0, 24], size: [48, 48] }),
      label('txt_unlock', '', { at: [0, -30], fontSize: 25, bold: true, color: colour.straw }),
    ),
    paperText('node_more', '更多组合 敬请期待', { fontSize: 25, bold: true }),
  );
