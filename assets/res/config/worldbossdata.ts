import { bossNo, WORLD, worldBoss } from './balance/bosses';
import { monsterID, Rank } from './balance/foes';
import { table } from './balance/table';

/** Who rises each day, when, and how long a fight lasts. */
export default table({ int: 'ID bossId', number: 'time', string: 'mapFile music name opentime' }, () => [
  {
    ...{ ID: 1, name: worldBoss.name, bossId: monsterID(bossNo(WORLD), Rank.LEADER) },
    ...{ mapFile: 'gather_map_worldboss', time: 90, music: 'superboss', opentime: '10:00:00-22:00:00' },
  },
]);
