import { part } from '#engine/prefab';
import { arenabaseview } from '#modes/arena/arenabaseview';
import { pictures } from '#modes/duels/pictures';
import { rankedView } from '#modes/duels/rankedview';
import { goldButton, jadeButton } from '#ui/blocks';

export default () =>
  rankedView(
    'arenabaseview',
    part(arenabaseview),
    { ground: pictures.dusk, ranking: 'ranking_arena', foot: 100 },
    jadeButton('btn_rankaward', '奖励', { at: [-226, 0], width: 180 }),
    goldButton('btn_challenge', 116215, { at: [0, 0], width: 240 }),
    jadeButton('btn_shop', '商店', { at: [226, 0], width: 180 }),
  );
