import type { baseentity } from '#battle/entity/baseentity';
import { commondefine, ENEMY_TYPE, ENTITY_TYPE } from '#data/commondefine';
import type { Row } from '#data/tables/tables';

/** One strike, before it hurts. */
export interface DamageInfo {
  atker: baseentity;
  defer: baseentity;
  skill: Row<'skill'>;
  /** 0: a direct strike. */
  dmgType: number;
  dmg: number;
  /** `commondefine.T_DODGE`, `T_CRIT` or 0. */
  specialTyp: number;
  /** Role of a hero who strikes, otherwise 0. */
  atkerId: number;
}

/** The defender's reductions take at most nine tenths of a strike. */
const LEAST = -0.9;

/** Chooses a hero's bonus or reduction by the rank of the monster. */
function against(rank: number, little: number, elite: number, boss: number): number {
  if (rank === ENEMY_TYPE.小怪) return little;
  if (rank === ENEMY_TYPE.精英) return elite;
  return rank === ENEMY_TYPE.BOSS || rank === ENEMY_TYPE.世界BOSS ? boss : 0;
}

/** A skill strikes: whether it hits, its damage, and the buffs of both sides. `dmgFactor` in ten-thousandths. */
export function cacudamage(atker: baseentity, defer: baseentity, skill: Row<'skill'>, dmgFactor = 10000): void {
  if (defer.isDead()) return;
  const { random, rules } = atker.battle;
  const { skillID } = skill;
  const { attrPart: attack, buffPart: attackBuffs } = atker;
  const { attrPart: defence, buffPart: defenceBuffs } = defer;
  defenceBuffs.judge(5, atker, null, skillID);
  attackBuffs.judge(7, atker, defer, skillID);
  attackBuffs.tell('checkAddRandomBuff', 1, atker, defer);

  let dmg = 0;
  let specialTyp: number = commondefine.T_DODGE;
  if (random.isChanceHitRand(Math.max(10000 + attack.hit - defence.dodge, 0))) {
    specialTyp = 0;
    const fromHero = atker.isOfHeroes;
    const power = fromHero ? attack.atk + attack.elementHurt(skill.faqiType) : attack.atk;
    const { littleHurtAdd, eliteHurtAdd, bossHurtAdd } = attack;
    const { littleHurtReduction, eliteHurtReduction, bossHurtReduction } = defence;
    const rate = fromHero
      ? against(defer.rank, littleHurtAdd, eliteHurtAdd, bossHurtAdd)
      : -against(atker.rank, littleHurtReduction, eliteHurtReduction, bossHurtReduction);
    dmg = (power * skill.factor) / 10000 - 2.5 * defence.def;
    dmg *= 1 + Math.max((attack.hurtAdd - defence.hurtReduction + rate) / 10000, LEAST);
    dmg *= 1 + attack.skillHurt / 10000;
    if (random.isChanceHitRand(Math.max(attack.cirt - defence.uncirt, 0))) {
      dmg *= Math.max((14000 + attack.cirtHurt - defence.cirtResist) / 10000, 1);
      specialTyp = commondefine.T_CRIT;
      attackBuffs.tell('checkStatus', 1, atker, defer);
      defenceBuffs.tell('checkStatus', 2, atker, defer);
    }
    dmg = Math.max(dmg, 1);
  }
  dmg = Math.floor((dmg * dmgFactor) / 10000);
  if (atker.type === ENTITY_TYPE.ROLE && defer.rank === ENEMY_TYPE.小怪 && random.isChanceHitRand(attack.execute)) {
    dmg = defence.curHp;
  }
  defer.onDamage({ atker, defer, skill, dmgType: 0, dmg, specialTyp, atkerId: atker.roleID });

  if (dmg > 0 && attack.vampirism > 0 && random.isChanceHitRand(rules.vampirismChance)) {
    const heal = Math.floor((dmg * attack.vampirism) / 10000);
    if (heal > 0) atker.addHp(heal, atker);
  }
  if (defer.isDead()) return;
  defenceBuffs.judge(6, atker, null, skillID);
  attackBuffs.judge(8, atker, defer, skillID);
  defenceBuffs.tell('checkAddRandomBuff', 2, atker, defer);
}
