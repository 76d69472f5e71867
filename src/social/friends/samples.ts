import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const friend = {
  ID: 11_900_002,
  name: '沈星河',
  lvl: 68,
  sex: 1,
  face: 3,
  frame: 20,
  power: 5_020_000,
  mapMaxID: 44,
  fashion: [192_003],
  heartbeat: 0,
  interval: 40,
};

export default {
  'prefab/friend/friendinfo': () => tipsmanager.instance.showPlayerInfo(friend),
} satisfies Samples;
