import { node, part } from '#engine/prefab';
import { layer_risestar } from '#equipment/gear/training/layer_risestar';
import { masterButton, pieceStage } from '#equipment/gear/training/piecestage';
import { changeRow } from '#ui/attributes/changerow';
import { bar, colour, footButtons, largeGoldButton, largeJadeButton, paperText, paperTitle } from '#ui/blocks';
import { costTile } from '#ui/growth/costtile';
import { reachedTop } from '#ui/growth/reachedtop';
import { marks } from '#ui/nodes/marks';

const stage = () => {
  const made = pieceStage(marks('node_stars', 10, 28, { at: [0, -12] }));
  made.add(masterButton());
  return made;
};

export default () =>
  node(
    'layer_risestar',
    { with: part(layer_risestar) },
    stage(),
    paperTitle('text_title_1', 411123, { at: [0, -112] }),
    changeRow('eft_bonus', { at: [0, -164] }),
    paperText('text_title_3', 411124, { at: [-300, -222], anchor: [0, 0.5], size: [100, 36], fontSize: 26 }),
    bar(
      'bar_luck',
      'gold',
      { at: [-30, -222], width: 300, height: 30 },
      paperText('text_luck', '', { size: [200, 28], fontSize: 20, bold: true, color: colour.cream }),
    ),
    paperText('text_chance', '', { at: [300, -222], anchor: [1, 0.5], size: [166, 36], fontSize: 24, bold: true }),
    node(
      'node_step',
      {},
      paperTitle('text_title_2', 411110, { at: [0, -282] }),
      node('node_costs', { at: [0, -396] }, costTile(''), costTile(''), costTile('')),
      footButtons(
        'node_buttons',
        { at: [0, -560] },
        largeJadeButton('btn_ok', 411125),
        largeGoldButton('btn_oneKey', 411126),
      ),
    ),
    reachedTop(411127),
  );
