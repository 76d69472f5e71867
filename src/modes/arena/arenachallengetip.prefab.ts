import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { arenachallengetip } from '#modes/arena/arenachallengetip';
import { arenaPlayer } from '#modes/arena/arenaplayercell';
import { pictures } from '#modes/arena/pictures';
import { colour, heading, iconButton, nightText, smallJadeButton } from '#ui/blocks';

export default () =>
  node(
    'arenachallengetip',
    { with: part(arenachallengetip) },
    sprite('img_ground', pictures.ground, { at: [0, 36] }),
    node(
      'node_above',
      {},
      arenaPlayer('player', 'above', [0, 112]),
      arenaPlayer('player', 'above', [-232, 76]),
      arenaPlayer('player', 'above', [232, 76]),
    ),
    node('node_below', {}, arenaPlayer('player', 'below', [-236, -366]), arenaPlayer('player', 'below', [236, -366])),
    sprite('', 'effect/pillar', { at: [0, -272], size: [230, 300], color: colour.straw, opacity: 60 }),
    arenaPlayer('player_self', 'own', [0, -392]),
    node(
      'node_tries',
      { size: [720, 92], with: part(Widget, { to: 'screen', bottom: 0 }) },
      sprite('', 'ui/panel/dark', { at: [0, -14], size: [724, 122] }),
      nightText('text_free', '', { at: [-326, 4], anchor: [0, 0.5], fontSize: 28, bold: true, color: colour.gain }),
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
