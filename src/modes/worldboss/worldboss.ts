import type { BattleMode } from '#battle/entry/battlemode';
import { setting } from '#data/tables/setting';
import { loadCode } from '#engine/bundle';
import { WORLD_BOSS } from '#modes/worldboss/battletype';
import type { worldbossfactory } from '#modes/worldboss/worldbossfactory';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { Server } from '#net/link/csdefmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const own = worldbossmanager.instance;

/** The boss lives in the land of this chapter. */
const LAND = 4;

/** A minute and a half with all skills; the damage counts in the ranking. */
export const worldBoss: BattleMode<worldbossfactory> = {
  type: WORLD_BOSS,
  name: '世界BOSS',
  map() {
    const row = own.getMapCfgData();
    return row && { ...row, level: own.getBossAttrLv(), chapter: LAND };
  },
  opening: () => [own.getMapCfgData()!.name, `等级${own.getWorldBossDB().level}`],
  ownPlan: 'worldBossIndex',
  draw: {
    times: () => setting('worldBoss_skill_time'),
    again: {
      cost: () => ({ itemId: setting('worldBoss_skill_item'), need: setting('worldBoss_skill_item_num') }),
      send: () => Server.WorldBoss.randSkill(),
    },
  },
  factory: async () => (await loadCode(() => import('#modes/worldboss/worldbossfactory'))).worldbossfactory,
  get rules() {
    const lifeBar = setting('worldBoss_hp_guan');
    return { isGrowing: false, drops: 'none', isArmed: false, lifeBar } as const;
  },
  hud: 'prefab/worldboss/worldbosshud',
  cast: () => [own.getMapCfgData()!.bossId],
  revive: () => Server.WorldBoss.callRevive(),
  settle: (_, { damage }) => own.battleOver(damage),
  score: ({ damage: value }) => ({ value, best: own.getTotalDamage() }),
  result: 'prefab/worldboss/worldbosswintip',
  home: SYS_VIEW_ENUM.WORLDBOSS,
};
