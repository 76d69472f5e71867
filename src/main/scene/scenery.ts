import { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { tween } from '#engine/time/tween';

const MOON = [180, 348] as const;
const STARS = [
  [-330, 560],
  [-180, 690],
  [-60, 500],
  [60, 640],
  [300, 600],
] as const;
/** Height, width, strength and seconds of a drift to the side. */
const MIST = [
  [70, 900, 60, 26],
  [-80, 1100, 75, 34],
  [-220, 1000, 90, 41],
] as const;
const LANTERNS = 6;

const between = (low: number, high: number) => low + Math.random() * (high - low);

/** The valley at night behind the views, with pulsing moonlight, drifting mist, twinkling stars and rising lanterns. */
export class scenery extends Component {
  node_moon!: Node;
  node_stars!: Node;
  node_mist!: Node;
  node_lanterns!: Node;

  override onLoad(): void {
    const moon = this.node_moon;
    tween(moon)
      .to(3.6, { opacity: 70, scale: 1.06 }, breath)
      .to(3.6, { opacity: 30, scale: 1 }, breath)
      .forever()
      .start();
    this.node_stars.children.forEach((star, i) => {
      tween(star)
        .delay(0.7 * i)
        .to(0.9, { opacity: 230 }, breath)
        .to(1.4, { opacity: 20 }, breath)
        .delay(1.5)
        .forever()
        .start();
    });
    this.node_mist.children.forEach((mist, i) => {
      const [way, seconds] = [i % 2 ? -260 : 260, MIST[i][3]];
      tween(mist).to(seconds, { x: way }, breath).to(seconds, { x: -way }, breath).forever().start();
    });
    for (const [i, lantern] of this.node_lanterns.children.entries()) rise(lantern, i / LANTERNS);
  }
}

const breath = { ease: 'sineInOut' } as const;

/** Lets a lantern rise from behind the hills, again and again. `done`: the share of the first way already made. */
function rise(lantern: Node, done = 0): void {
  const [low, high] = [-300, between(420, 640)];
  const [x, sway, seconds] = [between(-400, 400), between(20, 60), between(34, 52)];
  const way = { share: done };
  tween(way, lantern)
    .to(
      seconds * (1 - done),
      { share: 1 },
      {
        onStep: () => {
          const { share } = way;
          lantern.setPosition(x + sway * Math.sin(share * 9), low + (high - low) * share);
          lantern.scale = 1 - 0.55 * share;
          lantern.opacity = 255 * Math.min(1, share * 8, (1 - share) * 4);
        },
      },
    )
    .call(() => rise(lantern))
    .start();
}

const light = (
  name: string,
  color: number,
  size: readonly [number, number],
  opacity = 255,
  at?: readonly [number, number],
) => sprite(name, 'effect/glow', { color, size, opacity, at });

/** The scenery of a scene; it covers every shape of screen. */
export function valley(name: string): Node {
  return sprite(
    name,
    'ui/scene/main',
    { with: [part(Backdrop), part(scenery)] },
    light('node_moon', 0xfff3cf, [560, 560], 30, MOON),
    node('node_stars', {}, ...STARS.map((at) => sprite('star', 'effect/spark', { at, size: [20, 20], opacity: 20 }))),
    node('node_mist', {}, ...MIST.map(([y, width, opacity]) => light('mist', 0xcfe6da, [width, 150], opacity, [0, y]))),
    node(
      'node_lanterns',
      {},
      ...Array.from({ length: LANTERNS }, () =>
        node(
          'lantern',
          { opacity: 0 },
          light('glow', 0xff9d45, [130, 130], 170),
          sprite('paper', 'effect/lantern', { size: [28, 35] }),
        ),
      ),
    ),
  );
}
