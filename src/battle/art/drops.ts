import { colours, type Drawing, disc, ink, path } from '#art/paint';

/** A drop of battle experience. */
const orb = (main: string, shade: string, size: number): Drawing => ({
  width: 56,
  height: 56,
  draw: () =>
    disc(28, 28, 27, `fill="${main}" fill-opacity=".22"`) +
    disc(28, 28, size, `fill="${shade}" ${ink()}`) +
    path(
      `M${28 - size + 3} 27Q28 ${28 - size - 2} ${28 + size - 3} 27Q${28 + size - 4} ${28 + size * 0.5} 28 ${28 + size * 0.35}Q${28 - size + 3} ${28 + size * 0.5} ${28 - size + 3} 27Z`,
      `fill="${main}"`,
    ) +
    disc(28 - size * 0.3, 28 - size * 0.35, size * 0.26, 'fill="#fff"'),
});

const drumstick = (size: number): Drawing => ({
  width: 72,
  height: 72,
  draw: () =>
    `<g transform="translate(36 36) scale(${size}) translate(-36 -36)">` +
    path('M44 44L58 58Q54 60 56 64Q62 68 66 61Q72 57 65 52Q61 50 60 54L46 40Z', `fill="#fff6e2" ${ink()}`) +
    path('M10 26Q12 6 32 8Q56 12 54 34Q50 54 32 52Q8 48 10 26Z', `fill="#a8561f" ${ink()}`) +
    path('M15 24Q18 11 32 12Q48 14 50 28Q40 44 26 40Q14 36 15 24Z', 'fill="#e08a36"') +
    path('M20 22Q23 16 30 17', 'fill="none" stroke="#ffe2a8" stroke-width="5" stroke-linecap="round"') +
    '</g>',
});

/** A strip of paper with a sign that strengthens. */
const charm = (colour: string, sign: string): Drawing => ({
  width: 72,
  height: 72,
  draw: () =>
    path('M18 8H54V64L36 58L18 64Z', `fill="${colour}" ${ink()}`) +
    path(sign, `fill="none" stroke="${colours.cream}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"`),
});

/** Pictures of drops, by `code1` of their row in `fightitem`. */
export const drops: Record<string, Drawing> = {
  fightitem_jingyan01: orb('#5ff0c6', '#2a9c86', 11),
  fightitem_jingyan02: orb('#79cbff', '#3377b8', 13),
  fightitem_jingyan03: orb('#cfa6ff', '#7b4bc0', 15),
  fightitem_jingyan04: orb('#ffe07a', '#d98a26', 17),
  fightitem_jingyan05: orb('#ff9a80', '#c2402c', 19),
  fightitem_kaoji03: drumstick(0.78),
  fightitem_kaoji02: drumstick(0.9),
  fightitem_kaoji01: drumstick(1),
  fightitem_tianshu: {
    width: 72,
    height: 72,
    draw: () =>
      path('M8 18Q22 10 36 18Q50 10 64 18V58Q50 50 36 58Q22 50 8 58Z', `fill="#fbf4e3" ${ink()}`) +
      path('M36 18V58', `fill="none" ${ink()}`) +
      path(
        'M15 27Q23 23 30 27M15 36Q23 32 30 36M15 45Q23 41 30 45M42 27Q49 23 57 27M42 36Q49 32 57 36',
        'fill="none" stroke="#c8452f" stroke-width="3.5" stroke-linecap="round"',
      ),
  },
  fightitem_zhadan: {
    width: 72,
    height: 72,
    draw: () =>
      disc(34, 42, 22, `fill="#33465a" ${ink()}`) +
      disc(27, 35, 6, 'fill="#8fa6bd"') +
      path('M46 25Q52 12 62 14', 'fill="none" stroke="#f0b04a" stroke-width="6" stroke-linecap="round"') +
      path('M62 4L65 12L72 14L65 17L62 25L59 17L52 14L59 12Z', 'fill="#ff7a3a"'),
  },
  fightitem_qiandai: {
    width: 64,
    height: 64,
    draw: () =>
      disc(32, 32, 22, `fill="#b9772a" ${ink()}`) +
      disc(33, 31, 17, 'fill="#ffd45e"') +
      path('M26 26H38V38H26Z', `fill="#b9772a" stroke="${colours.ink}" stroke-width="3"`),
  },
  fightitem_yuanbao: {
    width: 76,
    height: 64,
    draw: () =>
      path('M5 20Q12 34 24 28Q38 20 52 28Q64 34 71 20Q74 52 54 56H22Q2 52 5 20Z', `fill="#f2b233" ${ink()}`) +
      path('M23 30Q24 9 38 9Q52 9 53 30Q38 39 23 30Z', `fill="#ffe27a" ${ink()}`) +
      path('M12 34Q14 46 25 49', 'fill="none" stroke="#fff3c4" stroke-width="5" stroke-linecap="round"') +
      path('M31 19Q34 15 39 16', 'fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"'),
  },
  fightitem_002: charm('#8ff06a', 'M36 22V50M22 36H50'),
  fightitem_001: charm('#ff9a6a', 'M36 20V52M28 44H44M36 20L30 28M36 20L42 28'),
  fightitem_003: charm('#79cbff', 'M24 24H48V38Q46 50 36 54Q26 50 24 38Z'),
  fightitem_zijinhulu: {
    width: 72,
    height: 72,
    draw: () =>
      path(
        'M36 6V14M28 16Q36 8 44 16Q48 25 42 30Q60 38 54 54Q48 66 36 66Q24 66 18 54Q12 38 30 30Q24 25 28 16Z',
        `fill="#6a3fa8" ${ink()}`,
      ) +
      path('M32 17Q40 14 42 20Q42 28 34 28Q28 22 32 17ZM30 36Q48 36 48 50Q40 60 30 52Q24 42 30 36Z', 'fill="#a877e0"') +
      path('M25 31H47', 'stroke="#ffd45e" stroke-width="6" stroke-linecap="round"'),
  },
};
