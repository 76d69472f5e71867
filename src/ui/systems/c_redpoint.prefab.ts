import { node, part, sprite } from '#engine/prefab';
import { c_redpoint } from '#ui/systems/c_redpoint';

export default () => node('c_redpoint', { with: part(c_redpoint) }, sprite('img_red', 'ui/mark/red'));
