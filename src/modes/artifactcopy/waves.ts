import type { Row } from '#data/tables/tables';
import { stationsOf } from '#modes/formation/fight/teams';

/** The three teams of a floor, one after another. */
export const wavesOf = (stage: Row<'artifactmapdata'>): number[][] =>
  ['firstStation#', 'secondStation#', 'threeStation#'].map((columns) => stationsOf(stage, columns));
