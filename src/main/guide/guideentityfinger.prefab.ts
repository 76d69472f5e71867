import { Clip } from '#engine/picture/clip';
import { node, part, richtext, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { guideentityfinger } from '#main/guide/guideentityfinger';
import { colour } from '#ui/blocks';

/** Larger than any screen, wherever the hole is. */
const ALL = [4000, 4000] as const;

export default () =>
  node(
    'guideEntity',
    { with: part(guideentityfinger) },
    node(
      'mask_click',
      { with: part(Clip, { inverted: true }) },
      sprite('mask_bg', 'ui/mask/dim', { size: ALL, opacity: 190, with: part(Button, { zoom: 1 }) }),
    ),
    node('node_rect'),
    sprite('node_frame', 'effect/pill', { size: [1, 1], color: colour.straw }),
    node('node_finger'),
    node(
      'node_tip',
      {},
      sprite('', 'ui/panel/inner', { at: [62, 0], size: [540, 128] }),
      node('node_speaker', { at: [-250, -66], scale: 0.34 }),
      richtext('rich_desc', '', {
        at: [86, 0],
        size: [452, 0],
        overflow: 'wrap',
        fontSize: 28,
        color: colour.brown,
      }),
    ),
  );
