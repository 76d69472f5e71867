/** What a record of an active skill depends on. */
export interface Growth {
  /** The value of this level, out of six. */
  at<T>(...levels: readonly [T, T, T, T, T, T]): T;
  /** It does what only the last level does; the highest form comes to it a level earlier. */
  isLast: boolean;
  /** The higher forms are larger. */
  size: number;
}

const SIZE = [1, 1, 1.15, 1.15];
const LEVELS = 6;

/** The records of an active skill: four forms of six levels, the record's id being 10 × form + level. */
export function family<Prop extends object>(record: (growth: Growth) => Prop): (Prop & { id: number })[] {
  return SIZE.flatMap((size, i) =>
    Array.from({ length: LEVELS }, (_, level) => {
      const isLast = level === LEVELS - 1 || (i === SIZE.length - 1 && level === LEVELS - 2);
      // A pick is felt at once.
      return {
        firstTiggerTime: 300,
        ...record({ at: (...levels) => levels[level], isLast, size }),
        id: 10 * (i + 1) + level + 1,
      };
    }),
  );
}
