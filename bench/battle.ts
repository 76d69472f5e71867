import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import type { SkeletonData } from '#engine/skeleton/skeletondata';
import { loadSkeleton } from '#engine/skeleton/skeletonfor';
import { tween } from '#engine/time/tween';

const FOES = ['toad', 'beetle', 'bat', 'wolf'];
const FOE_COUNT = 200;
const BULLET_COUNT = 300;

/** The same in every run. */
let state = 1;
function random(): number {
  state = (state * 16807) % 2147483647;
  return state / 2147483647;
}

/** Walks in from the edge, is hit every second, falls at the fourth blow. */
class Foe extends Component {
  #life = 4;
  #rest = random();

  override update(dt: number): void {
    const { node } = this;
    const far = Math.hypot(node.x, node.y);
    if (far > 90) node.setPosition(node.x - (node.x / far) * 40 * dt, node.y - (node.y / far) * 40 * dt);
    this.#rest -= dt;
    const skeleton = node.getComponent(Skeleton)!;
    if (skeleton.effect === 'flash' && this.#rest < 0.9) skeleton.effect = 'none';
    if (this.#rest > 0) return;
    this.#rest = 1;
    skeleton.effect = 'flash';
    write(node);
    if (--this.#life) return;
    drop(node);
    bearFoe(node.parent!);
    node.destroy();
  }
}

class Bullet extends Component {
  #left = random();
  #x = 0;
  #y = 0;

  override onLoad(): void {
    const turn = random() * 2 * Math.PI;
    this.#x = 400 * Math.cos(turn);
    this.#y = 400 * Math.sin(turn);
    this.node.angle = (turn * 180) / Math.PI;
  }

  override update(dt: number): void {
    const { node } = this;
    node.setPosition(node.x + this.#x * dt, node.y + this.#y * dt);
    this.#left -= dt;
    if (this.#left > 0) return;
    bearBullet(node.parent!);
    node.destroy();
  }
}

let figures: SkeletonData[] = [];

function bearFoe(layer: Node): void {
  const turn = random() * 2 * Math.PI;
  const far = 150 + random() * 450;
  const skeleton = part(Skeleton, { data: figures[Math.floor(random() * figures.length)] });
  layer.add(node('foe', { at: [far * Math.cos(turn), far * Math.sin(turn)], with: [skeleton, part(Foe)] }));
  skeleton.play(0, 'run', true);
}

function bearBullet(layer: Node): void {
  layer.add(sprite('bullet', 'bare/yin-yang', { size: [32, 32], color: 0xffe29a, with: part(Bullet) }));
}

/** The number that flies up from a blow. */
function write({ x, y }: Node): void {
  const text = String(Math.floor(100 + random() * 99900));
  const number = label('number', text, { at: [x, y + 40], fontSize: 28, outline: { color: 0x14202c, width: 3 } });
  engine.scene!.find('numbers')!.add(number);
  const rise = tween(number).by(0.6, { y: 60 }, { ease: 'quadOut' });
  rise.to(0.2, { opacity: 0 }).call(() => number.destroy());
  rise.start();
}

/** What a foe leaves flies to the hero. */
function drop({ x, y }: Node): void {
  const orb = sprite('orb', 'icon/item/two-coins', { at: [x, y], size: [20, 20] });
  engine.scene!.find('bullets')!.add(orb);
  tween(orb)
    .to(0.7, { x: 0, y: 0 }, { ease: 'quadIn' })
    .call(() => orb.destroy())
    .start();
}

/**
 * What the engine has to carry at a battle's fullest moment: 200 living foes, 300 bullets, numbers and drops, all of
 * them born and gone again and again. The game's own battle can take its place once it has a picture.
 */
export async function startBattle(): Promise<void> {
  figures = (await Promise.all(FOES.map((code) => loadSkeleton(`model/enemy/${code}/${code}`)))).filter((one) => !!one);
  const [foes, bullets] = [new Node('foes'), new Node('bullets')];
  engine.run(node('battle', { at: [360, 640] }, foes, bullets, new Node('numbers')));
  for (let i = 0; i < FOE_COUNT; i++) bearFoe(foes);
  for (let i = 0; i < BULLET_COUNT; i++) bearBullet(bullets);
}

export const stepBattle = (): void => engine.frame(1 / 60);
