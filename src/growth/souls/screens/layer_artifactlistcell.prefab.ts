import { button } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { layer_artifactlistcell } from '#growth/souls/screens/layer_artifactlistcell';
import { paperText } from '#ui/blocks';

export default () =>
  button(
    'layer_artifactlistcell',
    { size: [620, 104], with: part(layer_artifactlistcell) },
    sprite('', 'ui/row/light', { size: [620, 98] }),
    sprite('', 'ui/disc/4', { at: [-258, 0], size: [78, 78] }),
    sprite('img_suit', '', { at: [-258, 2], size: [56, 56] }),
    paperText('text_name', '', { at: [-200, 20], anchor: [0, 0.5], size: [200, 36], family: 'title', fontSize: 28 }),
    paperText('text_effect', '', { at: [-200, -20], anchor: [0, 0.5], size: [380, 30], fontSize: 21 }),
    paperText('text_num', '', { at: [248, 0], anchor: [1, 0.5], size: [80, 36], fontSize: 28, bold: true }),
    sprite('', 'ui/arrow/right', { at: [278, 0], size: [36, 36] }),
  );
