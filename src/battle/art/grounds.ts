import { abyss } from './grounds/abyss';
import { autumn } from './grounds/autumn';
import { barrow } from './grounds/barrow';
import { ember } from './grounds/ember';
import { ferry } from './grounds/ferry';
import { frost } from './grounds/frost';
import type { Ground } from './grounds/ground';
import { isles } from './grounds/isles';
import { palace } from './grounds/palace';
import { storm } from './grounds/storm';
import { village } from './grounds/village';

/** By the place of the chapter, in their order. */
export const grounds: Record<string, Ground> = {
  ...{ village, autumn, frost, ember, barrow, isles, abyss, storm, ferry, palace },
};
