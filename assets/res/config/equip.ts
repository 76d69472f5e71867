import { REMAINS } from '#data/goods';
import { equipment, part, slotAttributes } from './balance/curves';
import { range, table } from './balance/table';

/** The five weapons, then the piece of each further slot; a new drawing comes every five grades. */
const kinds = [
  { slot: 1, name: '刀', text: '刀势沉稳，一往无前。', skill: 1041 },
  { slot: 1, name: '杖', text: '杖引灵气，生生不息。', skill: 1141 },
  { slot: 1, name: '扇', text: '轻摇一扇，风随意动。', skill: 1101 },
  { slot: 1, name: '飞剑', text: '心念一动，剑已出鞘。', skill: 1011 },
  { slot: 1, name: '锤', text: '一锤落下，山河皆震。', skill: 1311 },
  { slot: 2, name: '盔', text: '护住灵台，气血充盈。' },
  { slot: 3, name: '衣', text: '刀剑难侵，安如磐石。' },
  { slot: 4, name: '护腕', text: '贴腕温养，伤势自愈。' },
  { slot: 5, name: '腰带', text: '束腰聚力，出手更重。' },
  { slot: 6, name: '靴', text: '脚踏实地，气息绵长。' },
  { slot: 7, name: '项链', text: '灵光护体，百邪不近。' },
  { slot: 8, name: '戒', text: '指间藏春，枯木逢生。' },
];
const icons = [
  ['bowie-knife', 'cracked-saber', 'curvy-knife', 'sparkling-sabre'],
  ['wood-stick', 'wizard-staff', 'orb-wand', 'winged-scepter'],
  ['handheld-fan', 'ginkgo-leaf', 'two-feathers', 'fluffy-wing'],
  ['two-handed-sword', 'piercing-sword', 'rune-sword', 'winged-sword'],
  ['flat-hammer', 'warhammer', 'spiked-mace', 'thor-hammer'],
  ['headband-knot', 'light-helm', 'samurai-helmet', 'crested-helmet'],
  ['shirt', 'ninja-armor', 'scale-mail', 'breastplate'],
  ['bracer', 'bracers', 'gauntlet', 'mailed-fist'],
  ['black-belt', 'belt', 'belt-buckles', 'belt-armor'],
  ['sandal', 'tabi-boot', 'metal-boot', 'wingfoot'],
  ['primitive-necklace', 'pearl-necklace', 'emerald-necklace', 'intricate-necklace'],
  ['ring', 'globe-ring', 'power-ring', 'fire-ring'],
];

/** By grade. */
const materials = `青竹 白石 玄铁 赤铜 寒玉 紫金 流云 惊雷 烈阳 霜月
  龙鳞 凤羽 星辰 幽冥 天罡 地煞 混元 太虚 鸿蒙 造化`.split(/\s+/);

function piece(kind: number, grade: number, rarity: number) {
  const { slot, name, text, skill } = kinds[kind];
  const attribute = slotAttributes[slot - 1];
  const base = part(attribute, equipment.base(grade));
  const growth = part(attribute, equipment.growth(grade));
  return {
    ID: 30100 + 100 * kind + 5 * (grade - 1) + rarity,
    name: materials[grade - 1] + name,
    icon: icons[kind][Math.floor((grade - 1) / 5)],
    instruction: text,
    quality: equipment.rarities[rarity],
    equipGrade: grade,
    equipType: slot,
    type: slot,
    playerLvNeed: equipment.playerLevel(grade),
    effectType1: attribute,
    effectValueBase1: base,
    effectValueGrow1: growth,
    effectValue1: base,
    effectGrow1: growth,
    weaponType: slot === 1 ? kind + 1 : 0,
    weaponSkillID: skill,
    resolveId: REMAINS,
    resoveNum: equipment.scrap(grade),
    wayNum: [25],
  };
}

export default table(
  {
    int: `ID quality equipGrade equipType type playerLvNeed effectType1..4 effectValueBase1..4 effectValueGrow1..4
      effectValue1 effectGrow1 weaponType weaponSkillID resolveId resoveNum`,
    string: 'name icon instruction',
    intarray: 'fragmentWayNum wayNum',
  },
  () =>
    kinds.flatMap((_, kind) =>
      range(equipment.grades).flatMap((grade) => equipment.rarities.map((_, rarity) => piece(kind, grade, rarity))),
    ),
);
