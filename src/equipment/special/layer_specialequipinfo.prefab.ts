import { column } from '#engine/build';
import { node, part } from '#engine/prefab';
import { RATES } from '#equipment/special/effects';
import { layer_specialequipinfo } from '#equipment/special/layer_specialequipinfo';
import { starSkill } from '#equipment/special/starskill';
import { changeRow } from '#ui/attributes/changerow';
import { paperText, paperTitle } from '#ui/blocks';

/** One for each skill that stars bring. */
const SKILLS = [1, 2, 3];

export default () =>
  node(
    'layer_specialequipinfo',
    { with: part(layer_specialequipinfo) },
    paperTitle('', 400323, { at: [0, -112] }),
    column('node_attr', { at: [0, -226], spacingY: -8 }, ...Object.keys(RATES).map((id) => changeRow(`eft_${id}`))),
    paperTitle('', 400324, { at: [0, -342] }),
    column('node_skill', { at: [0, -430], spacingY: 4 }, ...SKILLS.map((i) => starSkill(`skill_${i}`, {}))),
    paperText('', '剑的属性与技能在自动战斗中生效', { at: [0, -514], fontSize: 22, bold: true }),
    paperTitle('', 400325, { at: [0, -552] }),
    paperText('text_desc', '', { at: [0, -594], size: [600, 34], fontSize: 25 }),
  );
