import { air, hit, play } from '#art/sounds/strokes';
import type { Note } from '#engine/sounds/score';

// Buttons and pages have single tones, no tunes.
const click = hit('wood', 990, 0.09, 1);
const choice = hit('wood', 740, 0.09, 1);
const opening = [...air(500, 1800, 0.18, 0.4), ...play('pluck', '5', 0.1, 0.3, 0.2, 0.04)];
const closing = [...air(1500, 450, 0.15, 0.35), ...play('pluck', '1', 0.1, 0.25, 0.2)];

/** Two damped strings, falling. */
const refused = [...play('pluck', '2,_ 1,_', 0.26, 0.16, 0.7), ...hit('hand', 200, 0.15, 0.5)];

// A step of growth may come many times a second: two rising notes, and a short sound for what grows.
const step = play('pluck', '1_ 5', 0.15, 0.5, 0.4);
const trained = [...step, ...hit('hand', 300, 0.2, 0.3)];
const forged = [...play('chime', "1'' 1''", 0.12, 0.16, 0.2), ...hit('wood', 1500, 0.08, 0.4), ...step];
const petted = [...play('flute', "1'_ 5'", 0.15, 0.12, 0.5), ...play('hand', '1 1', 0.09, 0.15, 0.3)];
const ridden = [...play('wood', '1 5, 1', 0.07, 0.08, 0.3), ...play('pluck', "5_ 2'", 0.15, 0.5, 0.3, 0.07)];
const studied = [...air(600, 1500, 0.2, 0.4), ...play('bow', '1_ 5', 0.26, 0.1, 0.5)];

/** A breakthrough plays the whole scale. */
const broken = [
  ...hit('drum', 105, 0.8, 0.6),
  ...air(400, 2800, 0.45, 0.3),
  ...play('pluck', "1= 2= 3= 5= 6= 1'= 2'= 3'= 5'", 0.24, 1.3, 0.36, 0.06),
  ...play('bell', '1 0 5', 0.24, 2, 0.4, 0.06),
  ...play('flute', "0 0 5'--", 0.24, 0.7, 0.34, 0.06),
];
/** Three blows of a hammer, then the blade rings. */
const tempered = [
  ...play('chime', "1'' 1'' 1''", 0.18, 0.2, 0.34),
  ...play('wood', "5'' 5'' 5''", 0.18, 0.08, 0.4),
  ...play('chime', "5' 1'' 3''", 0.06, 1.4, 0.26, 0.54),
  ...play('bow', "1'---", 0.2, 0.7, 0.3, 0.54),
  ...hit('drum', 120, 0.7, 0.5, 0.54),
];
const star = [
  ...play('chime', "6' 3'' 6''", 0.1, 1.1, 0.26),
  ...play('bell', '6', 1, 1.8, 0.3),
  ...hit('hand', 330, 0.2, 0.2),
];
const purified = [...air(1800, 4200, 0.5, 0.4), ...play('chime', "3'' 6'' 5''", 0.09, 1, 0.2)];
const dressed = [
  ...air(1800, 700, 0.14, 0.4),
  ...hit('hand', 260, 0.25, 0.5, 0.08),
  ...play('pluck', '2', 0.1, 0.5, 0.4, 0.08),
];
/** A flute that circles around a note. */
const learnt = [
  ...play('flute', "5= 6= 5= 3= 5_ 1'-", 0.34, 0.08, 0.55),
  ...play('chime', "0 0 0_ 1''", 0.34, 1, 0.26),
];

/** Rewards go into the bag: light, and falling. */
const claimed = play('chime', "3''_ 1''_ 6'_ 1''", 0.16, 0.8, 0.22);
/** Two coins on the counter. */
const paid = [
  ...hit('wood', 700, 0.1, 0.5),
  ...play('chime', "5''_ 5''", 0.16, 0.5, 0.24, 0.05),
  ...air(5000, 3500, 0.08, 0.2, 0.05),
];

/** A door opens: its bolt, air, then a chord. */
const door = [
  ...hit('wood', 420, 0.12, 0.6),
  ...air(180, 900, 0.55, 0.6, 0.08),
  ...hit('drum', 90, 0.7, 0.5, 0.1),
  ...play('bow', '2-- 5--', 0.2, 0.9, 0.26, 0.35),
  ...play('pluck', "5, 2 5 2'", 0.07, 1.2, 0.34, 0.45),
];
const bolt = [...hit('wood', 620, 0.1, 0.45), ...hit('wood', 440, 0.12, 0.45, 0.08)];
const ticking = play('wood', "6 1' 6 1'", 0.07, 0.07, 0.26);
const melted = [...air(2600, 500, 0.3, 0.5), ...play('wood', "5' 2' 6 3", 0.05, 0.1, 0.25)];
const callToArms = [0, 1, 2].flatMap((i) => hit('drum', 130 - 15 * i, 0.7, 0.6 + 0.1 * i, 0.16 * i));

// The better the drawn goods, the more notes of the home theme are played, and by more instruments.
const plain = [...play('pluck', '3', 0.1, 0.7, 0.5), ...hit('wood', 880, 0.16, 0.3)];
const fine = [...play('pluck', '3_ 5_ 6', 0.24, 0.9, 0.45), ...play('chime', "0 6'", 0.24, 1, 0.2)];
const rare = [
  ...play('pluck', "3_ 5_ 6_ 1'_ 2'", 0.24, 1.2, 0.44),
  ...play('flute', "0 0 2'--", 0.24, 0.8, 0.4),
  ...play('chime', "0 0 2'_ 6'_ 2''", 0.24, 1.2, 0.18),
  ...hit('drum', 120, 0.6, 0.5, 0.48),
];
const legendary = [
  ...air(300, 3200, 0.5, 0.5),
  ...hit('drum', 100, 0.9, 0.9, 0.45),
  ...hit('cymbal', 1500, 1.2, 0.3, 0.45),
  ...play('bell', '1', 1, 3, 0.6, 0.45),
  ...play('pluck', "3_ 5_ 6_ 1'_ 2'_ 3'", 0.24, 1.4, 0.5, 0.45),
  ...play('bow', "0 0 0_ 5'_ 1''-----", 0.24, 0.8, 0.34, 0.45),
  ...play('flute', "0 0 0_ 5'_ 1''-----", 0.24, 0.8, 0.3, 0.45),
  ...play('chime', "0 0 0_ 3'_ 5'_ 6'_ 1''_ 2''_ 3''", 0.24, 1.4, 0.24, 0.45),
];

