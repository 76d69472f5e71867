import { BOSS, readFoe, teamAt } from './balance/formations';
import { numbered, table } from './balance/table';
import { chapters, landOf, roadLevel, stagesIn } from './balance/trialroad';

/** Who holds the last stage of a chapter of the trial road. */
export const teamIDs = (chapter: number) => [10 * chapter + 1, 10 * chapter + 2];

/** The people of a land, and when they have fallen its lord. */
export default table({ int: 'teamid monster1..6 attrlv1..6' }, () =>
  chapters.flatMap((chapter) => {
    const [level, land] = [roadLevel(chapter, stagesIn(chapter)), landOf(chapter)];
    const people = teamAt(level, land, chapter).map((id) => id && readFoe(id).petID);
    const lord = [0, 0, 0, 0, BOSS + land];
    return [people, lord].map((team, i) => ({
      teamid: teamIDs(chapter)[i],
      ...numbered('monster', team),
      ...numbered('attrlv', team, (pet) => pet && level),
    }));
  }),
);
