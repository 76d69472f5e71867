import { part } from '#engine/prefab';
import { iconTree } from '#ui/icons/c_icon.prefab';
import { c_animalsicon } from '#ui/icons/kinds/c_animalsicon';

export default () => iconTree('c_animalsicon', part(c_animalsicon));
