import { unlockskill } from '#battle/mainline/unlockskill';
import { row } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, heading } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

const card = () =>
  node(
    'cell',
    { size: [204, 290] },
    sprite('img_bg', 'ui/card/3', { size: [204, 290] }),
    sprite('img_icon', '', { at: [0, 74] }),
    heading('text_name', '', { at: [0, 6], fontSize: 28 }),
    label('text_lv', '', { at: [0, -28], fontSize: 20, color: colour.straw }),
    label('text_desc', '', { at: [0, -84], size: [170, 0], overflow: 'wrap', fontSize: 20, color: colour.cream }),
  );
const small = () =>
  node(
    'cell',
    { size: [130, 120] },
    sprite('', 'ui/disc/1', { at: [0, 18], size: [84, 84] }),
    sprite('img_icon', '', { at: [0, 18], size: [60, 60] }),
    label('text_name', '', { at: [0, -38], size: [124, 28], fontSize: 22, color: colour.cream }),
  );
const three = [0, 1, 2];

export default () =>
  node(
    'unlockskill',
    { with: part(unlockskill) },
    sprite('', 'ui/mask/dim', { size: [2000, 2400] }),
    sprite('', 'ui/title/ribbon', { at: [0, 270], size: [420, 84] }, heading('', '领悟新技能', { fontSize: 38 })),
    row('node_content', { at: [0, 60], size: [0, 290], spacingX: 14 }, ...three.map(card)),
    row('node_btm', { at: [0, -170], size: [0, 120], spacingX: 24 }, ...three.map(small)),
    clickContinue({ at: [0, -290] }),
  );
