import { colours, type Drawing, ink, path } from '#art/paint';

const pot = (main: string, shade: string, lid: string, sign: string): Drawing => ({
  width: 76,
  height: 84,
  draw: () =>
    path('M24 22Q4 34 6 54Q10 80 38 80Q66 80 70 54Q72 34 52 22Z', `fill="${shade}" ${ink(4.5)}`) +
    path('M29 25Q14 38 17 55Q22 73 42 73Q62 70 65 52Q65 37 50 25Z', `fill="${main}"`) +
    path(
      'M22 36Q16 46 20 56',
      'fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="5" stroke-linecap="round"',
    ) +
    path('M18 24Q20 14 26 12Q24 5 38 5Q52 5 50 12Q56 14 58 24Q38 31 18 24Z', `fill="${lid}" ${ink(4.5)}`) +
    path('M22 21Q38 27 54 21', `fill="none" stroke="${colours.gold}" stroke-width="4" stroke-linecap="round"`) +
    sign,
});

/** Jars that heroes break, `jar/<name>`, and the piece that flies off them. */
export const jars: Record<string, Drawing> = {
  gourd: pot(
    '#8a5cc4',
    '#5b3590',
    '#c8452f',
    path(
      'M41 38Q47 38 47 44Q47 47 45 49Q53 53 51 61Q48 68 41 68Q34 68 31 61Q29 53 37 49Q35 47 35 44Q35 38 41 38Z',
      `fill="#ffe29a" ${ink(3)}`,
    ),
  ),
  food: pot(
    '#d98c4a',
    '#a05a26',
    '#fbf4e3',
    path('M33 40H50V66H33Z', `fill="#c8452f" ${ink(3)}`) +
      path('M37 46H46M41.500 46V60M37 53H46M37 60H46', 'fill="none" stroke="#ffe29a" stroke-width="3"'),
  ),
  shard: {
    width: 26,
    height: 24,
    draw: () => path('M3 6L17 2L24 14L10 22Z', `fill="#fff" ${ink(3.5)}`),
  },
};
