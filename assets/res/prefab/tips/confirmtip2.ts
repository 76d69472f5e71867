/*
 * Builds a small confirm popup with a wrapped message, a check to tick and two buttons. The
 * message has a fixed width of 440 and no fixed height, so long text grows in lines.
 */
import { toggle } from '#engine/build';
import { label, part, richtext, sprite } from '#engine/prefab';
import { colour, goldButton, jadeButton } from '#ui/blocks';
import { confirmtip2 } from '#ui/confirmtip2';
import { popup } from '#ui/popup';

/**
 * The 'on' picture lies exactly over the 'off' one, so showing or hiding it is enough to change
 * the look.
 */
export default () =>
  popup(
    'confirmtip2',
    part(confirmtip2),
    { size: 'small', height: 420, title: 204015 },
    richtext('text_tips', '', { at: [0, 74], size: [440, 0], overflow: 'wrap', fontSize: 26, color: colour.brown }),
    toggle(
      'check_again',
      { at: [0, -44], size: [320, 80] },
      sprite('img_box', 'ui/check/off', { at: [-116, 0] }),
      sprite('mark', 'ui/check/on', { at: [-116, 0] }),
      label('text', 204371, { at: [-80, 0], anchor: [0, 0.5], fontSize: 24, color: colour.brown }),
    ),
    jadeButton('btn_1', 101294, { at: [-118, -138] }),
    goldButton('btn_2', 101295, { at: [118, -138] }),
  );
