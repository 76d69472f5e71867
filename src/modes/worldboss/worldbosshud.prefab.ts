import { lifeBars } from '#battle/hud/lifebars';
import { node, part, sprite } from '#engine/prefab';
import { worldbosshud } from '#modes/worldboss/worldbosshud';
import { colour, heading, nightText, thinOutline } from '#ui/blocks';

const LEFT = { anchor: [0, 0.5], outline: thinOutline, bold: true } as const;

export default () =>
  node(
    'worldbosshud',
    { with: part(worldbosshud) },
    sprite('', 'ui/bar/top', { at: [0, -85], size: [2600, 210] }),
    nightText('text_boss', '', { at: [-338, -14], ...LEFT, fontSize: 20, color: colour.straw }),
    lifeBars('life_boss', { at: [0, -38], width: 688, height: 26, fontSize: 22 }),
    nightText('', 411631, { at: [-338, -73], ...LEFT, fontSize: 20 }),
    heading('text_damage', '', { at: [-338, -103], anchor: [0, 0.5], fontSize: 32, color: colour.straw }),
    sprite('', 'hud/plate', { at: [0, -100], size: [180, 54] }),
    nightText('text_time', '', { at: [0, -100], fontSize: 38, bold: true }),
  );
