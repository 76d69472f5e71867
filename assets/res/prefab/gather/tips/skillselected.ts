/*
 * Shows three skill cards in a column under a level-up heading. Names and descriptions start
 * blank, since the choices are known only at run time.
 */
import { skillselected } from '#battle/picks/skillselected';
import { column } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, heading, paperText } from '#ui/blocks';

/**
 * Button sits on the panel itself, so the whole card is the target.
 */
const card = () =>
  sprite(
    'card',
    'ui/panel/inner',
    { size: [560, 150], with: part(Button) },
    label('text_name', '', { at: [0, 30], family: 'title', fontSize: 36, color: colour.brown }),
    paperText('text_desc', '', { at: [0, -26], size: [510, 32], fontSize: 24 }),
  );

/**
 * All three cards share one name, so only their order tells them apart.
 */
export default () =>
  node(
    'skillselected',
    { with: part(skillselected) },
    heading('', '升级！选一项技能', { at: [0, 330], color: colour.straw }),
    column('node_skills', { spacingY: 24, size: [560, 0] }, card(), card(), card()),
  );
