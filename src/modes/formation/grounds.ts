/** Grounds of the formation copy, by the elements of their bosses. */
const copied = ['map_fz_jin', 'map_fz_mu', 'map_fz_shui', 'map_fz_huo', 'map_fz_tu'];
const LANDS = 10;

/** The chapter in whose land a ground lies, by its code in `background`. */
export function landOfGround(code: string): number {
  const at = copied.indexOf(code);
  return at < 0 ? Math.min(Number(/\d+$/.exec(code)) || 1, LANDS) : 6 + at;
}
