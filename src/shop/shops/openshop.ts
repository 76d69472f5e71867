import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Opens the shops at one of them, by its number in `shopmain`. */
export const openShop = (pageIdx: number): void =>
  scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP, { pageIdx });
