import { engine } from '#engine/engine';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { arenabaseview } from '#modes/arena/arenabaseview';
import { pictures } from '#modes/duels/pictures';
import { goldButton, jadeButton } from '#ui/blocks';
import { DOORS, TOP_BAR, topBar } from '#ui/views/topbar';

/** What the list leaves free of the screen's height. */
const REST = 380;

export default () =>
  node(
    'arenabaseview',
    { with: part(arenabaseview) },
    sprite('img_ground', pictures.dusk, { at: [0, 36] }),
    node(
      'node_list',
      { size: [648, engine.visible.height - REST], with: part(Widget, { to: 'screen', top: TOP_BAR + 12 }) },
      rankingList('ranking_arena', { height: engine.visible.height - REST }),
    ),
    node(
      'node_foot',
      { size: [720, 100], with: part(Widget, { to: 'screen', bottom: DOORS + 12 }) },
      jadeButton('btn_rankaward', '奖励', { at: [-226, 0], width: 180 }),
      goldButton('btn_challenge', 116215, { at: [0, 0], width: 240 }),
      jadeButton('btn_shop', '商店', { at: [226, 0], width: 180 }),
    ),
    topBar('top_bar'),
  );
