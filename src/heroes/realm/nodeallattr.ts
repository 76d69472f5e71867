import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { petmanager } from '#heroes/hero/petmanager';
import { colour, paperText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { passingNote } from '#ui/nodes/passingnote';
import { uihelper } from '#ui/uihelper';

const BASICS = [1, 2, 3];

/** What all the realm's ways together have added to the three basic attributes. */
export class nodeallattr extends basecomponent {
  #shown = [0, 0, 0];

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  override redraw(): void {
    const { praseLvAttr, breakLvAttr, thoughLvAttr } = petmanager.instance.getOnePosPet()!.grown;
    const before = this.#shown;
    this.#shown = BASICS.map((id) => {
      const key = `ATTR_${id}`;
      return praseLvAttr[key] + breakLvAttr[key] + thoughLvAttr[key];
    });
    this.#shown.forEach((value, i) => {
      const pill = this.node.children[i];
      const [name, number] = ['txt_attr', 'txt_attrVal'].map((child) => pill.find(child)!.getComponent(Label)!);
      name.text = `${clientdb.instance.getEffectTypeStr(BASICS[i])}:`;
      if (!before[i]) number.text = commontool.instance.intToString(value);
      if (!before[i] || before[i] === value) return;
      uihelper.instance.createLabelChangeAct(number, before[i], value, 0.6, '', undefined, true);
      passingNote(pill, `+${value - before[i]}`, { at: [86, 29], anchor: 1, fontSize: 22, color: colour.green });
    });
  }
}

const pill = (x: number) =>
  sprite(
    '',
    'ui/pill/paper',
    { at: [x, 0], size: [196, 48] },
    paperText('txt_attr', '', { at: [-82, 0], anchor: [0, 0.5], size: [70, 32], fontSize: 24 }),
    label('txt_attrVal', '', {
      at: [82, 0],
      anchor: [1, 0.5],
      size: [96, 34],
      fontSize: 26,
      bold: true,
      color: colour.brown,
    }),
  );

export const allAttributes = (name: string, place: Place): Node =>
  node(name, { ...place, with: part(nodeallattr) }, pill(-206), pill(0), pill(206));
