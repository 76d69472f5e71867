import { type BattleMode, battleMode } from '#battle/entry/battlemode';
import { gathermanager } from '#battle/entry/gathermanager';
import { gatherskillpool, type Offer } from '#battle/picks/gatherskillpool';
import { faceOf } from '#battle/picks/skillface';
import { skillmedal } from '#battle/picks/skillmedal';
import { levelText } from '#battle/picks/skillrow';
import { UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { burst } from '#ui/growth/burst';
import { lacking, spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { recordOf } from '#ui/icons/recordof';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/randomskillstip': randomskillstip;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Another draw is paid for. */
    RAND_SKILL: [];
  }
}

interface Opened {
  battleType: number;
  /** Damage that the player has done there before, if the mode counts it. */
  otherData?: { damage: number };
}

/** Seconds after which the battle begins by itself; they stop while the app is hidden. */
const PATIENCE = 90;
/** Seconds from one skill to the next as they appear. */
const PACE = 0.05;

/** Draws the hero's skills for the coming battle at random, and begins it with them. */
export class randomskillstip extends basetip {
  node_active!: Node;
  node_passive!: Node;
  node_damage!: Node;
  text_value!: Label;
  text_time!: Label;
  price_again!: pricetag;
  btn_again!: Button;
  btn_go!: Button;
  #mode!: BattleMode;
  #pool!: gatherskillpool;
  #left = PATIENCE;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.onPress(this.btn_go, this.#begin);
    this.addEvt(UI_EVT.RAND_SKILL, this.#draw);
  }

  override receive({ battleType, otherData }: Opened): void {
    this.#mode = battleMode(battleType)!;
    const again = this.#mode.draw?.again;
    this.btn_again.active = !!again;
    if (again) {
      const { cost, send } = again;
      this.price_again.show(cost());
      const allowed = () => this.#canPay();
      // The battle can't begin before the servers have answered.
      spendOn(this.btn_again, { allowed, costs: () => [cost()], send: () => askFrom(this.btn_go, send) });
    }
    this.node_damage.active = !!otherData;
    if (otherData) this.text_value.text = `${text(411625)}:${commontool.instance.intToString(otherData.damage)}`;
    this.#draw();
  }

  override update(): void {
    if (!this.btn_again.locked) this.#left -= engine.realDelta;
    this.text_time.text = `${Math.max(0, Math.ceil(this.#left))}${text(411637)}`;
    if (this.#left <= 0) this.#begin();
  }

  #begin(): void {
    const { type: battleType } = this.#mode;
    this.hide();
    void gathermanager.instance.onGatherStart({ battleType, mapId: 0, seed: 0, skillPool: this.#pool });
  }

  #canPay(): boolean {
    const missing = lacking([this.#mode.draw!.again!.cost()]);
    if (missing) tipsmanager.instance.refuse(text(203670, recordOf(missing)!.getBase().name));
    return !missing;
  }

  // --- the draw

  #draw(): void {
    this.#pool = new gatherskillpool(this.#mode);
    if (this.#mode.draw) this.#pool.learnAtRandom(this.#mode.draw);
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
    const [active, passive] = this.#pool.getMySkillList();
    this.#show(this.node_active, active, 0);
    this.#show(this.node_passive, passive, active.length);
    this.price_again.show(this.#mode.draw?.again?.cost());
  }

  #show(places: Node, skills: readonly Offer[], before: number): void {
    for (const [i, place] of places.children.entries()) {
      const known = place.find('known')!;
      known.active = i < skills.length;
      place.find('unknown')!.active = !known.active;
      if (known.active) this.#fill(known, skills[i], PACE * (before + i));
    }
  }

  #fill(known: Node, skill: Offer, delay: number): void {
    const face = faceOf(skill);
    const level = known.find('text_lv')!.getComponent(Label)!;
    const medal = known.find('medal')!;
    medal.getComponent(skillmedal)!.show(face);
    known.find('text_name')!.getComponent(Label)!.text = face.name;
    level.text = levelText(skill);
    level.color = skill.isLast ? colour.gold : colour.cream;
    known.scale = 0;
    tween(known)
      .delay(delay)
      .to(0.25, { scale: 1 }, { ease: 'backOut' })
      .call(() => skill.isLast && burst(medal, 200))
      .start();
  }
}
