// Pictures at the left of a row of rewards that show what the row is about.
import type { Node } from '#engine/node';
import { label, node, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';

/** The reward is taken, can be taken now, or can't be taken yet. */
export type Look = 'taken' | 'ready' | 'waits';
export type Lead = (look: Look) => Node;

/** Returns the same function for the same values, so that a row can see that its picture hasn't changed. */
export function leadOf<Values extends (string | number | undefined)[]>(
  build: (look: Look, ...values: Values) => Node,
): (...values: Values) => Lead {
  const made = new Map<string, Lead>();
  return (...values) => {
    const key = values.join();
    const lead = made.get(key) ?? ((look) => build(look, ...values));
    made.set(key, lead);
    return lead;
  };
}

const bold = (text: string, x: number, y: number, width: number, fontSize: number, color: number) =>
  label('', text, { at: [x, y], size: [width, fontSize * 1.3], fontSize, bold: true, color });

/** A day or a level: `leaf('登录', 3, '天')`. */
export const leaf = leadOf((look, above: string, count: number, below: string | undefined = '') =>
  sprite(
    '',
    `ui/leaf/${{ taken: 'grey', ready: 'red', waits: 'jade' }[look]}`,
    {},
    bold(above, 0, 28, 80, 20, 0xffffff),
    bold(String(count), below ? -10 : 0, -18, below ? 52 : 76, count < 100 ? 50 : 38, colour.brown),
    bold(below, 22, -25, 24, 21, 0x8a6a44),
  ),
);

/** For a mission, with what it gives below: `emblem('icon/crossed-swords', 4, '活跃+10')`. */
export const emblem = leadOf((_, picture: string, quality: number, foot: string | undefined = '') =>
  node(
    '',
    {},
    sprite('', `ui/disc/${quality}`, { at: [0, foot ? 8 : 0], size: [92, 92] }),
    sprite('', picture, { at: [0, foot ? 9 : 1], size: [66, 66] }),
    ...(foot ? [sprite('', 'ui/tag/5', { at: [0, -42], size: [98, 32] }, bold(foot, 0, 0, 90, 19, 0xffffff))] : []),
  ),
);

/** Colours of a pack's light and of its box, by quality. */
const PACKS = [
  [0xd8c8a4, 'amber'],
  [0x8fd6a0, 'jade'],
  [0x7ab8f2, 'blue'],
  [0xbd93ef, 'purple'],
  [0xffc06a, 'gold'],
  [0xff8a50, 'red'],
] as const;

/** A pack of goods; higher qualities have more light. */
export const present = leadOf((_, quality: number | undefined = 1) => {
  const [color, tint] = PACKS[Math.min(Math.max(quality, 1), PACKS.length) - 1];
  return node(
    '',
    {},
    sprite('', 'effect/glow', { size: [132, 132], color, opacity: 230 }),
    ...(quality > 4 ? [sprite('', 'effect/rays', { size: [124, 124], color })] : []),
    sprite('', `icon/skill/present@${tint}`, { size: [102, 102] }),
  );
});
