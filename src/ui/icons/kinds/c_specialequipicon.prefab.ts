import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { nightText, thinOutline } from '#ui/blocks';
import { c_specialequipicon } from '#ui/icons/kinds/c_specialequipicon';
import { marks } from '#ui/nodes/marks';

const letters = { bold: true, outline: thinOutline };

export default () =>
  node(
    'c_specialequipicon',
    { size: [96, 96], with: [part(Button), part(c_specialequipicon)] },
    sprite('img_iconFrame', 'ui/ground/3'),
    sprite('img_icon', 'icon/gem-pendant'),
    nightText('text_level', '', { ...letters, at: [0, 34], size: [84, 26], fontSize: 20 }),
    marks('node_stars', 5, 18, { at: [0, -35] }),
    nightText('text_name', '', { ...letters, at: [0, -64], size: [120, 28], fontSize: 20 }),
  );
