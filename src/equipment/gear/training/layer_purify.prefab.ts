import { node, part, sprite } from '#engine/prefab';
import { layer_purify } from '#equipment/gear/training/layer_purify';
import { masterButton, pieceStage } from '#equipment/gear/training/piecestage';
import { changeList } from '#ui/attributes/changelist';
import { footButtons, largeGoldButton, nightText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';
import { itemIcon } from '#ui/icons/itemicon';

const half = (icon: string, text: number, side: 1 | -1) => [
  itemIcon(icon, { at: [50 * side, 0], scale: 0.7 }),
  nightText('', text, { at: [116 * side, 0], fontSize: 20 }),
];

const stage = () => {
  const change = node(
    '',
    { at: [-12, -14] },
    ...half('icon_now', 411117, -1),
    sprite('', 'ui/arrow/right', { size: [28, 28] }),
    ...half('icon_next', 411118, 1),
  );
  const made = pieceStage(change);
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
