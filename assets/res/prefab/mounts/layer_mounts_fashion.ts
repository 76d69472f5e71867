/*
 * Reuses the shared fashion page under the name for mounts.
 */
import { fashionPage } from '#assets/res/prefab/fashion/layer_fashion_info';

export default () => fashionPage('layer_mounts_fashion');
