import { armyOf, bossTeamAt, teamAt } from './balance/formations';
import { numbered, range, table } from './balance/table';

const CHAPTERS = 10;
/** Armies of each chapter's lands; those of the bosses follow. */
const PLAIN = 3 * CHAPTERS;

export default table({ int: 'ID monster1..6' }, () => [
  ...range(PLAIN).map((ID) => ({ ID, ...numbered('monster', armyOf(teamAt(1, 1 + (ID % CHAPTERS), ID))) })),
  ...range(CHAPTERS).map((chapter) => ({
    ID: PLAIN + chapter,
    ...numbered('monster', armyOf(bossTeamAt(1, chapter))),
  })),
]);
