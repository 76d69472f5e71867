import { applyBuffs } from '#battle/buff/buffref';
import { animal } from '#battle/role/animal';
import { type HeroRecord, role } from '#battle/role/role';
import { gathercomponent } from '#battle/world/gathercomponent';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';

/** The heroes of the battle. */
export class rolesystem extends gathercomponent {
  /** By role id. */
  readonly roleList: role[] = [];
  /** The beasts that run along with them. */
  readonly animalList: animal[] = [];

  addRole(record: HeroRecord): role {
    const hero = new role(this.battle, record);
    this.roleList.push(hero);
    this.roleList.sort((a, b) => a.roleID - b.roleID);
    this.battle.eftsystem.come(hero);
    if (hero.isOwn) hero.skillPart.skillIDList = this.battle.skillPool.getSkillIDList();
    for (const { id, level } of record.skills) hero.skillPart.addSkill(clientdb.instance.getSkillCfg(id, level));
    for (const beast of record.beasts ?? []) {
      const made = new animal(hero, beast);
      this.animalList.push(made);
      this.battle.eftsystem.come(made);
    }
    applyBuffs(hero, record.buffs, hero);
    if (hero.isOwn) {
      const { state } = this.battle;
      state.setMyFireAdd(hero.attrPart.atk, record.level);
      state.fire = hero.attrPart.anger;
    }
    return hero;
  }

  getMyRole(): role | null {
    return this.getRoleByID(this.battle.roleID);
  }
  getRoleByID(roleID: number): role | null {
    for (const hero of this.roleList) if (hero.roleID === roleID) return hero;
    return null;
  }

  /** The hero whom the camera and lost monsters follow: the player's own, or another one while he is dead. */
  getAnchor(): role | null {
    const own = this.getMyRole();
    if (own && !own.isDead()) return own;
    for (const hero of this.roleList) if (!hero.isDead()) return hero;
    return own;
  }

  /** The living hero nearest to a point. */
  getNearestRole(x: number, y: number): role | null {
    let nearest: role | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const hero of this.roleList) {
      const distance = (hero.x - x) ** 2 + (hero.y - y) ** 2;
      if (distance >= least || hero.isDead()) continue;
      nearest = hero;
      least = distance;
    }
    return nearest;
  }

  pickUpItem(item: Row<'fightitem'>, hero: role): void {
    this.battle.eftsystem.pickUp(item, hero);
    if (item.ID === commondefine.ITEM_TianShu) this.battle.showSkillWheel();
    hero.whenUp(() => applyBuffs(hero, item.buff, hero));
  }

  /** The own hero has learnt a level of a skill. */
  onSkillUP(id: number, level: number): void {
    const hero = this.getMyRole();
    hero?.whenUp(() => hero.skillPart.addSkill(clientdb.instance.getSkillCfg(id, level)));
  }

  /** Gives the own hero an item that he hasn't picked up. */
  addBuffBySkillRandom(item: Row<'fightitem'>): void {
    const hero = this.getMyRole();
    if (hero) this.pickUpItem(item, hero);
  }

  onTimer(dt: number): void {
    for (const hero of this.roleList) hero.onTimer(dt);
    for (const beast of this.animalList) beast.onTimer(dt);
  }
}
