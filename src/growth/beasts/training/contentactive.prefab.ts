import { node, part } from '#engine/prefab';
import { contentactive } from '#growth/beasts/training/contentactive';
import { skillAndChange } from '#growth/beasts/training/skilltext';
import { largeGoldButton, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';

export default () =>
  node(
    'contentactive',
    { with: part(contentactive) },
    skillAndChange(),
    node(
      'node_step',
      {},
      paperTitle('txt_title_3', 410219, { at: [0, -362] }),
      costList('costs_step', { at: [0, -438] }),
      largeGoldButton('btn_step', 410207, { at: [0, -560] }),
    ),
    node('node_max'),
  );
