import { FOUR, parts, rides } from './curves';
import { numbered, range } from './table';

/** Levels of mounts or wings: a row holds all that the level gives. */
export const levels = (experience: number, sets: (level: number) => number) =>
  range(rides.levels).map((level) =>
    level === 1
      ? { level }
      : {
          level,
          costId1: experience,
          costNum1: rides.experience(level),
          ...numbered('effectType', FOUR),
          ...numbered('effectValue', parts(sets(level))),
        },
  );

/** Their five points: attack, defence, life and recovery rise by the same rates, the first point by its own. */
export const points = (item: number, firstAttribute: number, first: (level: number) => number) =>
  [firstAttribute, 201, 301, 101, 1009].flatMap((effectType, i) =>
    range(rides.pointLevels, 0).map((level) => ({
      ID: 1000 + (rides.pointLevels + 1) * i + level,
      point: i + 1,
      isGrade: 1,
      lv: level,
      ...(level && { costItem1: item, costNum1: rides.pointItems(i + 1, level) }),
      effectType,
      effectValue: i ? rides.point(level) : first(level),
    })),
  );
