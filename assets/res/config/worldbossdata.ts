import { bossNo, WORLD, worldBoss } from './balance/bosses';
import { monsterID, Rank } from './balance/foes';
import { table } from './balance/table';

/** The world boss: who he is, at which hours he comes every day, and how many seconds a fight lasts. */
export default table({ int: 'ID bossId', number: 'time', string: 'mapFile music name opentime' }, () => [
  {
    ...{ ID: 1, name: worldBoss.name, bossId: monsterID(bossNo(WORLD), Rank.LEADER) },
    ...{ mapFile: 'gather_map_worldboss', time: 90, music: 'superboss', opentime: '10:00:00-22:00:00' },
  },
]);
