import { part, richtext } from '#engine/prefab';
import { colour, paperText } from '#ui/blocks';
import { buytimestip } from '#ui/purchase/buytimestip';
import { purchase } from '#ui/purchase/purchase';

export default () =>
  purchase(
    'buytimestip',
    part(buytimestip),
    411813,
    paperText('text_desc', '', { at: [0, 138], size: [500, 36], fontSize: 26 }),
    richtext('text_remainder', '', { at: [0, 92], size: [500, 32], fontSize: 22, color: colour.brown }),
  );
