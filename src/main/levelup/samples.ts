import { playerdata } from '#main/player/playerdata';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/tips/leveluptip': () => playerdata.instance.updateRoleData({ level: playerdata.instance.getLevel() + 2 }),
} satisfies Samples;
