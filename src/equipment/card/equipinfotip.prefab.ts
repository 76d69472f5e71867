import { node, part } from '#engine/prefab';
import { equipinfotip } from '#equipment/card/equipinfotip';

export default () => node('equipinfotip', { with: part(equipinfotip) }, node('node_cards'));
