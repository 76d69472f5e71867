import { clientdb } from '#data/tables/clientdb';
import { column, row } from '#engine/build';
import type { Node } from '#engine/node';
import { fieldTypes, instantiate, nested, node, type Place, part } from '#engine/prefab';
import { TextBase } from '#engine/text/textbase';
import { cell_juexing } from '#heroes/awakening/cell_juexing';
import awakening from '#heroes/awakening/cell_juexing.prefab';
import { BONDS, type Bond, bondsOf } from '#heroes/bonds/bonds';
import { cell_jiban } from '#heroes/bonds/cell_jiban';
import bond from '#heroes/bonds/cell_jiban.prefab';
import type { petdata } from '#heroes/hero/petdata';
import { paperText, paperTitle } from '#ui/blocks';
import { AWAKENING, c_skillicon } from '#ui/icons/kinds/c_skillicon';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

const db = clientdb.instance;
const SKILLS = 5;
/** Opacity of skills and awakenings that he doesn't have yet. */
const PALE = 140;

/** A hero's skills, the effects of his awakenings, and his bonds; empty parts are hidden. */
export class herotraits extends basecomponent {
  panel_info!: Node;
  node_skills!: Node;
  panel_juexing!: Node;
  panel_jiban!: Node;

  show(hero: petdata, bonds = bondsOf(hero)): void {
    this.#showSkills(hero);
    this.#showAwakenings(hero);
    this.#showBonds(hero, bonds);
  }

  #showSkills(hero: petdata): void {
    const skills = db.getNeedShowSkillByPetID(hero).filter(({ skillData }) => skillData);
    this.panel_info.active = skills.length > 0;
    for (const [i, place] of this.node_skills.children.entries()) {
      place.active = i < skills.length;
      if (!place.active) continue;
      const { skillData, awakeData } = skills[i];
      const awake = awakeData?.awake ?? 0;
      const icon = place.find('icon_skill')!.getComponent(c_skillicon)!;
      icon.setData(hero, skillData, awake, awake ? AWAKENING : undefined);
      place.find('text_skill')!.getComponent(TextBase)!.text = skillData!.name;
      place.opacity = awake > hero.getAwake() ? PALE : 255;
    }
  }

  #showAwakenings(hero: petdata): void {
    const rows = db.getNeedShowAwakeByPetID(hero.getBase().ID);
    const panel = this.panel_juexing;
    panel.active = rows.length > 0;
    while (panel.children.length <= rows.length) panel.add(instantiate(awakening));
    const [, ...cells] = panel.children;
    for (const [i, cell] of cells.entries()) {
      cell.active = i < rows.length;
      if (cell.active) cell.getComponent(cell_juexing)!.setData(hero, rows[i]);
    }
  }

  #showBonds(hero: petdata, bonds: readonly Bond[]): void {
    this.panel_jiban.active = bonds.length > 0;
    const [, ...cells] = this.panel_jiban.children;
    for (const [i, cell] of cells.entries()) {
      cell.active = i < bonds.length;
      if (cell.active) cell.getComponent(cell_jiban)!.setData(hero, i, bonds[i]);
    }
  }
}

fieldTypes.traits = herotraits;

const skill = (): Node =>
  node(
    'node_skill',
    { size: [110, 98] },
    nested('icon_skill', skillicon, { at: [0, 14], scale: 0.7 }),
    paperText('text_skill', '', { at: [0, -36], size: [110, 26], fontSize: 20 }),
  );

/** The title of a part. */
export const traitTitle = (text: string | number): Node =>
  node('', { size: [620, 40] }, paperTitle('text_title', text));

/** Named `traits_...` it fills the field of the same name. */
export const heroTraits = (name: string, place?: Place): Node =>
  nested(
    name,
    () =>
      column(
        'herotraits',
        { spacingY: 4, size: [623, 0], with: part(herotraits) },
        column(
          'panel_info',
          { spacingY: 4, size: [623, 0] },
          traitTitle(203685),
          row('node_skills', { size: [0, 98], spacingX: 10 }, ...Array.from({ length: SKILLS }, skill)),
        ),
        column('panel_juexing', { spacingY: 6, size: [623, 0] }, traitTitle(101314)),
        column(
          'panel_jiban',
          { spacingY: 4, size: [623, 0] },
          traitTitle(101323),
          ...BONDS.map(() => nested('cell_jiban', bond)),
        ),
      ),
    place,
  );
