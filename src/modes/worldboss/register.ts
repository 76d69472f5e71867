import { addBattleMode } from '#battle/entry/battlemode';
import { NET_EVT } from '#data/events/eventdef';
import { features } from '#main/features';
import { addTrial } from '#main/trials/trials';
import { worldBoss } from '#modes/worldboss/worldboss';
import { bossTitle, WORLDBOSS_STATUS, worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const own = worldbossmanager.instance;

addBattleMode(worldBoss);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.WORLDBOSS, () => own.isCanChallenge());
addTrial(SYS_VIEW_ENUM.WORLDBOSS, {
  tries: { left: () => (own.isCanChallenge() ? own.getRemainderTimes() : 0) },
  next: () => own.risesAt,
  event() {
    const { hp, curHp } = own.getWorldBossDB();
    if (!curHp || own.getWorldBossStatus() !== WORLDBOSS_STATUS.OPEN) return;
    return { about: bossTitle(), left: curHp / hp, endsAt: own.hours[1] };
  },
  asks: [() => Server.WorldBoss.query(), NET_EVT.WORLD_BOSS_QUERY],
});
features.waiting.push(({ worldBossStatus = 0 }) => own.setWorldBossStatus(worldBossStatus));
