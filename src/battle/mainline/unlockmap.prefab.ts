import { unlockmap } from '#battle/mainline/unlockmap';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, heading } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'unlockmap',
    { with: part(unlockmap) },
    sprite('', 'ui/mask/dim', { size: [2000, 2400] }),
    sprite('', 'effect/rays', { at: [0, 110], size: [760, 760], color: colour.gold, opacity: 90 }),
    sprite('', 'effect/glow', { at: [0, 110], size: [620, 620], color: colour.jade }),
    node('node_spine', { at: [0, -60], scale: 1.8 }),
    sprite('', 'ui/title/ribbon', { at: [0, 400], size: [420, 84] }, heading('', '新章节开启', { fontSize: 38 })),
    heading('text_name', '', { at: [0, -150], fontSize: 56 }),
    sprite('', 'ui/line/gold', { at: [0, -200], size: [480, 8] }),
    label('text_desc', '', { at: [0, -236], fontSize: 26, color: colour.cream }),
    clickContinue({ at: [0, -330] }),
  );
