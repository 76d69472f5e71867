import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ScrollView } from '#engine/touch/scrollview';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { attributeLine, type Line, type Section, showSections } from '#equipment/gear/card/section';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { gearfacts } from '#equipment/gear/training/gearfacts';
import { gearpage } from '#equipment/gear/training/gearpage';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import { colour } from '#ui/blocks';

const db = clientdb.instance;
const LATER = 0x8d7c62;

const linesOf = (values: AttributesByID) =>
  Object.entries(values).flatMap(([type, value]) => (value ? attributeLine(Number(type), value, '+') : []));

/** All attributes of the piece in a slot, and what each star brings. */
export class layer_equipinfo extends gearpage {
  facts_piece!: gearfacts;
  lv_facts!: ScrollView;
  node_grown!: Node;
  node_stars!: Node;

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { slot } = this;
    const { baseAttr, extAttr } = this.piece.qualityAttr;
    this.facts_piece.show(slot);
    showSections(
      this.node_grown,
      [text(411143), linesOf(this.piece.baseAttr)],
      [text(203643) + text(203721), linesOf(slot.strongAttr)],
      [text(203652), linesOf(sumByID(baseAttr, ...extAttr.map(({ type, value }) => ({ [type]: value }))))],
      this.#master(EQUIP_MASTER.STRONG, 104002),
      this.#master(EQUIP_MASTER.QUALITY, 203880),
    );
    showSections(this.node_stars, [text(203653), this.#stars()], this.#master(EQUIP_MASTER.STAR, 203881));
    this.lv_facts.content.height = Math.max(this.node_grown.height, this.node_stars.height);
  }

  /** The bonus of a master; its level depends on the weakest of the first four pieces. */
  #master(kind: EQUIP_MASTER, name: number): Section {
    const level = equipmanager.instance.getMasterLevels()[kind];
    return [text(name) + text(200012, level), linesOf(effectsOf(db.getData('equipmaster')?.[kind]?.[level]))];
  }

  /** Each raises the base attributes; those to come are pale. */
  #stars(): Line[] {
    const { baseID, star } = this.slot;
    const rows = Object.values(db.getData('equipstar')?.[baseID] ?? {}).filter(({ starLv }) => starLv > 0);
    return rows.map(({ starLv, equipBaseEffect }) => ({
      name: text(411143),
      value: `+${equipBaseEffect / 100}%`,
      icon: starLv <= star ? 'ui/star/5' : 'ui/star/off',
      color: starLv <= star ? colour.green : LATER,
    }));
  }
}
