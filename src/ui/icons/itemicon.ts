import type { Node } from '#engine/node';
import { nested, type Place } from '#engine/prefab';
import prefab from '#ui/icons/c_icon.prefab';

/** An item icon, for prefabs and for code; `c_icon` fills it. */
export const itemIcon = (name = 'c_icon', place?: Place): Node => nested(name, prefab, place);
