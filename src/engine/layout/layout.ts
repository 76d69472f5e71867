import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Change, changed, type Node } from '#engine/node';

type Align = 'start' | 'center' | 'end';

const share = { start: 0, center: 0.5, end: 1 } as const;

/**
 * Places the node's active children in a row, a column or a grid, from the upper left. Changes show by the next frame;
 * `apply()` places them at once, on a hidden node too. Scales of the children don't count.
 */
export class Layout extends Component {
  type: 'row' | 'column' | 'grid' = 'row';
  /** Grid: children per line; 0 means as many as fit. */
  count = 0;
  spacingX = 0;
  spacingY = 0;
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  /** 'container' fits the node to its children: the width of a row, the height of a column or grid. */
  resize: 'none' | 'container' = 'none';
  /** Where the children are in spare room. Default: at the upper left, but rows and columns are centred across. */
  alignX: Align | undefined;
  alignY: Align | undefined;

  /** Layouts inside this one come first, then this one, then those around it, as its size may have changed. */
  apply(): void {
    if (!this.enabled) return;
    this.#applyBelow();
    for (let node = this.node.parent; node; node = node.parent) {
      const above = node.getComponent(Layout);
      if (!above?.enabled) break;
      above.#arrange();
    }
  }

  override onEnable(): void {
    this.apply();
  }

  #applyBelow(): void {
    for (const child of this.node.children) {
      const layout = child.active ? child.getComponent(Layout) : null;
      if (layout?.enabled) layout.#applyBelow();
    }
    this.#arrange();
  }

  #arrange(): void {
    const { node } = this;
    const children = node.children.filter((child) => child.active);
    const grid = this.type === 'grid';
    // `along` is the direction of a line, `across` that in which lines follow one another.
    const [along, across] = this.type === 'column' ? ([Y, X] as const) : ([X, Y] as const);
    const spacing = { width: this.spacingX, height: this.spacingY };
    const padding = { width: this.left + this.right, height: this.top + this.bottom };
    const room = { width: node.width - padding.width, height: node.height - padding.height };

    const cell = grid ? Math.max(0, ...children.map((child) => child[along])) : undefined;
    const fitting = Math.floor((room[along] + spacing[along]) / ((cell ?? 0) + spacing[along] || 1));
    const perLine = grid ? this.count || Math.max(1, fitting) : children.length || 1;
    const lines: { children: Node[]; length: number; depth: number }[] = [];
    for (let i = 0; i < children.length; i += perLine) {
      const line = children.slice(i, i + perLine);
      const length = line.reduce((sum, child) => sum + (cell ?? child[along]) + spacing[along], -spacing[along]);
      lines.push({ children: line, length, depth: Math.max(...line.map((child) => child[across])) });
    }
    const longest = Math.max(0, ...lines.map((line) => line.length));
    const depth = Math.max(
      0,
      lines.reduce((sum, line) => sum + line.depth + spacing[across], -spacing[across]),
    );

    if (this.resize === 'container') {
      const [grown, size] = grid ? [across, depth] : [along, longest];
      room[grown] = size;
      node.setSize(room.width + padding.width, room.height + padding.height);
    }
    const align = {
      width: share[this.alignX ?? (this.type === 'column' ? 'center' : 'start')],
      height: share[this.alignY ?? (this.type === 'row' ? 'center' : 'start')],
    };
    const at = { width: 0, height: 0 };
    at[across] = (room[across] - depth) * align[across];
    for (const line of lines) {
      // The last line of a grid begins where the others do.
      at[along] = (room[along] - longest) * align[along];
      for (const child of line.children) {
        const slot = { width: child.width, height: child.height };
        slot[along] = cell ?? child[along];
        slot[across] = line.depth;
        this.#put(
          child,
          at.width + (slot.width - child.width) * (grid ? 0.5 : align.width),
          at.height + (slot.height - child.height) * (grid ? 0.5 : align.height),
        );
        at[along] += slot[along] + spacing[along];
      }
      at[across] += line.depth + spacing[across];
    }
  }

  /** `x` and `y`: the child's upper left corner, measured from the upper left corner inside the paddings. */
  #put(child: Node, x: number, y: number): void {
    const { node } = this;
    child.x = -node.width * node.anchorX + this.left + x + child.width * child.anchorX;
    child.y = node.height * (1 - node.anchorY) - this.top - y - child.height * (1 - child.anchorY);
  }
}

const X = 'width';
const Y = 'height';

const SIZES = Change.look | Change.children | Change.shown;

const due = new Set<Layout>();

// Arranges the layouts around all changed nodes before the frame is drawn.
engine.systems.push(() => {
  for (let i = 0; i < changed.count; ) {
    for (; i < changed.count; i++) {
      const node = changed.items[i];
      if (!(node.changes & SIZES)) continue;
      const own = node.getComponent(Layout);
      const above = node.parent?.getComponent(Layout);
      if (own?.life.on) due.add(own);
      if (above?.life.on) due.add(above);
    }
    for (const layout of due) layout.apply();
    due.clear();
  }
});
