import prefab from '#assets/res/prefab/common/basetopview';
import type { Node } from '#engine/node';
import { nested } from '#engine/prefab';

/** The bar on the upper edge of the screen; the view sets it up with `setHelpCfg` of `basetopview`. */
export const topBar = (name: string): Node => nested(name, prefab);
