import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** To the shop for the coins that all battles against players pay. */
export const openHonourShop = (): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP, { pageIdx: 301 });
