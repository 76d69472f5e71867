import { colours, type Drawing, disc, ink, path } from '#art/paint';

const line = (paint: string, width: number) =>
  `fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;

const shield = 'M20 3Q28 8 37 8Q38 30 20 43Q2 30 3 8Q12 8 20 3Z';

/** Signs of buffs on their owner, `state/<name>`, each with its own shape and colour; a foe is only 60 px large. */
export const states: Record<string, Drawing> = {
  flame: {
    width: 32,
    height: 46,
    draw: () =>
      path(
        'M15 2Q18 12 25 18Q32 27 28 37Q24 44 16 44Q7 44 4 37Q0 28 7 19Q10 25 13 24Q9 12 15 2Z',
        `fill="#f0602c" ${ink(3)}`,
      ) + path('M16 18Q23 27 21 35Q19 40 16 40Q11 40 10 34Q9 29 13 27Q16 25 16 18Z', 'fill="#ffd45e"'),
  },
  bubble: {
    width: 22,
    height: 22,
    draw: () => disc(11, 11, 8.5, `fill="#9be042" ${ink(3)}`) + disc(8, 8, 2.6, 'fill="#f1ffd0"'),
  },
  alarm: {
    width: 40,
    height: 64,
    draw: () => path('M8 5H32L26 40H14Z', `fill="#ffd45e" ${ink()}`) + disc(20, 52, 8, `fill="#ffd45e" ${ink()}`),
  },
  /** Around the feet. */
  rime: {
    width: 84,
    height: 38,
    draw: () =>
      path(
        'M3 24L14 17L18 8L26 14L36 3L44 13L56 5L60 15L72 12L81 24Q72 36 42 36Q12 36 3 24Z',
        `fill="#8fd3ff" fill-opacity=".85" stroke="#2f6ea3" stroke-width="3" stroke-linejoin="round"`,
      ) + path('M18 26L26 18L34 26L44 17L52 26L62 19L68 26', line('#f4fcff', 3)),
  },
  /** Around the whole figure. */
  ice: {
    width: 84,
    height: 78,
    draw: () =>
      path(
        'M6 74L3 52L13 33L20 42L27 14L40 3L50 20L58 11L66 38L74 30L81 54L78 74Q42 80 6 74Z',
        'fill="#bfe9ff" fill-opacity=".5" stroke="#3b86c0" stroke-width="3.5" stroke-linejoin="round"',
      ) +
      path('M13 33L17 62M27 14L31 44L20 42M40 3L43 36M66 38L60 66M74 30L70 58', line('#f4fcff', 2.5)) +
      path('M9 70L8 54L13 44L17 68Z', 'fill="#f4fcff" fill-opacity=".8"'),
  },
  star: {
    width: 26,
    height: 26,
    draw: () =>
      path('M13 2L16.4 9L24 10L18.5 15.4L20 23L13 19.4L6 23L7.5 15.4L2 10L9.6 9Z', `fill="#ffd94a" ${ink(2.6)}`),
  },
  swirl: {
    width: 46,
    height: 46,
    draw: () => {
      const turn = 'M23 24Q27 20 29 25Q29 32 21 32Q12 30 13 20Q17 9 28 11Q39 15 38 28Q35 40 22 41';
      return path(turn, line(colours.ink, 9.5)) + path(turn, line('#e58bff', 4.6));
    },
  },
  /** Broken armour. */
  crack: {
    width: 40,
    height: 46,
    draw: () =>
      path(shield, `fill="#b8c4cf" ${ink(3.4)}`) +
      path('M20 3Q28 8 37 8Q38 30 20 43L15 32L24 25L16 16Z', 'fill="#8494a3"') +
      path('M21 2L15 15L25 24L15 32L20 45', line('#c8452f', 4.6)),
  },
  vine: {
    width: 92,
    height: 54,
    draw: () => {
      const curl = 'M8 40Q22 12 38 28Q48 42 58 28Q68 10 84 34M16 44Q34 30 50 40Q66 46 78 42';
      return (
        path(curl, line(colours.ink, 10)) +
        path(curl, line('#3f9a3a', 5.5)) +
        path('M32 20Q28 6 40 6Q44 16 32 20ZM62 18Q62 4 74 8Q74 18 62 18Z', `fill="#a5dc55" ${ink(2.6)}`)
      );
    },
  },
  slabs: {
    width: 64,
    height: 38,
    draw: () =>
      path('M3 14L16 4L28 12L24 32L8 30ZM36 12L48 4L61 14L56 30L40 32Z', `fill="#a9a397" ${ink(3)}`) +
      path('M20 18L32 10L44 18L41 34L24 35Z', `fill="#c9c3b4" ${ink(3)}`) +
      path('M27 20L33 16', line('#f2eee2', 3)),
  },
  /** A bell of light over the hero. */
  bell: {
    width: 176,
    height: 190,
    draw: () =>
      path(
        'M88 6Q146 14 152 92Q155 136 170 158Q132 182 88 182Q44 182 6 158Q21 136 24 92Q30 14 88 6Z',
        'fill="#ffd45e" fill-opacity=".16" stroke="#ffe29a" stroke-width="5"',
      ) +
      path('M27 76Q88 98 149 76M22 118Q88 142 154 118', `${line('#ffe29a', 3)} stroke-opacity=".75"`) +
      path('M44 60Q50 26 80 18', `${line('#fffbe6', 7)} stroke-opacity=".8"`),
  },
  plus: {
    width: 30,
    height: 30,
    draw: () => path('M11 3H19V11H27V19H19V27H11V19H3V11H11Z', `fill="#8ff06a" ${ink(3)}`),
  },
  gust: {
    width: 96,
    height: 44,
    draw: () => path('M6 12H58Q76 12 74 4M2 24H78Q94 24 90 36M18 36H52', line('#eafff8', 5)),
  },
  /** Flies up from a fighter who is immune. */
  immune: {
    width: 44,
    height: 50,
    draw: () =>
      `<g transform="translate(2 2)">${path(shield, `fill="#f0b04a" ${ink(4)}`)}${path('M20 9Q26 12 31 12.500Q31 28 20 36Z', 'fill="#ffe29a"')}</g>`,
  },
  might: {
    width: 44,
    height: 50,
    draw: () =>
      path('M22 3L40 22H30V46H14V22H4Z', `fill="#ff7a4a" ${ink(4)}`) +
      path('M22 11L30 20H24V40H19V20H14Z', 'fill="#ffd0a0"'),
  },
  guard: {
    width: 44,
    height: 50,
    draw: () =>
      `<g transform="translate(2 2)">${path(shield, `fill="#4fa3e0" ${ink(4)}`)}${path('M20 9Q26 12 31 12.500Q31 28 20 36Z', 'fill="#bfe4ff"')}</g>`,
  },
};
