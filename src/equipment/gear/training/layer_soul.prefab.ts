import { node, part } from '#engine/prefab';
import { layer_soul } from '#equipment/gear/training/layer_soul';
import { fact, pieceStage } from '#equipment/gear/training/piecestage';
import { changeList } from '#ui/attributes/changelist';
import { colour, footButtons, largeGoldButton, largeJadeButton, nightText, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';

export default () =>
  node(
    'layer_soul',
    { with: part(layer_soul) },
    pieceStage(
      fact('text_level', 411157, 8),
      nightText('text_now', '', { at: [0, -32], size: [300, 30], fontSize: 22, color: colour.gain }),
    ),
    paperTitle('text_title_1', 411136, { at: [0, -112] }),
    changeList('lv_changes', { at: [0, -168], size: [620, 52] }),
    node(
      'node_step',
      {},
      paperTitle('text_title_3', 411135, { at: [0, -240] }),
      paperText('text_next', '', { at: [0, -294], size: [600, 34], fontSize: 24 }),
      paperTitle('text_title_2', 411110, { at: [0, -366] }),
      costList('costs_step', { at: [0, -438] }),
      footButtons(
        'node_buttons',
        { at: [0, -560] },
        largeJadeButton('btn_ok', 411138),
        largeGoldButton('btn_oneKey', 411139),
      ),
    ),
    reachedTop(411137),
  );
