/** A foe's part in a stage: the plans below say when each part comes. A `runner` crosses the screen in a line. */
type Who = 'plain' | 'quick' | 'lesson' | 'runner' | 'elite';
/** `near` the hero, `around` the screen, on a third of that (`behind`), from its sides, top and bottom, or all four. */
export type Where = 'near' | 'around' | 'behind' | 'sides' | 'ends' | 'cross';

/**
 * Who comes between two seconds. `worth`: how much a second, counted in small foes; for elites their number. They come
 * in groups of `group`, and a `tide` is announced.
 */
export type Line = readonly [who: Who, from: number, to: number, worth: number, group: number, where: Where, tide?: 1];

/** Each plan has three waves, always stronger, with a pause before 55 s, before 110 s, and before the boss. */
export const plans = {
  /** More and more foes from all sides. */
  tides: [
    ['plain', 0, 0, 9, 1, 'near'],
    ['plain', 1, 26, 1.6, 1, 'around'],
    ['quick', 14, 47, 1, 3, 'around'],
    ['plain', 26, 47, 1.6, 1, 'around'],
    ['lesson', 34, 46, 0.9, 1, 'around'],
    ['plain', 56, 60, 13, 12, 'behind', 1],
    ['quick', 62, 104, 1.9, 3, 'around'],
    ['plain', 62, 104, 2, 2, 'around'],
    ['lesson', 68, 100, 1.4, 2, 'around'],
    ['elite', 80, 80, 1, 1, 'around'],
    ['quick', 108, 113, 15, 14, 'around', 1],
    ['plain', 116, 164, 2.9, 2, 'around'],
    ['quick', 116, 164, 2.4, 4, 'around'],
    ['lesson', 122, 162, 2, 2, 'around'],
    ['elite', 138, 138, 1, 1, 'around'],
  ],
  /** Large groups surround the hero. */
  rings: [
    ['plain', 0, 0, 9, 1, 'near'],
    ['plain', 1, 28, 1.8, 6, 'around'],
    ['quick', 16, 46, 1.2, 6, 'around'],
    ['plain', 28, 46, 1.5, 8, 'around'],
    ['quick', 55, 58, 17, 24, 'around', 1],
    ['plain', 61, 104, 2.4, 10, 'around'],
    ['lesson', 64, 100, 1.6, 3, 'around'],
    ['quick', 68, 100, 1.6, 8, 'behind'],
    ['elite', 84, 84, 1, 1, 'around'],
    ['plain', 108, 112, 18, 36, 'around', 1],
    ['plain', 116, 164, 2.8, 12, 'around'],
    ['quick', 116, 164, 2.5, 12, 'around'],
    ['lesson', 120, 162, 2.2, 4, 'around'],
    ['elite', 140, 140, 1, 1, 'around'],
  ],
  /** Foes cross the screen in lines. */
  passes: [
    ['plain', 0, 0, 9, 1, 'near'],
    ['plain', 1, 46, 1.7, 1, 'around'],
    ['runner', 18, 46, 1, 5, 'sides'],
    ['quick', 30, 46, 1.2, 2, 'around'],
    ['runner', 55, 60, 7, 10, 'sides', 1],
    ['plain', 61, 102, 2.3, 2, 'around'],
    ['quick', 62, 102, 1.6, 2, 'around'],
    ['runner', 66, 102, 1.3, 8, 'ends'],
    ['elite', 82, 82, 1, 1, 'around'],
    ['runner', 111, 117, 9, 12, 'cross', 1],
    ['plain', 118, 164, 3, 2, 'around'],
    ['quick', 118, 164, 1.6, 3, 'around'],
    ['lesson', 120, 160, 1.7, 2, 'around'],
    ['runner', 122, 162, 1.5, 10, 'cross'],
    ['elite', 142, 142, 1, 1, 'around'],
  ],
  /** Some strike from a distance, behind a crowd of others. */
  volleys: [
    ['plain', 0, 0, 9, 1, 'near'],
    ['plain', 1, 46, 1.9, 1, 'around'],
    ['lesson', 16, 46, 0.9, 2, 'behind'],
    ['quick', 30, 47, 1.2, 3, 'around'],
    ['plain', 56, 60, 13, 14, 'around', 1],
    ['lesson', 63, 100, 1.8, 3, 'behind'],
    ['plain', 62, 102, 2.7, 2, 'around'],
    ['elite', 78, 78, 1, 1, 'around'],
    ['lesson', 112, 116, 8, 8, 'behind', 1],
    ['plain', 113, 117, 10, 14, 'around'],
    ['plain', 118, 164, 3.4, 3, 'around'],
    ['quick', 118, 164, 2, 4, 'around'],
    ['lesson', 122, 160, 1.9, 3, 'behind'],
    ['elite', 136, 136, 1, 1, 'around'],
    ['elite', 152, 152, 1, 1, 'around'],
  ],
  /** Groups of quick foes, and many elites. */
  hunts: [
    ['plain', 0, 0, 9, 1, 'near'],
    ['quick', 2, 24, 1.2, 4, 'around'],
    ['plain', 12, 46, 1.6, 2, 'around'],
    ['elite', 34, 34, 1, 1, 'around'],
    ['quick', 55, 59, 12, 16, 'behind', 1],
    ['quick', 62, 102, 2.3, 5, 'behind'],
    ['plain', 62, 102, 2, 2, 'around'],
    ['lesson', 70, 100, 1.3, 2, 'around'],
    ['elite', 74, 74, 1, 1, 'around'],
    ['elite', 96, 96, 1, 1, 'around'],
    ['quick', 112, 117, 15, 20, 'around', 1],
    ['quick', 119, 164, 2.9, 5, 'behind'],
    ['plain', 119, 164, 2.4, 3, 'around'],
    ['lesson', 122, 160, 1.8, 2, 'around'],
    ['elite', 132, 132, 1, 1, 'around'],
    ['elite', 150, 150, 1, 1, 'around'],
  ],
} satisfies Record<string, readonly Line[]>;

