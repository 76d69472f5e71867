import { box, colours, type Drawing, disc, fall, glow, path, shadow } from '#art/paint';

type Look = [head: string, headDeep: string, rim: string, rimDeep: string, paper: string, paperDeep: string];

/** A card of the choice: the skill's picture is in the coloured arch, text on the paper below. */
const card = ([head, headDeep, rim, rimDeep, paper, paperDeep]: Look): Drawing => ({
  width: 240,
  height: 480,
  draw: () =>
    `<defs>${fall('paper', paper, paperDeep)}${glow('head', 0.5, 0.5, 0.62, head, headDeep)}${fall('rim', rim, rimDeep)}${glow('halo', 0.5, 0.5, 0.5, ['#fff', 0, 0.55], ['#fff', 1, 0])}` +
    '<clipPath id="in"><rect x="16" y="14" width="208" height="448" rx="16"/></clipPath></defs>' +
    shadow(12, 14, 216, 460, 22, 10, 0.5) +
    box(9, 7, 222, 464, 22, `fill="${colours.ink}"`) +
    box(11, 9, 218, 460, 20, 'fill="url(#rim)"') +
    box(16, 14, 208, 448, 16, 'fill="url(#paper)"') +
    '<g clip-path="url(#in)">' +
    path('M16 14H224V166Q120 198 16 166Z', 'fill="url(#head)"') +
    disc(120, 92, 96, 'fill="url(#halo)"') +
    path('M16 166Q120 198 224 166', `fill="none" stroke="${rimDeep}" stroke-width="7"`) +
    path('M16 165Q120 197 224 165', `fill="none" stroke="${rim}" stroke-width="3"`) +
    '</g>' +
    box(21, 19, 198, 438, 12, `fill="none" stroke="${rimDeep}" stroke-opacity=".35" stroke-width="1.5"`),
});

/** A medal for a school's letter. */
const school = (light: string, deep: string): Drawing => ({
  width: 48,
  height: 48,
  draw: () =>
    `<defs>${glow('medal', 0.4, 0.3, 0.8, light, deep)}</defs>` +
    disc(24, 25.5, 22, `fill="${colours.ink}" fill-opacity=".55"`) +
    disc(24, 24, 21, 'fill="url(#medal)" stroke="#fff3cf" stroke-width="3.5"'),
});

/** Pictures for the choice of skills, `pick/<name>`. */
export const pick: Record<string, Drawing> = {
  active: card(['#4fb8ac', '#1f5f68', '#d9fff4', '#2a7a78', '#fffdf6', '#f1e6cb']),
  passive: card(['#a98bd6', '#4f3a80', '#eadcff', '#6a4fa2', '#fffdf6', '#ece2d6']),
  last: card(['#ffd97a', '#b8551f', '#fff6cf', '#c7842a', '#fff6d6', '#fbd98c']),
  /** Metal, wood, water, fire, earth. */
  school1: school('#f7c766', '#b87718'),
  school2: school('#6cc07c', '#2c7a43'),
  school3: school('#6fb6f0', '#2b69a8'),
  school4: school('#f07d5c', '#b0361f'),
  school5: school('#c99a66', '#7c5130'),
};
