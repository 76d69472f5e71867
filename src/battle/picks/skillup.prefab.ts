import '#battle/art/kit';
import { skillup } from '#battle/picks/skillup';
import { column } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { colour, heading } from '#ui/blocks';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'skillup',
    { with: part(skillup) },
    sprite('', 'effect/rays', { size: [900, 900], color: 0xffd76a, opacity: 130 }),
    column(
      '',
      { spacingY: 30, size: [620, 0] },
      heading('', '习得技能', { fontSize: 46, color: colour.straw }),
      column('node_content', { spacingY: 14, size: [620, 0] }),
      clickContinue({}),
    ),
  );
