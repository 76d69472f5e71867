import { levelmanager, type Stage } from '#battle/mainline/levelmanager';
import type { idlechest } from '#battle/onhook/idlechest';
import { ROLE_ANIM_DEF } from '#data/commondefine';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';

/** Small foes by chapter. */
const FOES = ['toad', 'wolf', 'crab', 'lantern', 'skeleton', 'kite', 'jiao', 'viper', 'wisp', 'lion'];
/** Against their size in battle. */
const FOE_SCALE = 1.2;
/** What is far away takes on the colour of the night. */
export const DISTANT = 0x8fb0bc;
/** Where foes come from and where the sword reaches them. */
const [FAR, NEAR] = [214, 52];
const STRIKES = 3;
/** Seconds from one foe to the next. */
const ROUND = 0.5 + 1.7 + STRIKES * 0.62 + 0.7;

/** The hero on the idle map: one small foe after another falls, its coins fly into the chest, and the boss looks on. */
export class idlefight extends basecomponent {
  node_hero!: Node;
  node_sky!: Node;
  node_boss!: Node;
  node_foe!: Node;
  node_slash!: Node;
  node_coins!: Node;
  text_gold!: Label;
  /** Where the coins go. */
  chest: idlechest | undefined;
  #boss = '';
  #foe: spinebase | undefined;
  #request = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    for (const coin of this.node_coins.children) coin.active = false;
    this.text_gold.node.active = this.node_slash.active = false;
    tween(this.node_sky)
      .by(2.4, { y: 12 }, { ease: 'sineInOut' })
      .by(2.4, { y: -12 }, { ease: 'sineInOut' })
      .forever()
      .start();
  }

  /** The boss and the foes of a chapter, by any of its stages. */
  show({ code, chapter }: Stage): void {
    if (code === this.#boss) return;
    this.#boss = code;
    const request = ++this.#request;
    const place = (parent: Node, arrived: (made: spinebase) => void) => (made: spinebase | null) => {
      if (!made || !this.valid || request !== this.#request) return;
      parent.destroyChildren();
      arrived(parent.add(made));
    };
    const spines = spinemanager.instance;
    spines.createBoss(
      code,
      place(this.node_boss, (boss) => {
        boss.scaleX = -1;
        boss.getSkeleton().color = DISTANT;
        boss.setAnimation(0, 'wait', true);
      }),
    );
    spines.createModel(
      'model/enemy',
      FOES[(chapter - 1) % FOES.length],
      place(this.node_foe, (foe) => {
        this.#foe = foe;
        foe.setSkin('shadow');
        foe.scaleX = -FOE_SCALE;
        foe.scaleY = FOE_SCALE;
        this.#approach();
      }),
    );
  }

  #approach(): void {
    const foe = this.node_foe;
    stopTweens(foe);
    foe.x = FAR;
    foe.opacity = 0;
    this.#foe!.setAnimation(0, 'run', true);
    tween(foe).to(0.3, { opacity: 255 }).start();
    const fight = tween(foe).delay(0.5).to(1.7, { x: NEAR });
    for (let i = 1; i <= STRIKES; i++) fight.call(() => this.#strike(i === STRIKES)).delay(0.62);
    fight
      .delay(0.7)
      .call(() => this.#approach())
      .start();
  }

  #strike(isLast: boolean): void {
    const { node_hero: hero, node_foe: foe, node_slash: slash } = this;
    hero.getComponent(rolemodel)!.setAnimation(1, 'atk', false);
    tween(hero)
      .by(0.1, { x: 34, angle: -7 }, { ease: 'quadOut' })
      .by(0.26, { x: -34, angle: 7 }, { ease: 'quadInOut' })
      .start();
    slash.active = true;
    slash.opacity = 255;
    slash.scaleX = 0.3;
    slash.scaleY = isLast ? 1.1 : 0.8;
    tween(slash)
      .to(0.18, { scaleX: 1 }, { ease: 'quadOut' })
      .to(0.22, { opacity: 0 })
      .call(() => (slash.active = false))
      .start();
    this.#foe!.setAnimation(0, isLast ? ROLE_ANIM_DEF.FAIL : 'hit', false);
    if (!isLast) return;
    this.#earn();
    tween(foe).delay(0.5).to(0.2, { opacity: 0 }).start();
    this.node_coins.children.forEach(this.#collect, this);
  }

  /** What the hero earns between two foes, by the newest cleared stage. */
  #earn(): void {
    const { text_gold: text } = this;
    const { goldRewardPerMin = 0 } = levelmanager.instance.getIncomeStage() ?? {};
    text.text = `+${Math.max(1, Math.round((goldRewardPerMin * ROUND) / 60))}`;
    text.node.active = true;
    text.node.opacity = 255;
    text.node.setPosition(NEAR, 90);
    text.node.scale = 0.5;
    tween(text.node).to(0.2, { scale: 1 }, { ease: 'backOut' }).delay(0.3).to(0.5, { y: 150, opacity: 0 }).start();
  }

  /** A coin jumps out of the foe, rests a moment and flies into the chest. */
  #collect(coin: Node, i: number): void {
    const { chest } = this;
    if (!chest) return;
    const goal = chest.node_box.toWorld(0, 50);
    const end = this.node_coins.toLocal(goal.x, goal.y);
    const side = (i - 2) * 34;
    coin.active = true;
    coin.opacity = 255;
    coin.scale = 0.7;
    coin.setPosition(NEAR, 30);
    tween(coin)
      .to(0.22, { x: NEAR + side * 0.6, y: 96 + 14 * (i % 3), scale: 1 }, { ease: 'quadOut' })
      .to(0.24, { x: NEAR + side, y: 6 }, { ease: 'quadIn' })
      .delay(0.2 + 0.07 * i)
      .to(0.5, { x: end.x, y: end.y, scale: 0.8 }, { ease: 'quadIn' })
      .call(() => {
        coin.active = false;
        chest.nudge();
      })
      .start();
  }
}
