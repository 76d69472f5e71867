import { lateModule } from '#art/outlines';
import type { Drawing } from '#art/paint';

const kit = lateModule(() => import('./figures'));
const SIZE = 96;
const MARGIN = 5;
/** "headshot_1003" is the boss of chapter 3. */
const BOSS = /^headshot_10(\d\d)$/;
const bosses = 'howler tree dragon furnace general crane tortoise drummer ferryman luwu'.split(' ');

/** Faces of beasts and all other living figures, for portraits and goods: `icon/animal/animal_001`. */
export function snoutDrawing(place: string): Drawing | undefined {
  const [, code] = /^(?:icon\/(?:animal|headshot)|ui\/fengshen)\/([a-z]+(?:_p?\d+)?)$/.exec(place) ?? [];
  return code ? { width: SIZE, height: SIZE, draw: () => snout(code, SIZE) } : undefined;
}

/** Head and breast of a creature on a square of this size. */
export function snout(name: string, size: number): string {
  const living = kit();
  if (!living) return '';
  const [, chapter] = BOSS.exec(name) ?? [];
  const code = chapter ? bosses[Number(chapter) - 1] : name;
  const { neck, crown, head, body } = living.partsOf(code);
  const shown = [neck, crown, body, head].filter(Boolean);
  const [left, top] = [0, 1].map((edge) => Math.min(...shown.map(({ box }) => box[edge])));
  const [right, bottom] = [2, 3].map((edge) => Math.max(...shown.map(({ box }) => box[edge])));
  const scale = (size - 2 * MARGIN) / Math.max(right - left, bottom - top);
  const [x, y] = [left + right, top + bottom].map((sum) => (size - scale * sum) / 2);
  return `<g transform="translate(${x} ${y}) scale(${scale})">${shown.map(({ svg }) => svg).join('')}</g>`;
}
