import { node, part, sprite } from '#engine/prefab';
import { contentupstar } from '#growth/beasts/training/contentupstar';
import { starCard } from '#growth/beasts/training/starcard';
import { changeRow } from '#ui/attributes/changerow';
import { largeGoldButton } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';

export default () =>
  node(
    'contentupstar',
    { with: part(contentupstar) },
    starCard('node_anl_1', { at: [-168, -204] }),
    starCard('node_anl_2', { at: [168, -204] }),
    starCard('node_anl_showmax', { at: [0, -204] }),
    changeRow('eft_change', { at: [0, -336] }),
    node(
      'node_step',
      {},
      sprite('', 'ui/arrow/right', { at: [0, -204], size: [44, 44] }),
      costList('costs_step', { at: [0, -430] }),
      largeGoldButton('btn_step', 410228, { at: [0, -560] }),
    ),
    reachedTop(410226),
  );
