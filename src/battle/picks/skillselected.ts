import { gathermanager } from '#battle/entry/gathermanager';
import { type gatherskillpool, levelsOf, type Offer } from '#battle/picks/gatherskillpool';
import { skillcard } from '#battle/picks/skillcard';
import { faceOf } from '#battle/picks/skillface';
import { skillmedal } from '#battle/picks/skillmedal';
import { NET_EVT } from '#data/events/eventdef';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { wallTime } from '#engine/time/scheduler';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import type { adbutton } from '#main/adverts/adbutton';
import { adsmanager } from '#main/adverts/adsmanager';
import { Server } from '#net/link/csdefmanager';
import { burst } from '#ui/growth/burst';
import type { pricetag } from '#ui/icons/pricetag';
import { countOf, recordOf } from '#ui/icons/recordof';
import { askFrom, lockFor } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/skillselected': skillselected;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Whether other skills were paid for. */
    GATHER_RAND_SKILL: [{ isSuccess: number }];
  }
}

interface Choice {
  offers: readonly Offer[];
  /** `learnt`: the skill, unless the player has chosen it himself. */
  done: (learnt?: Offer) => void;
}

/** Storage key for automatic choices, and real seconds until such a choice. */
const AUTO = 'auto_selected';
const PATIENCE = 5;
/** Seconds in which cards take no press, so that a thumb that was steering doesn't choose by accident. */
const GUARD = 0.35;
/** px that cards rise, and seconds that the chosen one is shown. */
const RISE = 60;
const FAREWELL = 0.3;

const kept = localstoragemanager.instance;
const tips = tipsmanager.instance;

/** After a battle level: the player or the client chooses one of three cards, a skill or its next level. */
export class skillselected extends basetip {
  node_layout!: Node;
  node_active!: Node;
  node_passive!: Node;
  text_time!: Label;
  price_refresh!: pricetag;
  btn_refresh!: Button;
  btn_now!: Button;
  check_auto!: Toggle;
  ad_refresh!: adbutton;
  #offers: readonly Offer[] = [];
  #done: Choice['done'] = () => {};
  #learnt: Offer | undefined;
  #left = PATIENCE;
  #isChosen = false;
  /** The last refresh asked for is paid by an advert. */
  #isByAdvert = false;

  get #pool(): gatherskillpool {
    return gathermanager.instance.battle!.skillPool;
  }

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.setAnimEnabled(false);
    this.onPress(this.btn_refresh, this.#refresh);
    this.onPress(this.btn_now, this.#letChoose);
    if (!this.#pool.ADResetSkillCount) this.ad_refresh.active = false;
    this.ad_refresh.started = () => {
      this.#isByAdvert = true;
      this.#wait();
    };
    this.check_auto.checked = kept.getItem(AUTO) === 'true';
    this.check_auto.onClick(() => {
      kept.setItem(AUTO, String(this.check_auto.checked));
      this.#wait();
    }, this);
    this.addEvt(NET_EVT.GATHER_RAND_SKILL, this.#refreshed);
    wallTime.every(1, () => this.#tick(), this);
  }

  override receive({ offers, done }: Choice): void {
    this.#done = done;
    this.#deal(offers);
    this.#wait();
    this.#showOwned();
  }

  override hideOver(): void {
    this.#done(this.#learnt);
  }

  // --- the cards

  #deal(offers: readonly Offer[]): void {
    this.#offers = offers;
    this.node_layout.children.forEach((card, i) => {
      const offer = offers[i];
      card.active = !!offer;
      if (!offer) return;
      card.getComponent(skillcard)!.show(offer, levelsOf(offer.type));
      const button = card.getComponent(Button)!;
      button.onClick(() => this.#choose(offer, card), this);
      lockFor(button, GUARD);
      card.y = -RISE;
      card.opacity = 0;
      tween(card)
        .delay(0.05 * i)
        .to(0.2, { y: 0, opacity: 255 }, { ease: 'quadOut' })
        .start();
    });
    this.redraw();
  }

  /** The price changes when the last scroll is used up. */
  override redraw(): void {
    this.price_refresh.show(this.#price);
  }

  #choose(offer: Offer, chosen: Node): void {
    if (this.#isChosen || adsmanager.instance.isAdsShowing) return;
    this.#isChosen = true;
    const { sound } = faceOf(offer);
    if (sound) audiomanager.instance.playGatherEffect(`audio/skill/${sound}`);
    else audiomanager.instance.palyButtonEffect();
    this.#pool.addSkill(offer);
    this.#showOwned(offer.id);
    for (const card of this.node_layout.children) {
      tween(card)
        .to(FAREWELL, card === chosen ? { scale: 1.12 } : { opacity: 0 }, { ease: 'quadOut' })
        .start();
    }
    this.once(() => this.hide(), FAREWELL);
  }

  // --- others for a price

  /** One scroll or, without one, more diamonds each time. */
  get #price(): Cost {
    const scroll = setting('skill_rougue_item1');
    if (countOf(scroll) > 0) return { itemId: scroll, need: 1 };
    return {
      itemId: setting('skill_rougue_item2'),
      need: setting('skill_rougue_item2_Num') * this.#pool.resetSkillCount,
    };
  }

  #refresh(): void {
    const { itemId, need } = this.#price;
    if (countOf(itemId) < need) {
      tips.refuse(recordOf(itemId)!.getBase().name + text(421015));
      return;
    }
    const ask = () => Server.SceneGather.callRandSkill(this.#pool.resetSkillCount);
    if (askFrom(this.node_layout.children, ask)) this.#isByAdvert = false;
  }

  #refreshed({ isSuccess }: { isSuccess: number }): void {
    if (isSuccess !== 1) {
      tips.refuse('所需不足，刷新失败！');
      return;
    }
    if (this.#isByAdvert) {
      this.#pool.ADResetSkillCount--;
      this.ad_refresh.active = false;
    } else this.#pool.resetSkillCount++;
    this.#deal(this.#pool.getThreeRandomValues());
    this.#wait();
  }

  // --- the choice by itself

  /** Starts the countdown again; it shows only with automatic choices. */
  #wait(): void {
    this.#left = PATIENCE;
    this.btn_now.node.active = this.check_auto.checked;
    this.btn_refresh.active = true;
    this.#write();
  }

  get #isBusy(): boolean {
    return this.btn_refresh.locked || this.#isChosen || adsmanager.instance.isAdsShowing;
  }

  #tick(): void {
    if (!this.check_auto.checked || this.#isBusy) return;
    this.#left--;
    this.btn_refresh.active = this.#left > 1;
    this.#write();
    if (this.#left === 0) this.#letChoose();
  }

  #letChoose(): void {
    if (this.#isBusy) return;
    this.#isChosen = true;
    this.#learnt = this.#pool.autoAddSkill(this.#offers);
    this.hide();
  }

  #write(): void {
    this.text_time.text = `${this.#left}秒`;
  }

  // --- what the hero has

  /** A skill that was just learnt flashes. */
  #showOwned(learnt?: number): void {
    const [active, passive] = this.#pool.getMySkillList();
    for (const [line, skills] of [
      [this.node_active, active],
      [this.node_passive, passive],
    ] as const) {
      line.children.forEach((place, i) => {
        const medal = place.find('medal')!;
        medal.active = i < skills.length;
        if (!medal.active) return;
        medal.getComponent(skillmedal)!.show(faceOf(skills[i]));
        if (skills[i].id === learnt) burst(medal, 180);
      });
    }
  }
}
