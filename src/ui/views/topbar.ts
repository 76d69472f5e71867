import type { Node } from '#engine/node';
import { nested } from '#engine/prefab';
import prefab from '#ui/views/basetopview.prefab';

/** What the main scene's bars cover of a view, px: the upper one, and the five doors at its foot. */
export const [TOP_BAR, DOORS] = [112, 128];

/** The bar on the upper edge of a system's screen: its name, help and goods; `setHelpCfg` tells of something else. */
export const topBar = (name: string): Node => nested(name, prefab);