/** The player's next level: small bells first, then all instruments. */
const risen = [
  ...air(300, 2600, 0.5, 0.3),
  ...play('chime', "3 1' 3' 1'' 3''", 0.06, 1.2, 0.22),
  ...hit('drum', 110, 0.8, 0.7, 0.3),
  ...play('bell', '1', 1, 2.4, 0.45, 0.3),
  ...play('pluck', "1_ 3_ 5_ 1'_ 3'", 0.12, 1.4, 0.42, 0.3),
  ...play('flute', "5_ 1'_ 3'---", 0.24, 0.7, 0.34, 0.3),
];
/** A new chapter: the first two bars of the home theme, which end like a question. */
const question = "3. 5_ 6 - 1'_ 6_ 5_ 3_ 5---";
const chapter = [
  ...hit('drum', 90, 0.9, 0.8),
  ...hit('cymbal', 1500, 1.2, 0.26),
  ...play('bell', '1 0 0 0 5', 0.34, 3, 0.5),
  ...play('pluck', question, 0.34, 1.6, 0.4),
  ...play('flute', question, 0.34, 0.15, 0.3),
  ...play('bow', '1--- 3--- 2---', 0.34, 0.7, 0.34),
  ...play('chime', "5' 1'' 2'' 5''", 0.12, 1.4, 0.2, 8 * 0.34),
];

/** The beginning of the home theme, but it goes on rising. */
const rising = "3_ 5_ 6 1' 2'_ 3'_ 5' 6'_ 5'_ 1''--";
const victory = [
  ...[0, 0.3, 0.6, 0.75].flatMap((at) => hit('drum', 120, 0.8, 0.4, at)),
  ...hit('drum', 100, 0.8, 0.6, 0.9),
  ...hit('cymbal', 1500, 1.2, 0.3, 0.9),
  ...play('pluck', rising, 0.3, 1.6, 0.4, 0.9),
  ...play('flute', rising, 0.3, 0.15, 0.34, 0.9),
  ...play('bow', "1- 3- 5- 3'---", 0.3, 0.6, 0.3, 0.9),
  ...play('bell', '1 0 0 0 0 0 1', 0.3, 3, 0.4, 0.9),
];
/** A falling tune that ends on the low 6. */
const defeat = [
  ...play('bell', '6,', 1, 3.4, 0.5),
  ...play('bow', "3'. 2'_ 1'_ 6_ 5. 3_ 2- 6,---", 0.42, 0.2, 0.5, 0.2),
  ...play('pluck', '6, 0 0 0 5, 0 0 6,', 0.42, 2, 0.3, 0.2),
  ...hit('drum', 90, 0.9, 0.4),
];

/** The sounds of buttons, pages, growth and gains. */
export const interfaceSounds: Record<string, readonly Note[]> = {
  dianji1: click,
  dianji2: choice,
  fubenanniuyinxiao: click,
  xuanzefuwuqi: choice,
  qiehuanzhanghao: choice,
  jiemiandakai: opening,
  fubenzhongzhandoujiemiandakai: opening,
  fenjiejiemiandakai: opening,
  zuoyouhuadongyinxiao: opening,
  jiemianguanbi: closing,
  jinruyouxi: [...play('bell', '1', 1, 2.4, 0.4), ...play('pluck', "3_ 5_ 6 1'", 0.3, 1.5, 0.4, 0.1)],
  yunyinggonggao: play('bell', '5 2', 0.3, 1.6, 0.4),

  warning: refused,
  douzhixingtishiyinxiao: refused,

  petpeiyang1: trained,
  qianghuachenggong: forged,
  jinglingshengji: petted,
  peiyangchenggong: ridden,
  qiannengtisheng: studied,
  petpeiyang2: broken,
  tupochenggong: broken,
  levelup: broken,
  zhanduishengji: risen,
  jinjiechenggong: tempered,
  jinglianchenggong: purified,
  xingxing: star,
  shierxingzuodianliang: star,
  zhuangbeichuandai: dressed,
  huodewupin1: learnt,

  huodewupin2: claimed,
  lingqujiangli: claimed,
  reward: claimed,
  trip: claimed,
  zhandoushenglihuodejiangliyinxiao: claimed,
  coins: paid,

  kaiqifubenzhangjie: door,
  lunpanchoujiang: door,
  dianjitansuo: dressed,
  lock: bolt,
  stopturn: ticking,
  shuzitishengyinxiao: ticking,
  fenjie: melted,

  danchour: plain,
  '10lianr': plain,
  danchous: fine,
  zhaomuchonggongyinxiao: fine,
  danchouss: rare,
  '10lians': rare,
  getpet: rare,
  zhaomuhuodezijiangyinxiao: legendary,

  zhengzhananniuyinxiao: callToArms,
  dailyfight: callToArms,
  guildbossfight: callToArms,
  zhandoushengli: victory,
  zhangjietongguanyinxiao: chapter,
  zhandoushibai: defeat,
};
