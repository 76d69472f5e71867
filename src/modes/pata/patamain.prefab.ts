import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { land } from '#main/landscape/landscape';
import { SCENES } from '#modes/pata/minigamemanager';
import { door, LARGE } from '#modes/pata/patadoor';
import { patamain } from '#modes/pata/patamain';
import { pictures, STOREY } from '#modes/pata/pictures';
import { DOORS, topBar } from '#ui/views/topbar';

const HIGH = STOREY * LARGE;

export default () =>
  node(
    'patamain',
    { with: part(patamain) },
    land('land_place', { at: [0, -400] }),
    node(
      'node_tower',
      { size: [720, 0], with: part(Widget, { to: 'screen', bottom: DOORS + 22 }) },
      sprite('', pictures.theirsTop, { at: [0, SCENES * HIGH], anchor: [0.5, 0.2], scale: LARGE }),
      node('node_doors', {}, ...Array.from({ length: SCENES }, (_, i) => door(`btn_${i + 1}`, (i + 0.5) * HIGH))),
    ),
    topBar('top_bar'),
  );
