import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { DOORS, TOP_BAR, topBar } from '#ui/views/topbar';

const GAP = 12;

interface Options {
  ground: string;
  /** Named `ranking_...` it fills the field of the same name. */
  ranking: string;
  /** Height of what lies below the ranking. */
  foot: number;
}

/** The screen of a battle against players: its ranking, and the buttons below. */
export function rankedView(name: string, view: Component, { ground, ranking, foot }: Options, ...doors: Node[]): Node {
  const height = engine.free.height - TOP_BAR - foot - DOORS - 3 * GAP;
  return node(
    name,
    { with: view },
    sprite('img_ground', ground, { at: [0, 36] }),
    node(
      'node_list',
      { size: [648, height], with: part(Widget, { to: 'screen', top: TOP_BAR + GAP }) },
      rankingList(ranking, { height }),
    ),
    node('node_foot', { size: [720, foot], with: part(Widget, { to: 'screen', bottom: DOORS + GAP }) }, ...doors),
    topBar('top_bar'),
  );
}
