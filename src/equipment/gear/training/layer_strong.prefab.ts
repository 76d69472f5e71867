import { node, part } from '#engine/prefab';
import { gearFacts } from '#equipment/gear/training/gearfacts';
import { layer_strong } from '#equipment/gear/training/layer_strong';
import { masterButton, pieceStage } from '#equipment/gear/training/piecestage';
import { changeList } from '#ui/attributes/changelist';
import { footButtons, largeGoldButton, largeJadeButton, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';

const stage = () => {
  const made = pieceStage(gearFacts('facts_piece'));
  made.add(masterButton());
  return made;
};

export default () =>
  node(
    'layer_strong',
    { with: part(layer_strong) },
    stage(),
    paperTitle('text_title_1', 411109, { at: [0, -128] }),
    changeList('lv_changes', { at: [0, -208], size: [620, 104] }),
    node(
      'node_step',
      {},
      paperTitle('text_title_2', 411110, { at: [0, -308] }),
      costList('costs_step', { at: [0, -384] }),
      paperText('', '按住按钮可连续强化', { at: [0, -476], fontSize: 22 }),
      footButtons(
        'node_buttons',
        { at: [0, -560] },
        largeJadeButton('btn_one', 411111, { width: 172 }),
        largeGoldButton('btn_all', 411113, { width: 256 }),
        largeJadeButton('btn_ten', 411112, { width: 172 }),
      ),
    ),
    reachedTop(411116),
  );
