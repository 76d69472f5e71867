import { node, part } from '#engine/prefab';
import { battleview } from '#modes/formation/view/battleview';

export default () => node('battleview', { with: part(battleview) });
