import { node, part, richtext } from '#engine/prefab';
import { colour, goldButton, jadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { confirmtip } from '#ui/popups/questions/confirmtip';

export default () =>
  popup(
    'confirmtip',
    part(confirmtip),
    { size: 'small', height: 350 },
    node(
      'node_text',
      { at: [0, 48], size: [440, 126] },
      richtext('text_tips', '', { size: [440, 0], overflow: 'wrap', fontSize: 26, color: colour.brown }),
    ),
    jadeButton('btn_1', '', { at: [-118, -95] }),
    goldButton('btn_2', '', { at: [118, -95] }),
  );
