// Compares how strong the active skills are: npm run skills [family ...]
import { enemyaipart1 } from '#battle/enemy/enemyaipart1';
import { pilot } from '#battle/pilot/pilot';
import { fires } from '#battle/skills/testfires';
import { STEP } from '#battle/world/battleclock';
import { field, foeAt, heroOf, repeated } from '#battle/world/testing';
import { clientdb } from '#data/tables/clientdb';
import { loadGame } from '#ui/testing';
import { skills } from '../assets/res/config/balance/skills';

/** The hero's attack, and the life of a small foe, who falls to six blows of factor 100 %. */
const ATTACK = 100;
const LIFE = 6 * ATTACK;
const CROWD = 45;
const SECONDS = 20;
const SEEDS = [1, 2, 3, 4];
const ENDLESS = 1e9;

/** Damage in blows of factor 100 % per second: the hero goes in and out of a crowd, or fights a single large foe. */
function strength(family: number, level: number, isCrowd: boolean, seed: number): number {
  const random = repeated(101 * seed);
  const battle = field({ 1: ENDLESS, 2: ATTACK, 1030: 220 }, { fires, random, seed });
  const hero = heroOf(battle);
  const { joystick, enemysystem, findtarget } = battle;
  hero.skillPart.addSkill(clientdb.instance.getSkillCfg(1000 + 10 * family + 1, level));
  const life = isCrowd ? LIFE : ENDLESS;
  let lost = 0;
  const add = (x: number, y: number, radius: number, speed: number) => {
    const foe = foeAt(battle, x, y, { 1: life, 3: 1, 1030: speed }, isCrowd ? {} : { type: 4 });
    foe.radius = foe.middle = radius;
    foe.aiParts = [new enemyaipart1(foe)];
  };
  if (!isCrowd) add(0, 320, 70, 90);
  const thumb = new pilot(battle);
  for (let time = 0, turn = 0; time < SECONDS; time += STEP) {
    for (let count = enemysystem.enemyList.length; isCrowd && count < CROWD; count++) {
      const [angle, way] = [2 * Math.PI * random(), 380 + 260 * random()];
      add(hero.x + way * Math.cos(angle), hero.y + way * Math.sin(angle), 28, 80 + 50 * random());
    }
    // In half of the runs the hero avoids the foes, in the others he attacks.
    if (seed % 2) thumb.steer();
    else if (time >= turn) {
      turn = time + 0.7 + 0.8 * random();
      const near = findtarget.getMinDisEntity(hero, hero.x, hero.y);
      const way = near ? (Math.atan2(near.y - hero.y, near.x - hero.x) * 180) / Math.PI : 0;
      joystick.isOpen = true;
      joystick.angle = (way + 360 + [0, 20, -60, 100, 180, 150][Math.floor(6 * random())]) % 360;
    }
    const before = enemysystem.enemyList.map((foe) => [foe, foe.attrPart.curHp] as const);
    battle.step();
    for (const [foe, hp] of before) lost += hp - foe.attrPart.curHp;
    hero.attrPart.curHp = ENDLESS;
  }
  return lost / ATTACK / SECONDS;
}

const mean = (family: number, level: number, isCrowd: boolean) =>
  SEEDS.reduce((sum, seed) => sum + strength(family, level, isCrowd, seed), 0) / SEEDS.length;

await loadGame();
const wanted = process.argv.slice(3).map(Number);
console.log('                level 1: crowd  single   level 6: crowd  single');
for (const family of wanted.length ? wanted : Object.keys(skills).map(Number)) {
  const cells = [1, 6].map((level) =>
    [true, false].map((isCrowd) => mean(family, level, isCrowd).toFixed(1).padStart(8)).join(''),
  );
  console.log(`${String(family).padStart(2)} ${skills[family].name.padEnd(5, '　')} ${cells.join('          ')}`);
}
