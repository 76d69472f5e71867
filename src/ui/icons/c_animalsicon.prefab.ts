import { part } from '#engine/prefab';
import { c_animalsicon } from '#ui/icons/c_animalsicon';
import { iconTree } from './c_icon.prefab';

export default () => iconTree('c_animalsicon', part(c_animalsicon));
