import { clientdb } from '#data/tables/clientdb';

/** Grounds of the formation copy, by the elements of their bosses. */
const copied = ['map_fz_jin', 'map_fz_mu', 'map_fz_shui', 'map_fz_huo', 'map_fz_tu'];
const LANDS = 10;
/** The row of `background` in the first land; those of the others follow. */
const FIRST = 4101;

/** The ground in a chapter's land; later chapters lead through the same lands again. */
export const groundOf = (chapter: number): number => FIRST + ((chapter - 1) % LANDS);

/** The chapter in whose land a ground lies. */
export function landOfGround(ground: number): number {
  const { code = '' } = clientdb.instance.getData('background')?.[ground] ?? {};
  const at = copied.indexOf(code);
  return at < 0 ? Math.min(Number(/\d+$/.exec(code)) || 1, LANDS) : 6 + at;
}
