import { clientdb } from '#data/tables/clientdb';
import { foeTeam } from '#modes/formation/fight/teams';
import type { soldiercfg } from '#modes/formation/soldiercfg';

/** Teams of foes by their ids, slot by slot: `stationsOf(row, 'station#')`. Their tables load first. */
export function foeTeams(...teams: readonly (readonly number[])[]): Promise<soldiercfg[][]> {
  const db = clientdb.instance;
  const groups = new Set(teams.flat().flatMap((id) => (id ? Math.floor(id / 1_000_000) : [])));
  const rowOf = (id: number) => db.getMonsterDataById(id) as { petID: number; level: number } | undefined;
  return new Promise((done) =>
    db.addMonsterConfig([...groups], () => done(teams.map((stations) => foeTeam(stations, rowOf)))),
  );
}
