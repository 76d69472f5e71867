import { perRole } from '#server/base/role';

/** The newest cleared stages, chivalry points with the rewards taken for them, and the settings. */
export const progress = perRole(() => ({
  last: 0,
  lastElite: 0,
  ks: 0,
  ksr: [] as number[],
  setting: { ks: 0 },
}));
