import { at, forms, LEVELS, type Skill } from '#assets/res/config/balance/skills';

/** What the record of an active skill is made from, for one form and level. */
export interface Growth {
  /** The value of this level, out of six. */
  at<T>(...levels: readonly [T, T, T, T, T, T]): T;
  /** It has the ability of the last level; the highest form gets that a level earlier. */
  isLast: boolean;
  /** Values of `balance/skills/` for this level. */
  size: number;
  foes: number;
  count: number;
  triggerTime: number;
}

/** The records of an active skill: four forms of six levels, the record's id being 10 × form + level. */
export function family<Prop extends object>(skill: Skill, record: (growth: Growth) => Prop) {
  return forms.flatMap((form, i) =>
    Array.from({ length: LEVELS }, (_, step) => {
      const level = step + 1;
      const isLast = level >= form.last;
      const triggerTime = at(skill.triggerTime, level);
      const count = at(skill.count, isLast ? LEVELS : level);
      const foes = at(skill.foes ?? 1, level);
      const size = form.size * at(skill.size, level);
      return {
        // A skill just picked fires almost at once.
        firstTiggerTime: 300,
        triggerTime,
        count,
        ...record({ at: (...levels) => levels[step], isLast, size, foes, count, triggerTime }),
        id: 10 * (i + 1) + level,
      };
    }),
  );
}

/** Evenly spaced angles for the bullets of a firing, and three between them for the owner's extra bullets. */
export const around = (count: number): number[] =>
  Array.from({ length: count + 3 }, (_, i) => (360 / count) * (i < count ? i : i + 0.5));
