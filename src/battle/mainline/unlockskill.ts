import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/unlockskill': unlockskill;
  }
}

const PASSIVE = 2;
/** From this level on an active skill has the richest card. */
const HIGH = 6;
const [PLAIN, CALM, RICH] = [3, 4, 5];

/** Shows the skills that the last victory has unlocked. */
export class unlockskill extends basetip {
  node_content!: Node;
  node_btm!: Node;

  override receive(skillIDs: readonly number[]): void {
    for (const line of [this.node_content, this.node_btm]) {
      line.children.forEach((cell, i) => {
        const skill = clientdb.instance.getSkillByCfgID(skillIDs[i]);
        cell.active = !!skill;
        if (skill) fill(cell, skill);
      });
    }
  }
}

function fill(cell: Node, { type, level, name, desc, folder, icon }: Row<'skill'>): void {
  const texts = { text_name: name, text_lv: `第${commontool.instance.intToChineseNumeral(level)}重`, text_desc: desc };
  for (const [part, text] of Object.entries(texts)) {
    const label = cell.find(part)?.getComponent(Label);
    if (label) label.text = text;
  }
  const card = type === PASSIVE ? CALM : level >= HIGH ? RICH : PLAIN;
  replaceSpriteFrame(cell.find('img_bg'), `ui/card/${card}`);
  replaceSpriteFrame(cell.find('img_icon'), `icon/${folder}/${icon}`);
}
