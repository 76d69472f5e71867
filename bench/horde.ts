import { circle } from '#battle/emitters/bulletnode';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { enemy } from '#battle/enemy/enemy';
import { enemyaipart1 } from '#battle/enemy/enemyaipart1';
import { gathermanager } from '#battle/entry/gathermanager';
import { planBattle } from '#battle/entry/planbattle';
import view from '#battle/hud/gatherview.prefab';
import { mainLine } from '#battle/mainline/mainline';
import { gatherskillpool } from '#battle/picks/gatherskillpool';
import { practice } from '#battle/pilot/practice';
import { gathercontrol } from '#battle/world/gathercontrol';
import { arm, repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { initAttr } from '#heroes/power/attributes';
import { loadGame } from '#ui/testing';

const FOES = 200;
const DROPS = 120;
/** Lasts longer than the measurement. */
const lasting = { triggerTime: 1e9, lifeTime: 0 };

function fill(battle: gathercontrol): void {
  const random = repeated();
  const hero = battle.rolesystem.getMyRole()!;
  const rows = [101, 201, 301, 401, 501, 601].map((id) => clientdb.instance.getData('monster')![id]);
  for (let i = 0; i < FOES; i++) {
    const row = { ...rows[i % rows.length], buffId: [] };
    const attr = initAttr({ 1: 1e9, 1030: 80 });
    const foe = new enemy(battle, { row, body: battle.enemies[row.code], attr, skillList: [], isBoss: false });
    foe.aiParts.push(new enemyaipart1(foe));
    foe.x = (random() - 0.5) * 900;
    foe.y = (random() - 0.5) * 1500;
    battle.enemysystem.addEnemy(foe);
  }
  const angles = Array.from({ length: 40 }, (_, i) => 9 * i);
  for (let ring = 1; ring <= 7; ring++) {
    const swords = { ...lasting, node_bullet: circle('jianhuan', 15), count: angles.length, angles };
    arm(hero, fire(fire_weirao, { ...swords, distance: 70 * ring }), { hurt: 'metal' });
  }
  arm(hero, fire(fire_yuandi, { ...lasting, node_bullet: circle('', 120), count: 20, hurtDelay: 500 }), {
    hurt: 'earth',
  });
  for (let i = 0; i < DROPS; i++) battle.itemsystem.createItem(1001, (random() - 0.5) * 5000, 900 + random() * 500);
}

/** Shows a battle at its fullest; every frame is one step of it. */
export async function startHorde(): Promise<void> {
  await loadGame();
  const hero = { roleId: 7, level: 1, attr: initAttr({ 1: 1e9, 2: 100, 1030: 200 }) };
  const pool = new gatherskillpool(practice);
  const plan = await planBattle(mainLine, { battleType: mainLine.type, mapId: 1, seed: 1 }, hero, pool);
  // All kinds of monsters that `fill` adds must be in the plan.
  const kinds = [1, 2, 3, 4, 5, 6].map((kind) => ({ ...plan.map.monsterArray[0], id: 100 * kind + 1, time_s: 1e9 }));
  plan.map.monsterArray = kinds;
  const battle = new gathercontrol(plan);
  gathermanager.instance.battle = battle;
  engine.scene!.add(instantiate(view));
  while (!battle.rolesystem.getMyRole()) await new Promise(requestAnimationFrame);
  fill(battle);
}
