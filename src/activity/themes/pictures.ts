import { ball, flat, INK, join, line, oval, part } from '#art/living/pens';
import { ownPictures } from '#art/picture';

const [PAPER, FADED] = ['#f8dfa6', '#d9a860'];

const peak = (x: number, y: number, size: number) =>
  part(`M${x - size} ${y}L${x} ${y - size * 1.5}L${x + size} ${y}Z`, '#7fb3a4', {
    width: 5,
    marks: [
      flat(
        `M${x - size} ${y - size * 0.95}L${x - 6} ${y - size * 0.8}L${x + 8} ${y - size}L${x + size} ${y - size * 0.8}V${y - size * 2}H${x - size}Z`,
        '#fffaf0',
      ),
    ],
  });

/** An old map, unrolled: over the river and round the peaks to the cross. */
export const pictures = ownPictures('themes', {
  map: {
    width: 420,
    height: 290,
    draw: () =>
      `<g transform="translate(210 146) rotate(-4) scale(.95)">${
        join(
          part('M-164 -112Q-60 -96 20 -110Q100 -122 164 -108L158 112Q80 98 0 112Q-90 122 -160 106Z', PAPER, {
            dark: FADED,
            marks: [
              line('M-180 20Q-110 -14 -70 30Q-30 76 20 52Q50 38 60 130', '#6fb9d8', 20),
              flat('M110 -130L180 -130V-60Q150 -90 110 -130ZM-180 60Q-150 90 -140 130H-180Z', FADED, 0.5),
            ],
          }),
          peak(-84, -22, 30),
          peak(-48, -14, 24),
          peak(66, 8, 26),
          line('M-126 72Q-60 84 -30 22Q-6 -50 50 -56Q86 -60 112 -34', INK, 11, '1 20'),
          line('M-126 72Q-60 84 -30 22Q-6 -50 50 -56Q86 -60 112 -34', '#d8452f', 6, '1 20'),
          line('M100 -22L134 14M134 -22L100 14', INK, 20),
          line('M100 -22L134 14M134 -22L100 14', '#e2503a', 10),
          part(
            'M-186 -120Q-186 -134 -172 -134H-160Q-146 -134 -146 -120V118Q-146 132 -160 132H-172Q-186 132 -186 118Z',
            '#c98a4d',
          ),
          part('M186 -124Q186 -138 172 -138H160Q146 -138 146 -124V114Q146 128 160 128H172Q186 128 186 114Z', '#c98a4d'),
          ...[-166, 166].flatMap((x) =>
            [-1, 1].map((end) => ball(x, end * 134 + (x > 0 ? -4 : 0), 12, 9, '#ffcf58', { width: 5, dx: 4, dy: -3 })),
          ),
          flat(oval(-172, -90, 3, 20) + oval(160, -90, 3, 20), '#f3c48c'),
        ).svg
      }</g>`,
  },
});
