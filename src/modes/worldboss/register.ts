import { addBattleMode } from '#battle/modes/battlemode';
import { features } from '#main/features';
import { worldBoss } from '#modes/worldboss/worldboss';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const own = worldbossmanager.instance;

addBattleMode(worldBoss);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.WORLDBOSS, () => own.isCanChallenge());
features.waiting.push(({ worldBossStatus = 0 }) => own.setWorldBossStatus(worldBossStatus));
