import {
  BREAK_PILL,
  CHEST_KEY,
  DIAMOND,
  FATE_LOT,
  GOLD,
  PHOENIX_FEATHER,
  SMALL_STAMINA_PILL,
  STAR_STONE,
  THUNDER_CHARM,
} from '#data/goods';
import type { ObjectRecord } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { grid } from '#engine/build';
import type { Class, Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { instantiate, node, type Prefab, sprite } from '#engine/prefab';
import type { Goods } from '#ui/goods/goods';

/**
 * What a feature's `samples.ts` exports: path of a prefab -> function that shows it with content. Prefabs that need no
 * content have no entry.
 */
export type Samples = Record<string, () => void | Promise<void>>;

const ITEMS = [
  GOLD,
  DIAMOND,
  BREAK_PILL,
  42102,
  STAR_STONE,
  THUNDER_CHARM,
  SMALL_STAMINA_PILL,
  FATE_LOT,
  PHOENIX_FEATHER,
  40051,
  40601,
  CHEST_KEY,
  42114,
];

/** `count` different objects, in growing numbers. */
export const sampleGoods = (count: number): Goods[] => ITEMS.slice(0, count).map((id, i) => ({ id, count: 5 ** i }));

/** The record of an item in the bag. */
export const sampleStack = (id: number, count: number): ObjectRecord => ({
  getBase: () => clientdb.instance.getData('item')![id],
  getCount: () => count,
  setCount: () => {},
});

/** Shows nodes above the game and below its popups; replaces the last sample. */
export function layOut(...shown: Node[]): void {
  const scene = engine.scene!;
  scene.find('sample')?.destroy();
  scene.insert(node('sample', {}, ...shown), scene.find('tips')!.siblingIndex);
}

/** Shows a widget once for each case, side by side; `count` per line. */
export function board<T extends Component>(
  prefab: Prefab,
  type: Class<T>,
  count: number,
  cases: ((widget: T) => void)[],
): () => void {
  return () => {
    const cells = cases.map((fill) => {
      const made = instantiate(prefab);
      fill(made.getComponent(type)!);
      return made;
    });
    const sheet = grid('cases', { count, spacingX: 36, spacingY: 60, size: [640, 0] }, ...cells);
    layOut(sprite('sheet', 'ui/panel/inner', { size: [690, sheet.height + 120] }, sheet));
  };
}
