import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { c_artifact } from '#ui/icons/kinds/c_artifact';

export default () =>
  node(
    'c_artifact',
    { size: [112, 112], with: [part(Button), part(c_artifact)] },
    sprite('img_bg', 'ui/disc/5'),
    sprite('img_artiface1', 'ui/mark/plus', { at: [-20, 16], size: [46, 46] }),
    sprite('img_artiface2', 'ui/mark/plus', { at: [20, -14], size: [46, 46] }),
    sprite('img_suit', 'ui/mark/plus', { size: [84, 84], active: false }),
  );
