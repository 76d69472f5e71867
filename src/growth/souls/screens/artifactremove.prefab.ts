import { button, scroll } from '#engine/build';
import { nested, node, part } from '#engine/prefab';
import { choiceButton } from '#equipment/altar/choicebutton';
import { artifactremove } from '#growth/souls/screens/artifactremove';
import card from '#growth/souls/screens/layer_artifactinfo.prefab';
import { soulCell } from '#growth/souls/screens/soulcell';
import { footButtons, largeGoldButton, largeJadeButton, paperText } from '#ui/blocks';
import { GATE } from '#ui/growth/moongate';
import { pxlistview } from '#ui/lists/pxlistview';

export default () =>
  node(
    'artifactremove',
    { with: part(artifactremove) },
    node(
      'node_stage',
      {},
      node(
        'node_look',
        { active: false },
        button('btn_away', { at: [0, 290], size: [720, 480], zoom: 1 }),
        nested('node_card', card, { at: GATE, scale: 0.92 }),
      ),
    ),
    scroll('lv_souls', { as: pxlistview, cell: soulCell, columns: 5, at: [0, -310], size: [640, 308] }),
    paperText('text_artifactnum', '', { at: [-300, -486], anchor: [0, 0.5], size: [250, 32], fontSize: 23 }),
    paperText('text_getnum', '', { at: [300, -486], anchor: [1, 0.5], size: [330, 32], fontSize: 24, bold: true }),
    footButtons('', { at: [0, -564] }, largeJadeButton('btn_onekey', 204054), largeGoldButton('btn_comp', 204050)),
    choiceButton('choice_kind', { at: [-156, -118] }),
    choiceButton('choice_quality', { at: [156, -118] }),
  );
