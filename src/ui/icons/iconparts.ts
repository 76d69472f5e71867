import type { Node } from '#engine/node';
import { label, node, type Place, sprite } from '#engine/prefab';
import { colour, nightText, thinOutline } from '#ui/blocks';
import { cornerBadge } from '#ui/icons/cornerbadge';

/** Small text that is readable on every picture. */
const note = (name: string, fontSize: number, place: Place) =>
  nightText(name, '', {
    fontSize,
    bold: true,
    outline: thinOutline,
    ...place,
  });

const row = (name: string, picture: string, count: number, step: number, y: number, scale: number): Node =>
  node(
    name,
    { at: [0, y] },
    ...Array.from({ length: count }, (_, i) =>
      sprite(`img_${i + 1}`, picture, { at: [(i - (count - 1) / 2) * step, 0], scale }),
    ),
  );

/** Parts that an icon can show. An icon builds a part when it first needs it. */
export const iconParts = {
  /** Camp of a hero, kind of an artifact. */
  type: () => sprite('img_type', 'ui/camp/1', { at: [-34, 34], scale: 0.62 }),
  fragment: () => sprite('img_fragement', 'ui/mark/fragment', { at: [32, 32], scale: 0.9 }),
  level: () => note('text_lv', 20, { at: [43, 34], anchor: [1, 0.5], size: [62, 26] }),
  /** Level of worn equipment; leaves the corner free for the slot's red point. */
  wornLevel: () => note('text_lv', 20, { at: [29, 34], anchor: [1, 0.5], size: [46, 26] }),
  grade: () => note('text_grade', 20, { at: [-41, 34], anchor: [0, 0.5], size: [30, 26] }),
  suit: () => note('text_suit', 20, { at: [-41, 11], anchor: [0, 0.5], size: [42, 26] }),
  stars: () => row('starnode', 'ui/star/5', 5, 16, -35, 0.4),
  advance: () => row('node_advance', 'ui/pip/1', 3, 16, -18, 0.75),
  faqiStars: () => row('faqiStar', 'ui/star/5', 6, 14.5, -35, 0.36),
  add: () => sprite('img_add', 'ui/mark/plus'),
  lock: () =>
    sprite(
      'img_lock',
      'ui/mask/cover',
      {},
      sprite('img', 'ui/mark/lock', { at: [0, 8], scale: 0.8 }),
      note('text_lock', 20, { at: [0, -29], size: [86, 26] }),
    ),
  lock1: () => sprite('img_lock1', 'ui/mask/cover', {}, sprite('img', 'ui/mark/lock', { scale: 0.7 })),
  taken: () => sprite('isGet', 'ui/mask/cover', {}, sprite('img', 'ui/mark/tick', { scale: 1.3 })),
  /** Level and realm of a hero, above the stars. */
  heroLevel: () => note('text_lv', 20, { at: [43, 34], anchor: [1, 0.5], size: [60, 26] }),
  heroGrade: () =>
    sprite('img_gradeFrame', 'ui/tag/5', { at: [28, 9], size: [34, 28] }, note('text_grade', 20, { size: [28, 26] })),
  nameFrame: () => sprite('img_frame', 'ui/pill/dark', { at: [0, -66], size: [124, 30] }),
  name: () => label('text_name', '', { at: [0, -66], size: [112, 26], color: colour.cream }),
  /** At the bottom, because badges are at the top. */
  beastLevel: () => note('text_lv', 20, { at: [43, -33], anchor: [1, 0.5], size: [70, 26] }),
  first: () => cornerBadge('showFrist', 'gold', 423006),
  onPos: () => cornerBadge('onPos', 'jade', 101131),
  canActive: () => cornerBadge('canActive', 'gold', 400290),
  /** What the object was turned into. */
  change: () =>
    sprite(
      'changeItem',
      'ui/pill/dark',
      { at: [0, 34], size: [88, 30] },
      sprite('icon', 'ui/mark/plus', { at: [-26, 0], size: [28, 28] }),
      note('label', 20, { at: [-10, 0], anchor: [0, 0.5], size: [50, 26] }),
    ),
  chance: () =>
    sprite('faqiprob', 'ui/pill/dark', { at: [0, -66], size: [112, 30] }, note('label', 20, { size: [100, 26] })),
};

export type IconPart = keyof typeof iconParts;
