import type { Node } from '#engine/node';
import { nested } from '#engine/prefab';
import prefab from '#ui/views/basetopview.prefab';

/** Heights in px of the main scene's bars, which cover a part of each view: at the top, and at the bottom. */
export const [TOP_BAR, DOORS] = [112, 128];

/** The bar at the top of a system's screen: its name, help and goods. `setHelpCfg` shows those of another system. */
export const topBar = (name: string): Node => nested(name, prefab);
