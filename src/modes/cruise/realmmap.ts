import { Fit } from '#engine/layout/fit';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { fieldTypes, node, part, sprite } from '#engine/prefab';
import { stopTweens, tween } from '#engine/time/tween';
import { features } from '#main/features';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { countryOf, pictures, WIDTH } from '#modes/cruise/pictures';
import { CITIES, type Place, wayBetween } from '#modes/cruise/realm';
import { pictures as treasure } from '#modes/goldboss/pictures';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';

/** The hero's speed, px a second. */
const PACE = 500;
/** Every second place of a way has a visible step. */
const STEP = 2;
/** The city where the hero begins: the market in the middle. */
const HOME = 4;
/** The part of the country that stays visible on all screens: all cities. */
const ROOM = { top: -340, bottom: -985, above: 290, below: 420 };
const HERO = 0.4;

/** A point of the country, in the space of this map. */
const onMap = ([x, y]: Place): [number, number] => [x - WIDTH / 2, -y];

/** A country with six cities, and the hero on his way through it. */
export class realmmap extends basecomponent {
  img_country!: Sprite;
  node_way!: Node;
  node_find!: Node;
  node_traveller!: Node;
  node_hero!: Node;
  node_beast!: Node;
  #beast!: latemodel;
  #city = HOME;

  override onLoad(): void {
    super.onLoad();
    this.#beast = lateBeast(this.node_beast);
    this.#beast.show(features.beasts()[0] ?? '');
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    this.node_traveller.setPosition(...onMap(CITIES[HOME]));
    this.node_find.active = false;
  }

  /** On which side there is room beside the hero: 1 right, -1 left. */
  get freeSide(): number {
    return this.node_traveller.x > 0 ? -1 : 1;
  }

  /** The land of a chapter of the main line. */
  show(chapter: number): void {
    this.img_country.picture = countryOf(chapter);
  }

  /** Golden steps lead to another city, the hero runs there, and they go out behind him. */
  travel(arrived: () => void): void {
    const others = CITIES.map((_, i) => i).filter((city) => city !== this.#city);
    const goal = others[Math.floor(Math.random() * others.length)];
    const way = wayBetween(this.#city, goal);
    this.#city = goal;
    const steps = this.#light(way);
    this.#move('run');
    this.node_find.active = false;
    const seconds = lengthOf(way) / PACE;
    const onStep = (share: number) => {
      const place = share * (way.length - 1);
      this.#stand(way, place);
      for (const [i, step] of steps.entries()) step.active = i * STEP > place;
    };
    tween(this.node_traveller)
      .to(seconds, {}, { onStep })
      .call(() => {
        this.#move('wait');
        arrived();
      })
      .start();
  }

  /** Something hops out of the ground beside the hero. */
  find(): void {
    const { node_find: found } = this;
    const { x, y } = this.node_traveller;
    stopTweens(found);
    found.active = true;
    found.opacity = 255;
    found.scale = 0.2;
    found.setPosition(x + 66, y - 10);
    tween(found)
      .together(
        tween(found).to(0.3, { scale: 1 }, { ease: 'backOut' }),
        tween(found)
          .to(0.14, { y: y + 46 }, { ease: 'sineOut' })
          .to(0.16, { y: y + 4 }, { ease: 'sineIn' }),
      )
      .delay(1.2)
      .to(0.3, { opacity: 0 })
      .start();
  }

  #light(way: readonly Place[]): Node[] {
    this.node_way.destroyChildren();
    return way
      .filter((_, i) => i % STEP === 0)
      .map((place, i) => {
        const step = this.node_way.add(sprite('step', pictures.step, { at: onMap(place), scale: 0 }));
        tween(step)
          .delay(0.012 * i)
          .to(0.12, { scale: 1 }, { ease: 'backOut' })
          .start();
        return step;
      });
  }

  #stand(way: readonly Place[], place: number): void {
    const from = Math.min(Math.floor(place), way.length - 2);
    const [a, b] = [onMap(way[from]), onMap(way[from + 1])];
    const share = place - from;
    this.node_traveller.setPosition(a[0] + share * (b[0] - a[0]), a[1] + share * (b[1] - a[1]));
    if (Math.abs(b[0] - a[0]) > 1) this.node_traveller.scaleX = b[0] > a[0] ? 1 : -1;
  }

  #move(animation: 'run' | 'wait'): void {
    this.node_hero.getComponent(rolemodel)!.setAnimation(0, animation, true);
    this.#beast.play(animation);
  }
}

function lengthOf(way: readonly Place[]): number {
  return way.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - way[i][0], y - way[i][1]), 0);
}

fieldTypes.realm = realmmap;

/** Named `realm_...` it fills the field of the same name. */
export const realmMap = (name: string): Node =>
  node(
    name,
    { with: [part(realmmap), part(Fit, ROOM)] },
    sprite('img_country', '', { anchor: [0.5, 1] }),
    node('node_way'),
    node(
      'node_find',
      {},
      sprite('', 'effect/rays', { at: [0, 24], size: [190, 190], color: colour.straw, opacity: 200 }),
      sprite('', treasure.chest, { at: [0, 26], scale: 0.3 }),
    ),
    node(
      'node_traveller',
      {},
      sprite('', 'effect/glow', { at: [0, 6], size: [260, 130], color: colour.straw, opacity: 70 }),
      node('node_beast', { at: [-62, 8], scale: 0.34 }),
      hero('node_hero', { scale: HERO }),
    ),
  );
