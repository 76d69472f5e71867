import { node, part } from '#engine/prefab';
import { equipinfotip } from '#equipment/gear/card/equipinfotip';

export default () => node('equipinfotip', { with: part(equipinfotip) }, node('node_cards'));
