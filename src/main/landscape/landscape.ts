import { weatherPlan } from '#art/bodies/weather';
import { strips } from '#art/lands/land';
import { landDrawing, landOf } from '#art/lands/lands';
import { addPictures } from '#art/picture';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { Belt } from '#engine/picture/belt';
import { fieldTypes, node, type Place, part, sprite } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { SkeletonData } from '#engine/skeleton/skeletondata';
import { tween } from '#engine/time/tween';

addPictures(landDrawing);

/** Lower edge of each strip above the shore, and its speed compared with the road's. */
const STRIPS = {
  far: [100, 0.05],
  near: [100, 0.33],
  road: [-8, 1],
  water: [-strips.water[1], 0],
} as const;
/** Height above the shore at which the sky begins. */
const HORIZON = 100;
/** Seconds to fade from one place to another, and before that, to load the new pictures. */
const FADE = 0.5;
const DECODING = 0.1;

/**
 * The landscape of a chapter, which moves as somebody walks. The node's middle lies on the shore, the figures stand a
 * little above it. It covers screens of any shape.
 */
export class landscape extends Component {
  node_back!: Node;
  node_front!: Node;
  node_weather!: Node;
  #chapter = 0;
  #passed = 0;
  #belts: Belt[] = [];

  override onEnable(): void {
    engine.root.on('resize', this.#fit, this);
  }

  override onDisable(): void {
    engine.root.off('resize', this.#fit, this);
  }

  /** Fades from the present place into a chapter's. */
  show(chapter: number): void {
    if (chapter === this.#chapter) return;
    const isFirst = !this.#chapter;
    this.#chapter = chapter;
    const path = `land/${chapter}`;
    const { orb, weather } = landOf(chapter);
    const [at, color] = [orb.at, Number(`0x${orb.glow.slice(1)}`)];
    const old = this.#layers();
    this.node_back.add(sprite('sky', `${path}/sky`, { at: [0, HORIZON], anchor: [0.5, 0], size: [1, 1] }));
    this.node_back.add(sprite('halo', 'effect/glow', { at, color, size: [540, 540], opacity: 120 }));
    this.node_back.add(sprite('orb', `${path}/orb`, { at }));
    this.#belt(this.node_back, path, 'far');
    this.#belt(this.node_front, path, 'near');
    this.node_front.add(sprite('depth', `${path}/depth`, { anchor: [0.5, 1], size: [1, 1] }));
    this.#belt(this.node_front, path, 'water');
    this.#belt(this.node_front, path, 'road');
    const data = new SkeletonData(`${path}/weather`, weatherPlan(weather));
    const air = this.node_weather.add(node('weather', { with: part(Skeleton, { data }) }));
    air.getComponent(Skeleton)!.play(0, 'wait', true);
    this.#fit();
    this.walk(0);
    for (const layer of old) leave(layer);
    if (!isFirst) for (const layer of this.#layers()) if (!old.includes(layer)) arrive(layer);
  }

  /** Moves on to the right by this distance. */
  walk(distance: number): void {
    this.#passed += distance;
    for (const belt of this.#belts) belt.pass(this.#passed);
  }

  #layers(): Node[] {
    return [this.node_back, this.node_front, this.node_weather].flatMap(({ children }) => children);
  }

  #belt(parent: Node, path: string, strip: keyof typeof strips): void {
    const [y, pace] = STRIPS[strip];
    const belt = part(Belt, { picture: `${path}/${strip}`, width: strips[strip][0], pace });
    parent.add(node(strip, { at: [0, y], with: belt }));
    this.#belts = [...this.#belts.filter(({ valid }) => valid), belt];
  }

  /** Stretches sky and depth to the edges of the screen. */
  #fit(): void {
    const { width, height } = engine.visible;
    const middle = this.node.toLocal(360, 640).y;
    for (const layer of this.#layers()) {
      if (layer.name === 'sky') layer.setSize(width + 2, middle + height / 2 - HORIZON + 1);
      if (layer.name === 'depth') layer.setSize(width + 2, height / 2 - middle + 1);
    }
  }
}

fieldTypes.land = landscape;

/** These opaque layers stay until the new ones above them are fully visible, so that nothing shines through. */
const GROUND = ['sky', 'depth', 'road'];

function leave(layer: Node): void {
  const fade = tween(layer).delay(DECODING);
  if (GROUND.includes(layer.name)) fade.delay(FADE);
  else fade.to(FADE, { opacity: 0 });
  fade.call(() => layer.destroy()).start();
}

function arrive(layer: Node): void {
  const { opacity } = layer;
  layer.opacity = 0;
  tween(layer).delay(DECODING).to(FADE, { opacity }).start();
}

/** A landscape in a prefab; `distant` stands in front of the horizon, `figures` on the road. */
export function land(name: string, place: Place, distant = node(''), figures = node('')): Node {
  return node(
    name,
    { ...place, with: part(landscape) },
    node('node_back'),
    distant,
    node('node_front'),
    figures,
    node('node_weather'),
  );
}
