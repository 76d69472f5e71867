import type { Node } from '#engine/node';
import { nested } from '#engine/prefab';
import prefab from '#ui/views/basetopview.prefab';

/** The bar on the upper edge of the screen; the view sets it up with `setHelpCfg` of `basetopview`. */
export const topBar = (name: string): Node => nested(name, prefab);
