import type { Node } from '#engine/node';
import { nested, type Place } from '#engine/prefab';
import prefab from '#ui/icons/c_icon.prefab';

/** The node of a `c_icon`, for prefabs and for code. */
export const itemIcon = (name = 'c_icon', place?: Place): Node => nested(name, prefab, place);
