import { column } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { fashionactivesuccesstip } from '#growth/fashion/screens/fashionactivesuccesstip';
import { feastTip } from '#heroes/training/feast';
import { colour, heading, paperText } from '#ui/blocks';

const line = () => paperText('text_value', '', { size: [420, 46], fontSize: 28, bold: true });

export default () =>
  feastTip(
    'fashionactivesuccesstip',
    part(fashionactivesuccesstip),
    '激活成功',
    heading('text_name', '', { at: [0, 96], fontSize: 40, color: colour.straw }),
    sprite('', 'ui/panel/medium', { at: [0, -60], size: [560, 220] }),
    column('node_base', { at: [0, -60], size: [420, 0] }, line(), line(), line()),
  );
