import { node, part, sprite } from '#engine/prefab';
import { layer_purify } from '#equipment/training/layer_purify';
import { masterButton, pieceStage, reachedTop } from '#equipment/training/piecestage';
import { changeList } from '#ui/attributes/changelist';
import { footButtons, largeGoldButton, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { itemIcon } from '#ui/icons/itemicon';

const stage = () => {
  const made = pieceStage(
    itemIcon('icon_now', { at: [-92, -10], scale: 0.82 }),
    sprite('', 'ui/arrow/right', { at: [0, -10], size: [48, 48] }),
    itemIcon('icon_next', { at: [92, -10], scale: 0.82 }),
  );
  made.add(masterButton());
  return made;
};

export default () =>
  node(
    'layer_purify',
    { with: part(layer_purify) },
    stage(),
    paperTitle('text_title_1', 411119, { at: [0, -112] }),
    changeList('lv_changes', { at: [0, -238] }),
    node(
      'node_step',
      {},
      paperTitle('text_title_2', 411110, { at: [0, -370] }),
      costList('costs_step', { at: [0, -438] }),
      footButtons('node_buttons', { at: [0, -560] }, largeGoldButton('btn_ok', 411121)),
    ),
    reachedTop(411120),
  );
