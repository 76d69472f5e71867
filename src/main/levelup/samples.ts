import { clientdb } from '#data/tables/clientdb';
import { playerdata } from '#main/player/playerdata';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/tips/leveluptip': () => playerdata.instance.updateRoleData({ level: playerdata.instance.getLevel() + 2 }),
  'prefab/tips/unlocksystemtip': () =>
    tipsmanager.instance.showTip('prefab/tips/unlocksystemtip', clientdb.instance.rows('obtainway').slice(5, 7)),
} satisfies Samples;
