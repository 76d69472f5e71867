import { toggle } from '#engine/build';
import { node, part, richtext, sprite } from '#engine/prefab';
import { colour, goldButton, jadeButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';
import { confirmtip2 } from '#ui/popups/questions/confirmtip2';

export default () =>
  popup(
    'confirmtip2',
    part(confirmtip2),
    { size: 'small', height: 400, title: 204015 },
    node(
      'node_text',
      { at: [0, 90], size: [440, 92] },
      richtext('text_tips', '', { size: [440, 0], overflow: 'wrap', fontSize: 26, color: colour.brown }),
    ),
    toggle(
      'check_again',
      { at: [0, -10], size: [320, 80] },
      sprite('img_box', 'ui/check/off', { at: [-116, 0] }),
      sprite('mark', 'ui/check/on', { at: [-116, 0] }),
      paperText('text', 204371, { at: [-80, 0], anchor: [0, 0.5] }),
    ),
    jadeButton('btn_1', 101294, { at: [-118, -120] }),
    goldButton('btn_2', 101295, { at: [118, -120] }),
  );
