import { row } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { pethandbookinfotip } from '#heroes/card/pethandbookinfotip';
import { colour, heading, nightText, paperText } from '#ui/blocks';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';
import { clickContinue } from '#ui/popups/clickcontinue';

/** Nothing in it takes touches, because a touch anywhere closes it. */
export default () =>
  node(
    'pethandbookinfotip',
    { with: part(pethandbookinfotip) },
    sprite('img_bg', 'ui/card/1', { at: [0, 130], size: [600, 760] }),
    node('node_spine', { at: [0, -70] }),
    sprite('img_fg', 'ui/front/1', { at: [0, 130], size: [600, 760] }),
    sprite('img_camp', 'ui/camp/1', { at: [-252, 462], size: [64, 64] }),
    sprite(
      'img_quality',
      'ui/tag/1',
      { at: [244, 462], size: [84, 44] },
      nightText('text_quality', '', { size: [74, 36], fontSize: 26, bold: true }),
    ),
    heading('text_name', '', { at: [0, -140], size: [420, 70], fontSize: 52 }),
    row(
      '',
      { at: [0, -200], size: [0, 36], spacingX: 4 },
      nightText('text_professionTitle', 203723, { fontSize: 26 }),
      nightText('text_profession', '', { fontSize: 26, bold: true, color: colour.straw }),
    ),
    sprite(
      '',
      'ui/panel/inner',
      { at: [0, -320], size: [600, 110] },
      paperText('text_desc', '', { size: [550, 0], overflow: 'wrap', fontSize: 24 }),
    ),
    node(
      'panel_info',
      { at: [0, -454] },
      nightText('text_1', 204154, { at: [0, 64], fontSize: 24, bold: true }),
      row('node_skills', { spacingX: 16 }, ...Array.from({ length: 5 }, () => nested('skill', skillicon))),
    ),
    clickContinue({ at: [0, -566] }),
  );
