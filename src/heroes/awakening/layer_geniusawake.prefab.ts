import { row } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { awakeMark } from '#heroes/awakening/awakemark';
import { awakeSlot } from '#heroes/awakening/awakeslot';
import { layer_geniusawake } from '#heroes/awakening/layer_geniusawake';
import { stepRows } from '#heroes/raising/steprows';
import { changeRow } from '#ui/attributes/changerow';
import { largeGoldButton, paperText } from '#ui/blocks';
import { reachedTop } from '#ui/growth/reachedtop';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';

export default () =>
  node(
    'layer_geniusawake',
    { with: part(layer_geniusawake) },
    row(
      '',
      { at: [0, -110], size: [0, 44], spacingX: 22 },
      awakeMark('node_starnow', { mark: 38 }),
      sprite('img_jiantou', 'ui/arrow/right', { size: [40, 40] }),
      awakeMark('node_starnext', { mark: 38 }),
    ),
    changeRow('eft_support', { at: [0, -152] }),
    stepRows('node_step', { at: [0, -256] }),
    row(
      'node_skill',
      { at: [0, -367], size: [0, 62], spacingX: 18 },
      nested('node_skill_1', skillicon, { scale: 0.64 }),
      sprite('img_skillup', 'ui/arrow/right', { size: [36, 36] }),
      nested('node_skill_2', skillicon, { scale: 0.64 }),
    ),
    paperText('text_skillNull', 203693, { at: [0, -367], fontSize: 24 }),
    node(
      'node_next',
      {},
      row('node_items', { at: [0, -452], spacingX: 16 }, ...Array.from({ length: 5 }, awakeSlot)),
      largeGoldButton('btn_awake', 101200, { at: [0, -570] }),
    ),
    reachedTop(101199),
  );
