import { column } from '#engine/build';
import { node, part } from '#engine/prefab';
import { holyinfotip } from '#equipment/gems/holyinfotip';

export default () => node('holyinfotip', { with: part(holyinfotip) }, column('node_cards', { spacingY: 36 }));
