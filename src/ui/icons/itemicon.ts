import prefab from '#assets/res/prefab/common/c_icon';
import type { Node } from '#engine/node';
import { nested, type Place } from '#engine/prefab';

/** An item icon, for prefabs and for code; `c_icon` fills it. */
export const itemIcon = (name = 'c_icon', place?: Place): Node => nested(name, prefab, place);
