import { toggle } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { storage } from '#engine/platform/storage';
import { instantiate, label, node, sprite } from '#engine/prefab';
import { stopTweens, tween } from '#engine/time/tween';
import type { Toggle } from '#engine/touch/toggle';
import { dropCell, dropcell } from '#growth/instruments/draws/dropcell';
import { pictures } from '#growth/instruments/draws/pictures';
import { features } from '#main/features';
import { colour, nightText } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import { softSides } from '#ui/nodes/softsides';
import { basetip } from '#ui/popups/basetip';
import { playOnce } from '#ui/skeletons/playonce';
import type { spinebase } from '#ui/skeletons/spinebase';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { onPaper } from '#ui/views/tabview';

/** Seconds until the chest is open, between two things, and for which each thing flies. */
const OPENING = 0.5;
const STEP = 0.1;
const LEAP = 0.32;
/** Seconds before a tap can close the popup, so that a hasty second tap doesn't hide the results. */
const GLANCE = 0.4;

/** From quality `RARE` on the chest bursts open, from `RAREST` on a pillar of light stands in it. */
const RARE = 5;
const RAREST = 6;
const { UI_DanChouR, UI_DanChouS, UI_DanChouSS } = AudioConfig;
/** Opacity of the chest's light if nothing rare was drawn. */
const DIM = 110;

/** Ten things above the chest; the best one gets the second place. */
const TEN = [
  [-222, 352],
  [0, 376],
  [222, 352],
  [-264, 158],
  [-90, 172],
  [90, 172],
  [264, 158],
  [-196, -20],
  [0, -8],
  [196, -20],
] as const;
const BEST = 1;

/** A single thing is larger, and leaves room for text below it. */
const ONE = { x: 0, y: 210, scale: 1.7 };

/** Thirty stand closer, in five columns. */
const thirty = (i: number) => [138 * ((i % 5) - 2), 434 - 120 * Math.floor(i / 5)] as const;
const CLOSER = 0.8;

interface Thing {
  node: Node;
  quality: number;
  /** Its position and size after the flight. */
  rest: { x: number; y: number; scale: number };
}

/** The results of a draw fly out of a chest. The first tap skips the animation, the next one closes the popup. */
export abstract class feasttip extends basetip {
  /** The popup from which the player has drawn again; it closes when the new results open. */
  static #left: feasttip | undefined;
  node_chest!: Node;
  node_drops!: Node;
  node_foot!: Node;
  img_light!: Sprite;
  img_pillar!: Sprite;
  check_skip!: Toggle;
  protected chest: spinebase | undefined;
  protected isShown = false;
  #isSeen = false;
  readonly #things: Thing[] = [];
  readonly #told = new Set<string>();

  /** The sound for the rarest things. */
  protected readonly legend: string = UI_DanChouSS;

  /** Storage key of the setting that skips the animation. */
  protected abstract readonly skips: string;

