import { gathermanager } from '#battle/entry/gathermanager';
import { DIVINE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

const DIM = 140;

/** The button of one of the two martial arts. An art costs fire, and can't be used again for a while. */
export class weaponskill extends basecomponent {
  img_skillIcon!: Sprite;
  img_power!: Sprite;
  label_skillCost!: Label;
  label_cd!: Label;
  label_lock!: Label;
  bar_cd!: ProgressBar;
  #art: Row<'wuxueSkill1'> | Row<'wuxueSkill2'> | null = null;
  /** Seconds of battle time until it can be used again. */
  #rest = 0;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.#button, this.#use);
    this.#draw();
  }

  setData({ id, lv }: { id: number; lv: number }): void {
    const isDivine = id >= DIVINE;
    const table = clientdb.instance;
    this.#art = isDivine
      ? table.find('wuxueSkill2', { wuxueId: id, lv })
      : table.find('wuxueSkill1', { wuxueId: id, lv });
    if (!this.#art) return;
    replaceSpriteFrame(this.img_skillIcon.node, `icon/${isDivine ? 'shengong' : 'jueji'}/${this.#art.code}`);
    this.label_skillCost.text = this.#art.forceNeed;
    this.#draw();
  }

  override update(dt: number): void {
    const { battle } = gathermanager.instance;
    if (!this.#art || !battle) return;
    if (!battle.clock.paused) this.#rest = Math.max(0, this.#rest - dt);
    const isPaid = battle.state.fire >= this.#art.forceNeed;
    this.#shine(isPaid);
    this.#button.interactable = isPaid && !this.#rest;
    this.bar_cd.active = this.#rest > 0;
    this.bar_cd.progress = this.#rest / this.#art.cd;
    this.label_cd.text = this.#rest ? `${Math.ceil(this.#rest)}s` : '';
  }

  get #button(): Button {
    return this.node.getComponent(Button)!;
  }

  /** Grey: there is no art, or not enough fire for it. */
  #shine(isReady: boolean): void {
    this.img_skillIcon.grey = this.node.getComponent(Sprite)!.grey = !isReady;
    this.node.opacity = isReady ? 255 : DIM;
  }

  #draw(): void {
    const isThere = this.#art !== null;
    for (const part of [this.img_skillIcon, this.img_power, this.label_skillCost]) part.active = isThere;
    this.label_lock.active = !isThere;
    this.#shine(isThere);
    this.bar_cd.active = this.#button.interactable = false;
  }

  #use(): void {
    const { battle } = gathermanager.instance;
    const hero = battle?.rolesystem.getMyRole();
    if (!this.#art || this.#rest || !battle || !hero || hero.isDead() || battle.clock.paused) return;
    this.#rest = this.#art.cd;
    battle.state.fire -= this.#art.forceNeed;
    hero.skillPart.addSkill(clientdb.instance.getSkillByCfgID(this.#art.skillID), true);
    battle.teamsyncsystem.syncUseSkill(this.#art.skillID);
  }
}
