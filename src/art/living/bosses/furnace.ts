import { eyes } from '../face';
import type { Figure } from '../figure';
import { at, filled, flat, line, oval, part, shade } from '../pens';

export const furnace: Figure = {
  name: '丹炉老怪',
  plan: 'hopper',
  coat: ['#b98245', '#ffd45e', '#5fa08c'],
  rage: 0x86b4ff,
  joints: { body: [4, -50], crown: [4, -196] },
  draw([main, pale, gem]) {
    const flame = (x: number, y: number, scale: number, colour: string, width = 7) => {
      const d =
        'M0 0Q-44 -10 -40 -56Q-38 -76 -24 -88Q-22 -70 -12 -66Q-10 -100 14 -124Q14 -92 30 -82Q36 -92 34 -104Q54 -76 46 -40Q38 -4 0 0Z';
      return at(x, y, part(d, colour, { width, dark: shade(colour, 0.2) }), scale);
    };
    const waves = [-118, -82, -46, -10, 26, 62, 98].map((x) => `M${x} -190h18v8h-10`).join('');
    return {
      crown: [
        flame(-52, -200, 0.9, '#f2713a'),
        flame(62, -200, 0.9, '#f2713a'),
        flame(4, -198, 1.25, '#ff8f3a'),
        flame(6, -200, 0.72, '#ffe07a', 0),
      ],
      feet: [
        part('M-92 -100H-50L-58 -20Q-56 0 -66 0H-100Q-112 -4 -100 -24Z', main),
        part('M54 -100H98L106 -24Q116 -4 104 0H70Q60 0 62 -20Z', main),
        part('M-18 -70H26L22 -12Q24 0 14 0H-8Q-18 0 -14 -12Z', shade(main, 0.3)),
      ],
      body: [
        part('M-120 -236Q-120 -248 -108 -248H-80Q-68 -248 -68 -236V-190H-86V-230H-102V-190H-120Z', main),
        part('M76 -190V-236Q76 -248 88 -248H116Q128 -248 128 -236V-190H110V-230H94V-190Z', main),
        part('M-118 -186Q-134 -60 4 -54Q142 -60 126 -186Z', main, {
          dx: 16,
          marks: [flat('M-140 -92Q4 -44 150 -92V-40H-140Z', gem), line('M-130 -96Q4 -48 140 -96')],
        }),
        part('M-130 -204H138V-176H-130Z', main, { marks: [line(waves, shade(main, 0.6), 4.5)] }),
        flat(oval(6, -122, 84, 44), '#000000', 0.13),
        eyes(6, -138, { radius: 26, gap: 84, white: pale, browWidth: 15, brow: '#5a3a1c' }),
        filled('M-44 -98Q6 -84 58 -98Q50 -56 6 -56Q-36 -56 -44 -98Z', '#ff8f3a', 7),
        flat('M-26 -88Q6 -80 38 -88Q30 -64 6 -64Q-18 -64 -26 -88Z', '#ffe89a'),
        filled('M-32 -96L-24 -76L-14 -92ZM26 -92L36 -76L46 -96Z', '#fff6e2', 4.5),
        filled(oval(-100, -128, 10) + oval(110, -128, 10), gem, 5),
      ],
    };
  },
};
