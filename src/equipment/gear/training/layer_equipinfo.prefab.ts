import { column, scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { gearFacts } from '#equipment/gear/training/gearfacts';
import { layer_equipinfo } from '#equipment/gear/training/layer_equipinfo';
import { pieceStage } from '#equipment/gear/training/piecestage';

const side = (name: string, x: number) => column(name, { at: [x, 0], anchor: [0.5, 1], size: [296, 0], spacingY: 14 });

export default () =>
  node(
    'layer_equipinfo',
    { with: part(layer_equipinfo) },
    pieceStage(gearFacts('facts_piece')),
    scroll(
      'lv_facts',
      { at: [0, -366], size: [660, 524] },
      node('content', {}, side('node_grown', -168), side('node_stars', 168)),
    ),
  );
