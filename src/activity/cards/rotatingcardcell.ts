import { CARD, heroCard, herocard } from '#activity/cards/herocard';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

/** Cards a second: at the start, at most, and when it can stop. */
const [START, FASTEST, SLOWEST] = [9, 18, 1.8];
/** How much the speed grows and shrinks in a second. */
const [FASTER, SLOWER] = [15, 18];
/** Seconds of a run; each place begins a little later than the one before, and runs longer. */
const [RUN, LATER, LONGER] = [1, 0.1, 0.25];

interface Run {
  time: number;
  speed: number;
  /** From this second on it slows down, if the target is known. */
  until: number;
  target?: number;
  /** The next card is the target. */
  isLast?: boolean;
}

/** A place for a card: portraits run past its window until the one that the server has dealt stands in it. */
export class rotatingcardcell extends basecomponent {
  panel_cards!: Node;
  panel_pet1!: Node;
  panel_pet2!: Node;
  panel_name!: Node;
  btn_lock!: Button;
  img_sel!: Sprite;
  img_lock!: Sprite;
  text_petName!: Label;
  isLocked = false;
  /** Ids of the heroes whose portraits run past. */
  heroes: readonly number[] = [];
  /** Called when the card has stopped. */
  rested = (): void => {};
  #front!: herocard;
  #next!: herocard;
  #run: Run | undefined;
  /** The share of the front card that has left the window. */
  #way = 0;

  override onLoad(): void {
    super.onLoad();
    [this.#front, this.#next] = [this.panel_pet1, this.panel_pet2].map((panel) => panel.getComponent(herocard)!);
  }

  get isStopMove(): boolean {
    return !this.#run;
  }

  /** Sets the hero: the card shows him at once, or at the end of its run. */
  setShowPetID(hero: number): void {
    if (this.#run) this.#run.target = hero;
    else this.#show(hero);
  }

  updateLock(isLocked: boolean, canChange: boolean): void {
    this.isLocked = isLocked;
    this.img_sel.active = isLocked;
    this.img_lock.picture = `ui/mark/${isLocked ? 'lock' : 'unlock'}`;
    this.btn_lock.active = canChange;
  }

  startTurn(place: number): void {
    this.#run = { time: -LATER * place, speed: START, until: RUN + LONGER * place };
    this.#next.show(this.#anyone());
    tween(this.panel_name).to(0.2, { opacity: 0 }).start();
  }

  /** Ends a run at once, if its target is known. */
  finish(): void {
    const target = this.#run?.target;
    if (!target) return;
    this.#run = undefined;
    this.#way = 0;
    this.#place();
    this.#show(target);
    tween(this.panel_name).to(0.2, { opacity: 255 }).start();
    tween(this.panel_cards).to(0.07, { x: -14 }, { ease: 'quadOut' }).to(0.16, { x: 0 }, { ease: 'backOut' }).start();
    audiomanager.instance.playEffect(AudioConfig.UI_StopTurn);
    this.rested();
  }

  override update(dt: number): void {
    const run = this.#run;
    if (!run) return;
    run.time += dt;
    if (run.time < 0) return;
    const growth = run.target && run.time > run.until ? -SLOWER : FASTER;
    run.speed = Math.min(FASTEST, Math.max(SLOWEST, run.speed + growth * dt));
    this.#way += run.speed * dt;
    if (this.#way >= 1) this.#pass(run);
    else this.#place();
  }

  /** The next card is fully in the window; prepares the one after it. */
  #pass(run: Run): void {
    if (run.isLast) {
      this.finish();
      return;
    }
    this.#way %= 1;
    [this.#front, this.#next] = [this.#next, this.#front];
    run.isLast = !!run.target && run.speed === SLOWEST;
    this.#next.show(run.isLast ? run.target! : this.#anyone());
    this.#place();
  }

  #anyone(): number {
    return this.heroes[commontool.instance.getRandomNum(1, this.heroes.length) - 1];
  }

  #place(): void {
    this.#front.node.x = -this.#way * CARD.width;
    this.#next.node.x = (1 - this.#way) * CARD.width;
  }

  #show(hero: number): void {
    this.#front.show(hero);
    this.text_petName.text = clientdb.instance.getData('pet')?.[hero]?.name ?? '';
  }
}

export const rotatingCardCell = (name: string, at: readonly [number, number]): Node =>
  node(
    name,
    { at, with: part(rotatingcardcell) },
    sprite('', 'ui/panel/dark', { size: [CARD.width + 12, CARD.height + 12] }),
    node(
      '',
      { size: [CARD.width, CARD.height], with: part(Clip) },
      node('panel_cards', {}, heroCard('panel_pet1'), heroCard('panel_pet2').setPosition(CARD.width, 0)),
    ),
    sprite('img_sel', 'ui/front/7', { size: [CARD.width + 10, CARD.height + 10], active: false }),
    node(
      'panel_name',
      { at: [0, 24 - CARD.height / 2] },
      nightText('text_petName', '', { at: [0, 12], fontSize: 28, bold: true }),
    ),
    node(
      'btn_lock',
      { at: [CARD.width / 2 - 30, CARD.height / 2 - 32], size: [88, 88], with: part(Button) },
      sprite('', 'ui/disc/1', { size: [58, 58] }),
      sprite('img_lock', 'ui/mark/unlock', { size: [44, 44] }),
    ),
  );
