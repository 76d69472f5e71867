import { rolls, round } from '#art/lands/pens';
import { box, colours, disc, drift, fall, glow, ink, path } from '#art/paint';
import { addPictures, ownPictures } from '#art/picture';
import { terraceDrawing } from '#modes/formation/view/terrace';

addPictures(terraceDrawing);

const line = (paint: string, width: number, opacity = 1) =>
  `fill="none" stroke="${paint}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"`;

/** What stands around a battle of two sides. */
export const pictures = ownPictures('fight', {
  /** Behind portrait, name and life of the left side; the other one mirrors it. */
  side: {
    width: 332,
    height: 124,
    draw: () => {
      const plate = 'M62 10H300L326 56L304 110H62Z';
      return (
        `<defs>${drift('plate', ['#17324a', 0, 0.95], ['#17324a', 0.7, 0.82], ['#17324a', 1, 0.55])}${drift('rim', '#fff0bd', '#f0b04a', '#9a6a2c')}</defs>` +
        path(plate, 'fill="#0a1018" fill-opacity=".4" transform="translate(0 5)"') +
        path(plate, 'fill="url(#plate)" stroke="url(#rim)" stroke-width="3" stroke-linejoin="round"') +
        path('M68 17H296L317 56L299 103H68', line('#9fd0c8', 1.5, 0.35)) +
        disc(62, 62, 55, `fill="${colours.ink}"`) +
        disc(62, 60, 52, 'fill="url(#rim)"')
      );
    },
  },
  /** The number of the round. */
  round: {
    width: 104,
    height: 116,
    draw: () => {
      const shape = (inset: number) =>
        `M52 ${inset}L${100 - inset} ${28 + inset * 0.5}V${84 - inset * 0.5}L52 ${112 - inset}L${4 + inset} ${84 - inset * 0.5}V${28 + inset * 0.5}Z`;
      return (
        `<defs>${fall('rim', '#fff0bd', '#f0b04a', '#9a5a1c')}${glow('in', 0.5, 0.35, 0.7, '#2f6570', '#17324a')}</defs>` +
        path(shape(2), `fill="${colours.ink}" fill-opacity=".5" transform="translate(0 4)"`) +
        path(shape(3), `fill="url(#rim)" ${ink(4)}`) +
        path(shape(10), `fill="url(#in)" ${ink(3)}`)
      );
    },
  },
  /** A hollow for an instrument. */
  slot: {
    width: 92,
    height: 96,
    draw: () =>
      `<defs>${glow('hollow', 0.5, 0.6, 0.6, '#21465a', '#0f2232')}</defs>` +
      disc(46, 50, 43, 'fill="#0a1018" fill-opacity=".5"') +
      disc(46, 46, 42, `fill="url(#hollow)" ${ink(4)}`) +
      disc(46, 46, 38, line('#7fb8b4', 2, 0.45)),
  },
  /** The art's disc: an empty bowl, the rage that fills it, and the rim that lies over both. */
  bowl: {
    width: 184,
    height: 188,
    draw: () =>
      `<defs>${glow('bowl', 0.5, 0.3, 0.8, '#2c3566', '#141a38')}</defs>` +
      disc(92, 97, 88, 'fill="#0a1018" fill-opacity=".55"') +
      disc(92, 92, 86, `fill="url(#bowl)" ${ink()}`),
  },
  rage: {
    width: 148,
    height: 148,
    draw: () => {
      const surface = (y: number, high: number) => `M-10 ${y}Q22 ${y - high} 54 ${y}T118 ${y}T182 ${y}V170H-10Z`;
      return (
        `<defs>${fall('fire', '#ffe07a', ['#ff9a3a', 0.3], ['#d8452f', 0.75], ['#8c2038', 1])}<clipPath id="in">${disc(74, 74, 74, '')}</clipPath></defs>` +
        `<g clip-path="url(#in)">${path(surface(38, 12), 'fill="#ffb04a" fill-opacity=".55"')}${path(surface(44, -12), 'fill="url(#fire)"')}` +
        `${path('M-10 46Q22 58 54 46T118 46T182 46', line('#fff6c8', 5))}` +
        `${disc(40, 92, 6, 'fill="#ffe29a" fill-opacity=".7"')}${disc(108, 76, 5, 'fill="#ffe29a" fill-opacity=".7"')}${disc(94, 118, 8, 'fill="#ffe29a" fill-opacity=".45"')}</g>`
      );
    },
  },
  rim: {
    width: 184,
    height: 184,
    draw: () => {
      const studs = Array.from({ length: 8 }, (_, i) => {
        const angle = ((i + 0.5) / 8) * 2 * Math.PI;
        const [x, y] = [92 + 80 * Math.cos(angle), 92 + 80 * Math.sin(angle)].map((value) => +value.toFixed(1));
        return path(`M${x} ${y - 8}l8 8l-8 8l-8 -8Z`, `fill="#fff6d8" ${ink(2.5)}`);
      });
      return (
        `<defs>${fall('rim', '#fff0bd', '#f0b04a', '#9a5a1c')}</defs>` +
        disc(92, 92, 80, `fill="none" ${ink(17)}`) +
        disc(92, 92, 80, line('url(#rim)', 10)) +
        studs.join('') +
        path('M40 58Q58 30 92 26', line('#fff', 6, 0.55))
      );
    },
  },
  /** Over a foe who prepares a heavy blow. */
  warn: {
    width: 40,
    height: 64,
    draw: () => path('M8 5H32L26 40H14Z', `fill="#ffd45e" ${ink()}`) + disc(20, 52, 8, `fill="#ffd45e" ${ink()}`),
  },
  /** Says which instrument works at this moment. */
  call: {
    width: 200,
    height: 54,
    slice: [40, 10, 40, 10],
    draw: () => {
      const shape = 'M22 5H178L196 27L178 49H22L4 27Z';
      return (
        `<defs>${fall('call', '#d9553a', '#8c2a1f')}</defs>` +
        path(shape, 'fill="#0a1018" fill-opacity=".45" transform="translate(0 4)"') +
        path(shape, `fill="url(#call)" stroke="#ffe29a" stroke-width="3" stroke-linejoin="round"`)
      );
    },
  },
  /** A stroke of the broad brush that crosses the screen: face and name of an art lie on it. */
  stroke: {
    width: 1000,
    height: 330,
    draw: () => {
      const roll = rolls(19);
      const edge = (y: number, rough: number, way: 1 | -1) =>
        Array.from({ length: 41 }, (_, i) => {
          const x = way > 0 ? i * 25 : 1000 - i * 25;
          return `L${x} ${round(y + (roll() - 0.5) * rough + 12 * Math.sin(x / 130))}`;
        }).join('');
      const band = (top: number, low: number, rough: number) =>
        `M0 ${top}${edge(top, rough, 1)}${edge(low, rough, -1)}Z`;
      const rush = Array.from({ length: 46 }, () => {
        const [x, y, long] = [roll() * 980, 58 + roll() * 214, 60 + roll() * 260];
        return `M${round(x)} ${round(y)}h${round(long)}`;
      });
      return (
        `<defs>${drift('stroke', '#7d1f2a', ['#c8452f', 0.3], ['#f0a03a', 0.68], ['#ffe29a', 1])}</defs>` +
        path(band(16, 314, 15), `fill="${colours.ink}"`) +
        path(band(30, 300, 11), 'fill="#fff0bd"') +
        path(band(40, 290, 8), 'fill="url(#stroke)"') +
        path(rush.join(''), line('#fff6d8', 4, 0.34)) +
        path(rush.slice(0, 14).join(''), line('#7d1f2a', 9, 0.22))
      );
    },
  },
  /** A sword of light as high as the sky, its hilt below. */
  blade: {
    width: 300,
    height: 1100,
    draw: () => {
      const edge = 'M150 12L206 150L192 900H108L94 150Z';
      return (
        `<defs>${fall('blade', '#ffffff', ['#fff3c4', 0.5], ['#ffcf6a', 1])}${glow('halo', 0.5, 0.5, 0.5, ['#ffe29a', 0, 0.75], ['#f0a03a', 0.5, 0.3], ['#f0a03a', 1, 0])}</defs>` +
        '<ellipse cx="150" cy="520" rx="150" ry="580" fill="url(#halo)"/>' +
        path(edge, 'fill="url(#blade)" stroke="#f0a03a" stroke-width="10" stroke-linejoin="round"') +
        path('M150 12L94 150L108 900H150Z', 'fill="#fff" fill-opacity=".75"') +
        path('M150 120V880', line('#ffb84a', 7, 0.8)) +
        path(
          'M40 900Q90 868 150 900Q210 868 260 900L236 944Q190 930 150 948Q110 930 64 944Z',
          `fill="#f0b04a" ${ink(6)}`,
        ) +
        path('M62 904Q100 884 150 910Q200 884 238 904', line('#fff6d8', 7, 0.8)) +
        box(130, 944, 40, 116, 8, `fill="#c8452f" ${ink(6)}`) +
        path('M132 970L168 986M132 1000L168 1016', line('#ffe29a', 6)) +
        disc(150, 1068, 20, `fill="#7fe3cb" ${ink(6)}`)
      );
    },
  },
  /** The button that skips to the end: two chevrons and a bar. */
  skip: {
    width: 80,
    height: 60,
    draw: () =>
      box(2, 4, 76, 54, 18, 'fill="#0a141d"') +
      box(2, 2, 76, 52, 18, `fill="#24485a" ${ink(4)}`) +
      box(7, 7, 66, 42, 13, line('#7fb8b4', 2.5, 0.7)) +
      path(
        'M20 18L34 28L20 38ZM36 18L50 28L36 38Z',
        `fill="${colours.cream}" stroke="${colours.cream}" stroke-width="3" stroke-linejoin="round"`,
      ) +
      box(54, 17, 6, 22, 2, `fill="${colours.cream}"`),
  },
  /** Over a fighter who was hurt: the frame of his life bar. */
  life: {
    width: 100,
    height: 20,
    draw: () => box(2, 2, 96, 16, 8, `fill="#101c28" ${ink(3)}`),
  },
  blood: {
    width: 90,
    height: 10,
    draw: () => `<defs>${fall('blood', '#ff8a6a', '#c8362a')}</defs>${box(0, 0, 90, 10, 5, 'fill="url(#blood)"')}`,
  },
});
