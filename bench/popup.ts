import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { timeOf } from './measure';

/** Milliseconds to build, show and destroy a popup of 25 cells with a picture and two texts each. */
export function popupOpening(): number {
  engine.run(new Node('scene'));
  const cell = (_: unknown, i: number) =>
    sprite(
      `cell_${i}`,
      'ui/ground/3',
      { at: [i, i], with: part(Component) },
      sprite('icon', 'icon/item/two-coins', { size: [80, 80] }),
      label('text_name', `第${i}件装备`, { size: [90, 24], fontSize: 22 }),
      label('text_count', String(i * 1234), { fontSize: 18, bold: true }),
    );
  return timeOf(300, () => engine.scene!.add(node('popup', {}, ...Array.from({ length: 25 }, cell))).destroy());
}
