import { ATTACK, DEFENCE, LIFE } from './curves';

/** Each thing exists in each material; with a `suit` its three versions belong together. */
export const materials = [
  { name: '青玉', tint: 'jade', attribute: LIFE },
  { name: '赤金', tint: 'gold', attribute: ATTACK },
  { name: '寒银', tint: 'sky', attribute: DEFENCE },
] as const;

export const things: { name: string; icon: string; text: string; suit?: number }[] = [
  { name: '茶壶', icon: 'teapot', text: '壶中一口热茶，千年不凉。', suit: 9 },
  { name: '宝瓶', icon: 'porcelain-vase', text: '瓶口朝下，也倒不尽一滴甘露。', suit: 10 },
  { name: '香炉', icon: 'incense', text: '一缕青烟，安神定魄。', suit: 11 },
  { name: '宝镜', icon: 'shinto-shrine-mirror', text: '照妖照己，不差分毫。', suit: 1 },
  { name: '宝印', icon: 'stamper', text: '印落之处，令行禁止。', suit: 2 },
  { name: '瑶琴', icon: 'lyre', text: '弦动三声，百鸟来朝。', suit: 3 },
  { name: '长笛', icon: 'flute', text: '笛声一起，云也停下来听。', suit: 4 },
  { name: '算盘', icon: 'abacus', text: '珠子自己会动，从不算错。', suit: 5 },
  { name: '画卷', icon: 'tied-scroll', text: '画中山水，人可入内。', suit: 6 },
  { name: '神笔', icon: 'paint-brush', text: '画什么，便有什么。', suit: 7 },
  { name: '书简', icon: 'stone-tablet', text: '上面的字，每天都不一样。', suit: 8 },
  { name: '酒樽', icon: 'jeweled-chalice', text: '一樽饮尽，豪气自生。' },
  { name: '宫灯', icon: 'old-lantern', text: '风雨再大，灯火不灭。' },
  { name: '摇铃', icon: 'ringing-bell', text: '铃响一声，迷路的人就找到了家。' },
  { name: '羽扇', icon: 'handheld-fan', text: '轻轻一摇，计上心来。' },
  { name: '宝伞', icon: 'umbrella', text: '撑开便是一方晴天。' },
  { name: '念珠', icon: 'prayer-beads', text: '一百零八颗，颗颗有灵。' },
  { name: '莲台', icon: 'lotus', text: '坐在上面，不沾一尘。' },
  { name: '宝鼎', icon: 'cauldron', text: '三足而立，镇得住一山灵脉。' },
  { name: '铜锣', icon: 'gong', text: '一敲开道，妖邪回避。' },
  { name: '宝塔', icon: 'pagoda', text: '看着只有巴掌大，进去有九层。' },
  { name: '罗盘', icon: 'compass', text: '指的不是南北，是机缘。' },
  { name: '排箫', icon: 'pan-flute', text: '十二管长短不一，吹的是十二时辰。' },
];

/** All of them by number from 1 on: a material after the other. */
export const treasures = materials.flatMap((material) => things.map((thing) => ({ material, thing })));
export const nameOf = ({ material, thing }: (typeof treasures)[number]) => material.name + thing.name;
export const codeOf = ({ material, thing }: (typeof treasures)[number]) => `${thing.icon}@${material.tint}`;
