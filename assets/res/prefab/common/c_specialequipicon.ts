import { Button } from '#engine/button';
import { label, node, part, sprite } from '#engine/prefab';
import { colour, darkOutline } from '#ui/blocks';
import { c_specialequipicon } from '#ui/c_specialequipicon';
import { marks } from '#ui/marks';

const letters = { bold: true, color: colour.cream, outline: { ...darkOutline, width: 2 } };

export default () =>
  node(
    'c_specialequipicon',
    { size: [96, 96], with: [part(Button), part(c_specialequipicon)] },
    sprite('img_iconFrame', 'ui/ground/3'),
    sprite('img_icon', 'icon/gem-pendant'),
    label('text_level', '', { ...letters, at: [0, 34], size: [84, 26], fontSize: 20 }),
    marks('node_stars', 5, 18, { at: [0, -35] }),
    label('text_name', '', { ...letters, at: [0, -64], size: [120, 28], fontSize: 20 }),
  );
