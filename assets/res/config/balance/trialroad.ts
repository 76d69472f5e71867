// The trial road: how long it is, and how strong the foes along it are.
import { range } from './table';

export const chapters = range(26);
export const stagesIn = (chapter: number) => (chapter <= 10 ? 5 : 10);
/** The level of a stage's foes; a hero who has just reached it beats them. */
export const roadLevel = (chapter: number, stage: number) => Math.floor(22 + 3.3 * chapter + 0.3 * stage);

const LANDS = 10;
/** The chapter of the main line in whose land it lies. */
export const landOf = (chapter: number) => 1 + ((chapter - 1) % LANDS);

/** Points for each won stage of the main line. They open chapters: 160 are reached with 2-4, 1200 with 10-10. */
export const STEP = 12;
