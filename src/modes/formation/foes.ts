import { heroAt } from '#assets/res/config/balance/expected';
import { clientdb } from '#data/tables/clientdb';
import { foeTeam, type Station } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';

/** Teams of foes by their ids, slot by slot: `stationsOf(row, 'station#')`. Their tables load first. */
export function foeTeams(...teams: readonly (readonly Station[])[]): Promise<soldiercfg[][]> {
  const db = clientdb.instance;
  const groups = new Set(
    teams.flat().flatMap((one) => (typeof one === 'number' && one ? Math.floor(one / 1_000_000) : [])),
  );
  const monsterOf = (id: number) => db.getMonsterDataById(id) as { petID: number; level: number } | undefined;
  return new Promise((done) =>
    db.addMonsterConfig([...groups], () => done(teams.map((stations) => foeTeam(stations, monsterOf)))),
  );
}

type Foe = Pick<soldiercfg, 'petID'>;
export const rowOf = ({ petID }: Foe) => clientdb.instance.getData('pet')![petID];
/** The picture of his head. */
export const faceOf = (foe: Foe): string => `icon/headshot/${rowOf(foe)?.spineCode.split('/')[1]}`;

/** The strongest fighter of a side; of equals, the first. */
export function leaderOf(fighters: readonly soldiercfg[]): soldiercfg {
  const might = (one: soldiercfg) => 1000 * rowOf(one).quality + one.level;
  return fighters.reduce((best, one) => (might(one) > might(best) ? one : best));
}

/** The fight point of foes: that of a hero of their leader's level. */
export const powerOf = (foes: readonly soldiercfg[]): number => heroAt(leaderOf(foes).level).power;
