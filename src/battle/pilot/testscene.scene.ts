import { testscene } from '#battle/pilot/testscene';
import { node, part, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';

export default () =>
  node(
    'testscene',
    { with: part(testscene) },
    sprite('', 'ui/mask/white', { size: [720, 1280], color: colour.night }),
    node('node_test'),
  );