/** One minute for a hero who has learnt all his skills: more and more foes, without a pause. */
export const march: readonly Line[] = [
  ['plain', 0, 0, 14, 1, 'near'],
  ['plain', 1, 56, 3.6, 4, 'around'],
  ['quick', 5, 56, 3, 6, 'around'],
  ['lesson', 10, 54, 2.4, 3, 'behind'],
  ['elite', 14, 14, 1, 1, 'around'],
  ['quick', 24, 28, 14, 20, 'around', 1],
  ['runner', 26, 54, 1.6, 8, 'cross'],
  ['elite', 32, 32, 2, 2, 'around'],
  ['plain', 42, 46, 17, 24, 'around', 1],
  ['elite', 48, 48, 3, 3, 'around'],
];

/** The chapter's boss ends the stage, with half of what he can do or with all of it. */
export const [HALF, WHOLE] = ['half', 'whole'] as const;

/** After a chapter's ten stages comes one for three players: like stage `like`, but the chapter's boss ends it. */
export const TOGETHER = { map: 11, like: 8 };

/** A stage: its plan, the numbers of its foes, and who ends it. */
export type Stage = readonly [
  plan: keyof typeof plans,
  plain: number,
  quick: number,
  lesson: number,
  runner: number,
  elite: number,
  leader: number | typeof HALF | typeof WHOLE,
];

/** Ten stages for each chapter; from the sixth on they come again, in other places and with other bosses. */
export const chapters: readonly (readonly Stage[])[] = [
  [
    ['tides', 1, 2, 2, 1, 1, 1],
    ['tides', 1, 2, 3, 2, 2, 2],
    ['rings', 1, 3, 2, 3, 2, 3],
    ['tides', 1, 3, 2, 3, 3, 2],
    ['tides', 1, 3, 4, 3, 4, HALF],
    ['rings', 1, 3, 4, 3, 4, 4],
    ['hunts', 1, 2, 5, 3, 5, 5],
    ['volleys', 1, 2, 6, 2, 6, 6],
    ['hunts', 1, 2, 4, 3, 5, 4],
    ['rings', 1, 3, 6, 3, 4, WHOLE],
  ],
  [
    ['tides', 7, 3, 4, 3, 7, 7],
    ['hunts', 7, 8, 4, 8, 8, 8],
    ['volleys', 7, 3, 9, 3, 9, 9],
    ['rings', 7, 8, 10, 8, 10, 10],
    ['passes', 7, 8, 9, 11, 8, HALF],
    ['tides', 7, 10, 9, 11, 9, 9],
    ['hunts', 7, 8, 10, 11, 10, 8],
    ['volleys', 7, 8, 12, 11, 12, 12],
    ['passes', 7, 8, 12, 11, 9, 10],
    ['rings', 7, 8, 9, 11, 12, WHOLE],
  ],
  [
    ['tides', 13, 8, 9, 11, 13, 13],
    ['volleys', 13, 8, 15, 11, 15, 15],
    ['rings', 13, 15, 14, 11, 14, 14],
    ['hunts', 13, 8, 14, 11, 13, 13],
    ['tides', 13, 15, 16, 11, 16, HALF],
    ['volleys', 13, 8, 17, 11, 17, 17],
    ['passes', 13, 15, 14, 11, 16, 16],
    ['rings', 13, 8, 18, 11, 14, 17],
    ['hunts', 13, 8, 16, 11, 17, 16],
    ['volleys', 13, 15, 17, 11, 16, WHOLE],
  ],
  [
    ['tides', 19, 15, 16, 21, 19, 19],
    ['rings', 19, 8, 20, 21, 20, 20],
    ['passes', 19, 15, 20, 21, 20, 20],
    ['hunts', 19, 8, 20, 21, 19, 19],
    ['tides', 19, 15, 22, 21, 22, HALF],
    ['volleys', 19, 8, 22, 21, 20, 22],
    ['rings', 19, 15, 23, 21, 23, 19],
    ['passes', 19, 8, 22, 21, 22, 20],
    ['hunts', 19, 8, 23, 21, 20, 22],
    ['volleys', 19, 15, 22, 21, 22, WHOLE],
  ],
  [
    ['tides', 24, 8, 22, 25, 24, 24],
    ['passes', 24, 15, 23, 25, 24, 24],
    ['volleys', 24, 8, 26, 25, 26, 26],
    ['rings', 24, 15, 26, 25, 26, 26],
    ['hunts', 24, 27, 26, 25, 27, HALF],
    ['passes', 24, 8, 26, 25, 27, 27],
    ['tides', 24, 15, 28, 25, 28, 28],
    ['hunts', 24, 27, 26, 25, 28, 28],
    ['volleys', 24, 15, 28, 25, 27, 26],
    ['rings', 24, 27, 28, 25, 28, WHOLE],
  ],
];
