import { node, part } from '#engine/prefab';
import { holyinfotip } from '#equipment/gems/holyinfotip';

export default () => node('holyinfotip', { with: part(holyinfotip) }, node('node_cards'));
