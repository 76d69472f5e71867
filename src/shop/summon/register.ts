import { treasuremanager } from '#growth/treasures/treasuremanager';
import { gems } from '#shop/summon/gempool';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.setOpenRule(
  SYS_VIEW_ENUM.ITEM_SUMMON,
  () => treasuremanager.instance.isOpenTreasureRecruit() || !!gems.pool(),
);
