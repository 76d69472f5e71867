import { eyes } from '../face';
import type { Figure } from '../figure';
import { flat, INK, line, oval, part, shade, tube } from '../pens';

const SNAKE = '#8f7fc4';

/** A tortoise under the ice, with a snake as its tail. */
export const tortoise: Figure = {
  name: '玄冰老龟',
  plan: 'crawler',
  coat: ['#4f7399', '#bfe9fb', '#7fae8c'],
  rage: 0xb4e4ff,
  joints: { odd: [-10, -70], even: [-10, -70], body: [-10, -60], head: [60, -96], tail: [-110, -110] },
  draw([main, pale, gem]) {
    const ice = { dark: '#6aaed8' };
    const leg = (x: number, colour: string, y = 0) => [
      part(
        `M${x - 28} -96H${x + 28}L${x + 32} ${y - 12}Q${x + 32} ${y} ${x + 20} ${y}H${x - 22}Q${x - 34} ${y} ${x - 32} ${y - 12}Z`,
        colour,
      ),
      line(`M${x - 6} ${y - 3}v-10M${x + 10} ${y - 3}v-10`, INK, 4.5),
    ];
    const shell = shade(main, 0.45);
    return {
      odd: [...leg(44, shade(gem, 0.35), -8), ...leg(-98, gem)],
      even: [...leg(-54, shade(gem, 0.35), -8), ...leg(84, gem)],
      tail: [
        tube('M-90 -90Q-176 -96 -166 -160Q-160 -196 -134 -214', SNAKE, 24),
        part('M-170 -236Q-172 -282 -126 -284Q-74 -282 -66 -244Q-74 -210 -122 -208Q-166 -208 -170 -236Z', SNAKE),
        eyes(-120, -248, { radius: 12, gap: 36, white: '#ffe07a', browWidth: 7 }),
        line('M-138 -224Q-104 -216 -74 -232', INK, 4.5),
        line('M-70 -236Q-54 -234 -50 -222M-60 -234L-46 -240', '#c8452f', 4.5),
      ],
      body: [
        part('M-96 -196L-108 -262L-70 -236L-56 -316L-20 -254L8 -338L34 -252L70 -296L72 -222L104 -238L92 -176Z', pale, {
          ...ice,
          marks: [line('M-70 -236L-60 -190M-20 -254L-30 -200M34 -252L30 -200M72 -222L66 -190', '#6aaed8')],
        }),
        part('M-136 -92Q-138 -222 -6 -226Q126 -222 122 -92Q60 -66 -6 -66Q-76 -66 -136 -92Z', main, {
          dx: 16,
          marks: [
            line(
              'M-6 -230V-192M-44 -176L-6 -194L34 -176V-136L-6 -118L-44 -136ZM-44 -176L-90 -198M34 -176L82 -198M-44 -136L-100 -112M34 -136L90 -112M-6 -118V-90',
              shell,
              7,
            ),
            flat('M-70 -240Q-20 -206 20 -214Q80 -200 120 -216V-250H-70Z', pale, 0.85),
          ],
        }),
        part('M-146 -104Q-6 -58 132 -104L128 -74Q-6 -34 -142 -74Z', pale, {
          ...ice,
          marks: [line('M-96 -96V-50M-50 -84V-40M-6 -80V-40M40 -84V-40M86 -94V-50', '#6aaed8')],
        }),
      ],
      head: [
        part('M30 -120Q26 -186 92 -188Q158 -186 156 -118Q154 -62 94 -58Q34 -62 30 -120Z', gem, {
          marks: [flat(oval(60, -166, 9, 6) + oval(84, -174, 7, 5), shade(gem, 0.3))],
        }),
        eyes(98, -126, { radius: 20, gap: 62, white: '#eafcff' }),
        part(
          'M44 -148Q66 -164 92 -138L86 -124Q64 -140 40 -132ZM108 -138Q132 -164 156 -148L158 -132Q134 -140 112 -124Z',
          '#f4fbff',
          {
            width: 5.5,
            dx: 4,
            dy: -4,
          },
        ),
        line('M66 -88Q98 -76 134 -92', INK, 6),
        part('M62 -78Q98 -66 136 -80Q132 -50 120 -44Q116 -22 100 -10Q86 -24 82 -42Q66 -52 62 -78Z', '#f4fbff', {
          ...ice,
          width: 6,
        }),
      ],
    };
  },
};
