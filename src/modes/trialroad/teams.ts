// Who waits at a stage: client and servers ask alike.
import type { Rows } from '#data/tables/rows';
import type { Find } from '#modes/formation/fight/fighters';
import { type Station, stationsOf } from '#modes/formation/fight/teams';

/** The teams of a stage, one after another. Most stages have a single one and name its foes themselves. */
export function getMonsterTeam(find: Find, stage: Rows['conditionmapdata']): Station[][] {
  if (stage.monstercount <= 1) return [stationsOf(stage, 'monster#')];
  const ids = stationsOf(stage, 'team#').slice(0, stage.monstercount);
  return ids.map((id) => {
    const team = find('multipleteam', id) ?? {};
    const strengths = stationsOf(team, 'attrlv#');
    return stationsOf(team, 'monster#').map((petID, i) => createMonsterFighterByBaseID(find, petID, strengths[i]));
  });
}

/** A row of `pet`, as strong as one of `multipleteamattribute` says. */
function createMonsterFighterByBaseID(find: Find, petID: number, attrID: number): Station {
  const row = find('multipleteamattribute', attrID);
  return petID && row ? { petID, level: row.level } : 0;
}
