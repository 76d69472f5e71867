import { part } from '#engine/prefab';
import { drawFeast } from '#shop/draws/drawresults';
import { s_petshow } from '#shop/draws/s_petshow';
import { nightText } from '#ui/blocks';

export default () =>
  drawFeast(
    's_petshow',
    part(s_petshow),
    nightText('text_desc', '', { at: [0, -52], size: [660, 36], fontSize: 26, bold: true }),
  );
