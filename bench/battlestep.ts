import { circle } from '#battle/emitters/bulletnode';
import { fire_weirao } from '#battle/emitters/fire_weirao';
import { fire_yuandi } from '#battle/emitters/fire_yuandi';
import { fire } from '#battle/emitters/fireprefab';
import { enemyaipart1 } from '#battle/enemy/enemyaipart1';
import { arm, field, foeAt, heroOf, repeated, seconds } from '#battle/world/testing';
import { loadGame } from '#ui/testing';
import { timeOf } from './measure';

/** Lasts longer than the measurement. */
const lasting = { triggerTime: 1e9, lifeTime: 0 };

/** Milliseconds for a step of the battle without a screen: 200 foes close in, and 300 bullets strike them. */
export async function battleStep(): Promise<number> {
  await loadGame();
  const battle = field({ 1: 1e9 });
  const random = repeated();
  for (let i = 0; i < 200; i++) {
    const foe = foeAt(battle, (random() - 0.5) * 1200, (random() - 0.5) * 2000, { 1: 1e9, 1030: 80 });
    foe.aiParts.push(new enemyaipart1(foe));
  }
  const hero = heroOf(battle);
  const angles = Array.from({ length: 40 }, (_, i) => 9 * i);
  for (let ring = 1; ring <= 7; ring++) {
    const swords = { ...lasting, node_bullet: circle('', 15), count: angles.length, angles, distance: 80 * ring };
    arm(hero, fire(fire_weirao, swords));
  }
  arm(hero, fire(fire_yuandi, { ...lasting, node_bullet: circle('', 120), count: 20, hurtDelay: 500 }));
  seconds(battle, 3);
  return timeOf(2000, () => battle.step());
}
