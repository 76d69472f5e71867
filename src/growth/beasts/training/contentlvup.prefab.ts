import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { contentlvup } from '#growth/beasts/training/contentlvup';
import { skillAndChange } from '#growth/beasts/training/skilltext';
import { colour, largeGoldButton, nightText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';

export default () =>
  node(
    'contentlvup',
    { with: part(contentlvup) },
    node(
      'node_stage',
      {},
      sprite(
        '',
        'ui/pill/dark',
        { at: [0, 112], size: [220, 44] },
        row(
          '',
          { size: [0, 40], spacingX: 6 },
          nightText('', 410223, { fontSize: 24 }),
          nightText('txt_lv', '', { fontSize: 26, bold: true, color: colour.straw }),
        ),
      ),
    ),
    skillAndChange(),
    node(
      'node_step',
      {},
      paperTitle('txt_title_3', 410219, { at: [0, -362] }),
      costList('costs_step', { at: [0, -438] }),
      largeGoldButton('btn_step', 410222, { at: [0, -560] }),
    ),
    reachedTop(410225),
  );
