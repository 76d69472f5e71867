import { mountains } from '#art/land';
import { type Drawing, dice, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const width = 960;
const height = 900;
const [X, Y] = [640, 120];

/** The mountain that the realms lead up: two lit flanks and a dark one, in the mist of its feet. */
function peak(): string {
  const roll = dice(811);
  const flank = (x: number, y: number, steps: number) =>
    Array.from({ length: steps }, (_, i) => {
      const share = (i + 1) / steps;
      const rough = () => (roll() - 0.5) * 20;
      return `L${Math.round(X + (x - X) * share + rough())} ${Math.round(Y + (y - Y) * share ** 0.86 + rough())}`;
    });
  const [left, right] = [flank(-80, 760, 26), flank(1160, 720, 18)];
  const range = (seed: number, foot: number, rise: number) =>
    path(mountains({ seed, width, foot, height: rise, peaks: 5, slim: 1.8 }), 'fill="url(#far)"');
  const mist = (x: number, y: number, rx: number, ry: number, opacity: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#mist)" fill-opacity="${opacity}"/>`;
  const fold = ([x, y, dx, dy]: number[]) =>
    `M${x} ${y}${Array.from({ length: 7 }, () => `l${Math.round(dx / 7 + (roll() - 0.5) * 16)} ${Math.round(dy / 7)}`).join('')}`;
  const folds = [
    [570, 300, -150, 210],
    [630, 420, -90, 260],
    [700, 330, 120, 240],
    [420, 420, -130, 190],
    [670, 560, 30, 200],
  ];
  return (
    `<defs>${fall('rock', '#78b0ac', ['#3f7a83', 0.3], ['#24515f', 0.62], ['#173a49', 1])}` +
    `${fall('far', ['#5d979a', 0, 0.75], ['#3d7480', 1, 0.05])}${fall('shade', ['#0d2635', 0, 0.5], ['#0d2635', 1, 0.16])}` +
    `${fall('lit', ['#dff3e6', 0, 0.42], ['#dff3e6', 0.6, 0.06], ['#dff3e6', 1, 0])}` +
    `${glow('mist', 0.5, 0.5, 0.5, ['#cfe6da', 0, 0.55], ['#cfe6da', 0.5, 0.24], ['#cfe6da', 1, 0])}</defs>` +
    range(301, 640, 330) +
    mist(200, 520, 420, 70, 0.8) +
    path(`M${X} ${Y}${right.join('')}V${height}H-80${[...left].reverse().join('')}Z`, 'fill="url(#rock)"') +
    path(`M${X} ${Y}${right.join('')}V${height}H700L750 640L650 470L704 330L648 230Z`, 'fill="url(#shade)"') +
    path(`M${X} ${Y}L648 230L600 300L620 390L510 440L530 330L580 220Z`, 'fill="url(#lit)"') +
    path(
      folds.map(fold).join(''),
      'fill="none" stroke="#0f2a39" stroke-opacity=".2" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"',
    ) +
    mist(760, 420, 330, 44, 0.55) +
    mist(330, 560, 420, 56, 0.7) +
    mist(720, 690, 520, 70, 0.5)
  );
}

/** A bank of thunderclouds, lit from within. */
function storm(): string {
  const roll = dice(67);
  const bank = (y: number, reach: number, count: number, paint: string) =>
    Array.from({ length: count }, (_, i) => {
      const side = (2 * i) / (count - 1) - 1;
      const size = 58 - 26 * side ** 2 + 14 * roll();
      return `<ellipse cx="${Math.round(250 + side * reach)}" cy="${Math.round(y + 14 * side ** 2)}" rx="${Math.round(size * 1.25)}" ry="${Math.round(size * 0.78)}" ${paint}/>`;
    }).join('');
  return (
    `<defs>${fall('back', '#58658c', '#2a3454')}${fall('front', '#3c486c', ['#1c2440', 0.7], ['#141a30', 1])}` +
    `${glow('light', 0.5, 0.5, 0.5, ['#d9ceff', 0, 0.5], ['#b9a4ff', 0.5, 0.2], ['#b9a4ff', 1, 0])}</defs>` +
    bank(70, 170, 6, 'fill="url(#back)"') +
    '<ellipse cx="250" cy="96" rx="170" ry="62" fill="url(#light)"/>' +
    bank(112, 190, 8, 'fill="url(#front)"')
  );
}

/** A stepping stone on the way to the summit. */
const stone = (fill: string, line: string): Drawing => {
  const oval = (y: number, rx: number, ry: number, paint: string) =>
    `<ellipse cx="15" cy="${y}" rx="${rx}" ry="${ry}" ${paint}/>`;
  return {
    width: 30,
    height: 18,
    draw: () =>
      oval(10.5, 13, 6.5, 'fill="#0d1a24" fill-opacity=".45"') +
      oval(8, 12, 6, `fill="${fill}" stroke="${line}" stroke-width="2"`),
  };
};

/** The way of the realms. */
export const pictures = ownPictures('realm', {
  peak: { width, height, draw: peak },
  storm: { width: 500, height: 180, draw: storm },
  bolt: {
    width: 90,
    height: 190,
    draw: () => {
      const line = 'M58 6L34 64L54 70L24 126L42 132L12 184';
      const stroke = (width: number, colour: string) =>
        path(
          line,
          `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`,
        );
      return stroke(14, '#b9a4ff" stroke-opacity=".4') + stroke(5, '#fdf6ff');
    },
  },
  passed: stone('#ffe29a', '#9a5a1c'),
  ahead: stone('#86aab0', '#2c4d5a'),
});
