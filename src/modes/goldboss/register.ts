import { addBattleMode } from '#battle/modes/battlemode';
import { goldBeast } from '#modes/goldboss/goldbeast';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addBattleMode(goldBeast);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.GOLD_BOSS, () => goldbossmanager.instance.tries.left() > 0);