  /** Called when a thing begins to fly. */
  protected leaps(_thing: Node): void {}
  /** Called when everything is shown. */
  protected abstract shownAll(): void;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.check_skip.checked = storage.get(this.skips) === '1';
    this.check_skip.onClick(() => storage.set(this.skips, this.check_skip.checked ? '1' : '0'), this);
  }

  override onTouchMask(): void {
    if (!this.isShown) this.#skip();
    else if (this.#isSeen) this.leave();
  }

  /** Closes the popup, then offers gifts that were unlocked meanwhile. */
  protected leave(): void {
    this.hide();
    features.offerGifts();
  }

  /** Makes a cell for each of up to thirty things, and places it. */
  protected lay(drops: readonly Drop[]): dropcell[] {
    const cells = drops.map((drop) => {
      const cell = this.node_drops.add(instantiate(dropCell)).getComponent(dropcell)!;
      cell.setData(drop);
      return cell;
    });
    if (cells.length === 1) {
      const [{ node: thing, quality }] = cells;
      thing.setPosition(ONE.x, ONE.y);
      this.put(thing, quality, ONE.scale);
      return cells;
    }
    const isMany = cells.length > TEN.length;
    const places = [...cells];
    if (isMany) this.node_chest.setPosition(0, -330).scale = 0.6;
    else {
      const at = cells.indexOf(cells.reduce((a, b) => (b.quality > a.quality ? b : a)));
      [places[at], places[BEST]] = [places[BEST], places[at]];
    }
    places.forEach((cell, i) => {
      const [x, y] = isMany ? thirty(i) : TEN[i];
      cell.node.setPosition(x, y);
      this.put(cell.node, cell.quality, isMany ? CLOSER : cell.scale);
    });
    return cells;
  }

  /** Hides a thing until `open` lets it fly out of the chest. */
  protected put(thing: Node, quality: number, scale = 1): void {
    this.#things.push({ node: thing, quality, rest: { x: thing.x, y: thing.y, scale } });
    thing.opacity = 0;
  }

  /** This popup stays open until the next results replace it. */
  protected drawnAgain(): void {
    feasttip.#left = this;
  }

  /** Opens the chest; everything that was `put` flies out of it. */
  protected open(chest: string): void {
    feasttip.#left?.setHideCallFunc(() => {});
    feasttip.#left?.hide();
    feasttip.#left = undefined;
    this.node_foot.active = false;
    const best = this.#best;
    this.img_light.node.opacity = best < RARE ? DIM : 255;
    this.img_pillar.node.active = best >= RAREST;
    audiomanager.instance.playEffect(AudioConfig.UI_LunPanChouJiang);
    spinemanager.instance.createSpine(chest, (made) => {
      if (!made || !this.valid) return;
      this.chest = this.node_chest.add(made);
      made.setAnimation(0, this.isShown ? 'wait02' : 'click01', this.isShown);
    });
    if (this.check_skip.checked) {
      this.#skip();
      return;
    }
    if (best >= RARE) this.once(() => playOnce(this.node_chest, 'eft_ui_236', 'wait', 0, 100), OPENING);
    const { x, y } = this.node_chest;
    for (const [i, { node: thing, quality, rest }] of this.#things.entries()) {
      thing.setPosition(x, y + 90).scale = 0.1;
      tween(thing)
        .delay(OPENING + STEP * i)
        .call(() => {
          thing.opacity = 255;
          this.leaps(thing);
        })
        .to(LEAP, rest, { ease: 'backOut' })
        .call(() => this.#ring(quality))
        .start();
    }
    this.once(this.#showAll, OPENING + STEP * this.#things.length + LEAP);
  }

  get #best(): number {
    return Math.max(0, ...this.#things.map(({ quality }) => quality));
  }

  #skip(): void {
    this.#ring(this.#best);
    this.#showAll();
  }

  /** Each rare sound plays only once; after that the thing gets the plain one. */
  #ring(quality: number): void {
    const sounds = [UI_DanChouR, UI_DanChouS, UI_DanChouSS, this.legend];
    const sound = sounds[Math.max(0, Math.min(quality - RARE + 2, sounds.length - 1))];
    audiomanager.instance.playEffect(this.#told.has(sound) ? UI_DanChouR : sound);
    this.#told.add(sound);
  }

  readonly #showAll = (): void => {
    if (this.isShown) return;
    this.isShown = true;
    this.unschedule(this.#showAll);
    for (const { node: thing, rest } of this.#things) {
      stopTweens(thing);
      Object.assign(thing, rest, { opacity: 255 });
    }
    this.chest?.setAnimation(0, 'wait02', true);
    this.node_foot.active = true;
    this.once(() => (this.#isSeen = true), GLANCE);
    this.shownAll();
  };
}

/** Builds the prefab. `above`: what else stands above the chest; `foot`: what shows below it after the animation. */
export const feast = (name: string, component: feasttip, above: Node[], foot: Node[]): Node =>
  node(
    name,
    { with: component },
    sprite('', 'ui/scene/splash', { at: [0, -78], size: [1190, 1984], color: 0x435468 }),
    softSides(),
    sprite('img_light', pictures.fountain, { at: [0, 210], size: [1080, 1740] }),
    sprite('img_pillar', 'effect/pillar', { at: [0, 210], size: [210, 900], color: 0xffd9f2, opacity: 150 }),
    node('node_chest', { at: [0, -330] }),
    node('node_drops'),
    ...above,
    node(
      'node_title',
      {},
      sprite('', 'ui/mask/light', { at: [0, 560], size: [660, 200] }),
      sprite('', 'ui/title/ribbon', { at: [0, 556], size: [440, 88] }),
      label('', 411630, { at: [0, 558], size: [330, 48], family: 'title', fontSize: 36, color: colour.cream }),
    ),
    onPaper('node_foot', ...foot),
  );

/** A checkbox at the lower edge. */
export const feastCheck = (name: string, words: number, x: number): Node =>
  toggle(
    name,
    { at: [x, -588], size: [230, 64] },
    sprite('', 'ui/check/off', { at: [-84, 0], size: [46, 46] }),
    sprite('mark', 'ui/check/on', { at: [-84, 0], size: [46, 46] }),
    nightText('', words, { at: [-50, 0], anchor: [0, 0.5], fontSize: 25, bold: true }),
  );
