import { skills } from './skills';
import { noneTwice } from './table';

interface Instrument {
  /** Its thousands tell the quality. */
  id: number;
  name: string;
  icon: string;
  /** 1 metal, 2 wood, 3 water, 4 fire, 5 earth. */
  school: number;
  /** The skill that it brings into battle, by its number. */
  active?: number;
  passive?: number;
  /** The passive skill that replaces the first one at a high star; the first one stays as a buff. */
  wakes?: number;
  text: string;
}

/** Instruments with an active skill are listed with that skill, in `skills/`. */
const ofSkills = Object.values(skills).flatMap(({ no, school, instrument }) =>
  instrument ? [{ ...instrument, school, active: no }] : [],
);

const ofPassives: Instrument[] = [
  { id: 233004, name: '磨剑石', icon: 'sword-smithing', school: 1, passive: 1, text: '磨剑三年，出手便不留情。' },
  { id: 233005, name: '聚灵珠', icon: 'orbital-rays', school: 2, passive: 4, text: '聚天地灵气，散落之物自来。' },
  { id: 234004, name: '追风履', icon: 'winged-leg', school: 4, passive: 3, text: '穿上它，风也追不上你。' },
  { id: 234005, name: '铁叶衣', icon: 'layered-armor', school: 5, passive: 5, text: '铁叶层层，刀枪难入。' },
  { id: 235009, name: '长生锁', icon: 'locked-heart', school: 2, passive: 6, text: '锁住一口长生气，伤也好得快。' },
  { id: 235010, name: '沉香漏', icon: 'incense', school: 4, passive: 10, text: '香未燃尽，阵法不散。' },
  { id: 236012, name: '日晷针', icon: 'sundial', school: 4, passive: 2, wakes: 19, text: '晷影一动，光阴都快了几分。' },
  {
    id: 236013,
    name: '千钧锤',
    icon: 'mace-head',
    school: 5,
    passive: 9,
    wakes: 14,
    text: '看着不大，挨一下便知千钧。',
  },
  {
    id: 236014,
    name: '扫叶帚',
    icon: 'broom',
    school: 1,
    passive: 18,
    wakes: 22,
    text: '一帚扫过，落叶与小妖都不见了。',
  },
  {
    id: 236015,
    name: '饮血玉',
    icon: 'dripping-stone',
    school: 3,
    passive: 13,
    wakes: 20,
    text: '饮血之玉，越战越暖。',
  },
  { id: 237011, name: '透骨钉', icon: 'barbed-nails', school: 1, passive: 8, wakes: 7, text: '钉子虽小，穿骨而过。' },
  {
    id: 237012,
    name: '法相图',
    icon: 'third-eye',
    school: 5,
    passive: 11,
    wakes: 15,
    text: '图中法相一现，招招都大三分。',
  },
  {
    id: 237013,
    name: '慧眼珠',
    icon: 'crystal-eye',
    school: 4,
    passive: 12,
    wakes: 24,
    text: '慧眼一开，处处都是破绽。',
  },
  {
    id: 237014,
    name: '背水佩',
    icon: 'tribal-pendant',
    school: 3,
    passive: 16,
    wakes: 21,
    text: '越是绝境，佩上的光越亮。',
  },
  { id: 237015, name: '猎首令', icon: 'hunter-eyes', school: 2, passive: 17, wakes: 23, text: '令出必行，专取首级。' },
];

export const instruments: Instrument[] = [...ofSkills, ...ofPassives].sort((a, b) => a.id - b.id);
noneTwice(
  'instruments',
  instruments.map(({ id }) => id),
);

/** Names of the groups 1001 to 1013 in the handbook; `groupOf` tells what belongs to them. */
export const guides = [
  ...['初入仙途', '小有所成', '金行锋芒', '木行生机', '水行澄波', '火行烈焰', '土行厚德'],
  ...['剑破苍穹', '万木长青', '沧海归一', '焚天引星', '大地之灵', '万法归心'],
];
export function groupOf(one: Instrument): number {
  const quality = qualityOf(one);
  if (quality < 5) return 998 + quality;
  if (quality < 8) return 1002 + one.school;
  return one.active ? 1007 + one.school : 1013;
}

const qualities: Record<number, number> = { 233: 3, 234: 4, 235: 5, 236: 6, 237: 8 };
export const qualityOf = ({ id }: Instrument) => qualities[Math.floor(id / 1000)];
/** Colours of pictures by school, 1 metal to 5 earth. */
export const tints = ['', 'gold', 'jade', 'blue', 'red', 'amber'];
