// Runs in the page: living figures beside the hero.

import { loadSkeleton } from '#art/bodies/skeletonfor';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { label, node, sprite } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { Skeleton } from '#engine/skeleton/skeleton';
import { startHost } from '#engine/web/host';

/** Animations, and the shares of them that are shown. */
const MOMENTS: [name: string, ...shares: number[]][] = [
  ['wait', 0.25, 0.75],
  ['run', 0, 0.25, 0.5, 0.75],
  ['windup', 0.5, 1],
  ['atk', 0.2, 0.4, 0.7],
  ['windup2', 1],
  ['atk2', 0.4],
  ['windup3', 0.8],
  ['atk3', 0.4],
  ['roar', 0.5],
  ['hit', 0.5],
  ['fail', 0.5, 1],
];
/** A hero of 390 units is as high in battle. */
const HERO = 0.375;

async function figure(path: string, x: number, y: number, scale: number): Promise<Skeleton> {
  const data = await loadSkeleton(path);
  if (!data) throw new Error(`no figure "${path}"`);
  return node('', { at: [x, y], scale }).addComponent(Skeleton, { data, skin: 'shadow' });
}

async function hero(x: number, y: number, scale: number): Promise<Node> {
  const who = 'model/role/role_002/role_002_1/role_002_1';
  const body = await figure(`${who}_st/role_002_1_st`, x, y, scale * HERO);
  const arm = await figure(`${who}_sb/role_002_1_sb`, -18, 216, 1);
  body.play(0, 'wait01', true);
  arm.play(0, 'wait', true);
  body.node.add(arm.node);
  return body.node;
}

async function stage(): Promise<Node> {
  await startHost(new Renderer());
  const { width, height } = engine.visible;
  const ground = sprite('', 'ui/mask/white', { size: [width, height], color: 0x5b7f78 });
  const scene = node('scene', { at: [360, 640] }, ground);
  engine.run(scene);
  return scene;
}

/** A row for each path, a column for each moment. Figures that are too large for their place are made smaller. */
export async function film(paths: string[], scale: number, high: number): Promise<void> {
  const scene = await stage();
  engine.speed = 0;
  const { width, height } = engine.visible;
  const moments = MOMENTS.flatMap(([name, ...shares]) => shares.map((share) => [name, share] as const));
  const wide = width / (moments.length + 0.4);
  for (const [row, path] of paths.entries()) {
    for (const [column, [name, share]] of moments.entries()) {
      const x = -width / 2 + wide * (column + 0.7);
      const skeleton = await figure(path, x, height / 2 - (row + 1) * high, scale);
      const { plan } = skeleton.data!;
      skeleton.node.scale *= Math.min(1, (0.8 * high) / plan.height, (1.1 * wide) / plan.width);
      skeleton.play(0, name);
      skeleton.advance(share * skeleton.data!.animation(name)!.seconds);
      if (name === 'hit') skeleton.effect = 'flash';
      scene.add(skeleton.node);
      if (!row) scene.add(label('', `${name} ${share}`, { at: [x, height / 2 - 10], fontSize: 14 }));
    }
  }
}

/** Everybody moves around the hero, as large as in battle. */
export async function crowd(paths: string[], scale: number, high: number): Promise<void> {
  const scene = await stage();
  const { width, height } = engine.visible;
  const columns = Math.floor(width / (high * 1.1));
  scene.add(await hero(-width / 2 + high * 0.6, height / 2 - 1.8 * high, scale));
  for (const [i, path] of paths.entries()) {
    const column = (i % (columns - 1)) + 1;
    const row = Math.floor(i / (columns - 1));
    const skeleton = await figure(
      path,
      -width / 2 + high * 1.1 * (column + 0.5),
      height / 2 - (row + 0.9) * high,
      scale,
    );
    skeleton.play(0, i % 3 ? 'run' : 'wait', true);
    scene.add(skeleton.node);
  }
}
