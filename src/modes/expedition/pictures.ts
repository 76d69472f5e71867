import { rolls, roof, round, stroke } from '#art/lands/pens';
import { box, type Drawing, disc, fall, glow, path } from '#art/paint';
import { ownPictures } from '#art/picture';

const [WIDTH, HEIGHT] = [960, 1480];

const fir: Drawing = {
  width: 130,
  height: 190,
  draw: () =>
    [0, 1, 2]
      .map((i) => {
        const [top, wide] = [6 + i * 44, 30 + i * 16];
        const foot = top + 78;
        return (
          path(`M65 ${top}L${65 + wide} ${foot}H${65 - wide}Z`, 'fill="#3f658c"') +
          path(
            `M65 ${top}L${65 + wide / 2} ${top + 39}L65 ${top + 52}L${round(65 - wide * 0.8)} ${foot - 5}Z`,
            'fill="#eaf5fd"',
          )
        );
      })
      .join(''),
};

/** What waits on the summit: red windows under dark roofs, and flags. */
const hall: Drawing = {
  width: 460,
  height: 420,
  draw: () => {
    const [x, foot] = [230, 400];
    const storey = (up: number, wide: number, high: number) =>
      box(x - wide / 2, foot - up - high, wide, high, 0, 'fill="#2c2747"') +
      [-0.3, 0, 0.3]
        .map((at) =>
          box(round(x + at * wide - 8), round(foot - up - high * 0.78), 16, round(high * 0.56), 2, 'fill="#ff7a4a"'),
        )
        .join('') +
      roof(x, foot - up - high, wide + 18, 34, '#1c1a36', '#6a5a94');
    const flag = (way: number) =>
      stroke(`M${x + way * 130} ${foot}V${foot - 120}`, '#1c1a36', 5) +
      path(
        `M${x + way * 130} ${foot - 118}h${way * 40}l${way * -10} 16l${way * 10} 16h${way * -40}Z`,
        'fill="#c8452f"',
      );
    return (
      `<defs>${glow('evil', 0.5, 0.5, 0.5, ['#ff6a4a', 0, 0.6], ['#a8386a', 0.5, 0.25], ['#a8386a', 1, 0])}</defs>` +
      disc(x, foot - 190, 210, 'fill="url(#evil)"') +
      flag(-1) +
      flag(1) +
      storey(0, 190, 52) +
      storey(84, 130, 44) +
      storey(158, 78, 36)
    );
  },
};

/** The road up a mountain of snow, in one piece; the foes are drawn in front of it. */
const slope: Drawing = {
  width: WIDTH,
  height: HEIGHT,
  draw: () => {
    const roll = rolls(5);
    const way = 'M480 10Q560 94 470 174T500 344T440 524T520 704T450 884T480 1114V1480';
    const drifts = Array.from({ length: 18 }, () => {
      const [x, y, wide] = [roll() * 900 + 30, 300 + roll() * 1000, 60 + roll() * 120];
      return `M${round(x - wide / 2)} ${round(y)}q${round(wide / 2)} ${round(-wide * 0.16)} ${round(wide)} 0`;
    });
    return (
      `<defs>${fall('snow', '#f6fbff', ['#d5e6f5', 0.22], ['#a9c7e3', 0.6], ['#7fa3c8', 1])}` +
      `${fall('side', ['#4f7aa8', 0, 0.5], ['#4f7aa8', 1, 0.14])}</defs>` +
      path(
        'M-20 1480V364Q90 234 190 244Q270 134 360 104Q420 14 480 0Q548 18 600 104Q700 144 760 234Q880 244 980 364V1480Z',
        'fill="url(#snow)"',
      ) +
      path(
        'M480 0Q548 18 600 104Q700 144 760 234Q880 244 980 364V1480H720Q800 804 660 604Q720 444 580 324Q620 184 530 104Z',
        'fill="url(#side)"',
      ) +
      stroke(drifts.join(''), '#ffffff', 6, 'stroke-opacity=".55"') +
      stroke(way, '#6d93bb', 74, 'stroke-opacity=".28"') +
      stroke(way, '#ffffff', 50, 'stroke-opacity=".5"')
    );
  },
};

/** The ledge on which the foes of a stage stand. */
const ledge = (light: string, deep: string): Drawing => ({
  width: 230,
  height: 96,
  draw: () =>
    `<defs>${fall('top', '#ffffff', light)}${fall('rock', deep, '#2f4f78')}</defs>` +
    path(
      'M10 42Q20 86 70 90H160Q210 86 220 42Z',
      'fill="url(#rock)" stroke="#14202c" stroke-width="5" stroke-linejoin="round"',
    ) +
    path(
      'M6 40Q10 12 115 12Q220 12 224 40Q224 58 206 54Q196 72 180 58Q160 78 142 60Q118 74 100 60Q80 78 62 58Q44 70 34 54Q8 60 6 40Z',
      'fill="url(#top)" stroke="#14202c" stroke-width="5" stroke-linejoin="round"',
    ),
});

export const pictures = ownPictures('expedition', {
  fir,
  hall,
  slope,
  ledge: ledge('#cfe4f6', '#5f86b0'),
  gold: ledge('#ffe7a8', '#b87a3a'),
});
