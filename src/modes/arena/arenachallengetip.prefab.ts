import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { arenachallengetip } from '#modes/arena/arenachallengetip';
import { pictures } from '#modes/duels/pictures';
import { rivalStage } from '#modes/duels/rivalstage';
import { colour, heading, iconButton, smallJadeButton } from '#ui/blocks';
import { triesLeft } from '#ui/tries/triesleft';

export default () =>
  node(
    'arenachallengetip',
    { with: part(arenachallengetip) },
    sprite('img_ground', pictures.dusk, { at: [0, 36] }),
    rivalStage('rivals_all'),
    node(
      'node_tries',
      { size: [720, 92], with: part(Widget, { to: 'screen', bottom: 0 }) },
      sprite('', 'ui/panel/dark', { at: [0, -14], size: [724, 122] }),
      triesLeft('tries_free', 148005, { at: [-212, 4] }),
      smallJadeButton('btn_refresh', '刷新', { at: [256, 4], width: 168 }),
    ),
    node(
      'node_head',
      { size: [720, 90], with: part(Widget, { to: 'screen', top: 20 }) },
      sprite('', 'ui/title/line', { at: [20, 0], size: [560, 40] }),
      heading('text_own', '', { at: [20, 0], fontSize: 54, color: colour.straw }),
      iconButton('btn_return', 'ui/button/back', { at: [-308, 0] }),
    ),
  );
