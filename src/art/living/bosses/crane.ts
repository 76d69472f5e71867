import { eyes } from '../face';
import type { Figure } from '../figure';
import { at, filled, flat, INK, leaf, line, oval, part, shade } from '../pens';

const SCARF = 'M-60 -130Q-150 -120 -138 -66Q-122 -30 -150 -6M72 -130Q160 -124 146 -70Q128 -34 158 -14';

export const crane: Figure = {
  name: '云阙鹤仙',
  plan: 'flyer',
  coat: ['#f6f8f4', '#34405e', '#e2513a'],
  rage: 0xffb08a,
  joints: { body: [6, -150], wing: [56, -150], farwing: [-44, -150], tail: [6, -80] },
  draw([main, pale, gem]) {
    const gold = '#f0b04a';
    const snow = { dark: '#b3c3d8' };
    const cloud = part(
      'M-34 8Q-50 8 -46 -8Q-42 -20 -28 -18Q-22 -36 -2 -34Q14 -34 20 -20Q36 -26 44 -12Q50 4 34 8Z',
      '#dcecf2',
      {
        dark: '#9fc0d2',
        width: 6,
        marks: [line('M-22 -4Q-22 -16 -10 -14Q-2 -10 -8 -4M10 -4Q12 -14 22 -10', '#8fb4c8', 4.5)],
      },
    );
    return {
      wing: [
        part(
          'M50 -186Q82 -268 176 -284Q164 -258 186 -240Q162 -232 172 -206Q148 -204 150 -178Q126 -180 122 -154Q100 -160 90 -136Q70 -142 50 -120Z',
          main,
          {
            ...snow,
            marks: [
              flat('M196 -300Q130 -250 136 -200Q112 -176 100 -130H196Z', pale),
              line('M64 -176Q96 -226 136 -242M64 -156Q92 -190 122 -206', shade(main, 0.3)),
            ],
          },
        ),
      ],
      tail: [
        line(SCARF, INK, 25),
        line(SCARF, '#3fb6a0', 12),
        line(SCARF, '#9fe6d2', 4),
        line('M-18 -70L-34 -26L-22 0M-34 -26L-44 -4M32 -70L46 -28L34 -2M46 -28L56 -6', INK, 14),
        line('M-18 -70L-34 -26L-22 0M-34 -26L-44 -4M32 -70L46 -28L34 -2M46 -28L56 -6', gem, 5.5),
      ],
      body: [
        leaf(-44, -76, 88, 20, 232, pale),
        leaf(-30, -70, 84, 20, 206, pale),
        part('M-70 -150Q-80 -54 6 -52Q92 -56 80 -150Z', main, {
          ...snow,
          marks: [line('M-40 -92q12 14 24 0M-6 -80q12 14 24 0M28 -92q12 14 24 0', shade(main, 0.25), 4.5)],
        }),
        part('M-78 -212Q-84 -300 4 -302Q92 -300 90 -212Q84 -146 6 -140Q-72 -146 -78 -212Z', main, {
          ...snow,
          marks: [
            flat('M-90 -190Q-40 -196 -30 -164Q6 -140 44 -164Q56 -196 100 -190V-120H-90Z', pale),
            flat('M-70 -262Q-30 -238 14 -262Q54 -238 86 -262V-320H-70Z', gem),
          ],
        }),
        eyes(14, -222, { radius: 22, gap: 72, white: '#ffe07a', browWidth: 11 }),
        part('M-2 -200Q40 -212 150 -160Q70 -154 6 -172Z', gold, { dx: 6, dy: -8 }),
        line('M10 -186Q70 -182 122 -166', shade(gold, 0.55), 4.5),
        part('M-22 -296Q-18 -322 -2 -322Q2 -340 12 -346Q22 -340 26 -322Q42 -322 44 -296Q12 -306 -22 -296Z', gold, {
          width: 6,
        }),
        filled(oval(12, -312, 8), '#7fe3cb', 4.5),
        at(-44, -118, cloud, 0.9),
        at(56, -118, cloud, 0.9),
        at(6, -104, cloud),
        filled(oval(6, -92, 15), '#7fe3cb', 5.5),
        flat(oval(11, -97, 4), '#fff'),
      ],
    };
  },
};
