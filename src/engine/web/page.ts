import { DESIGN, engine } from '#engine/engine';
import type { Point } from '#engine/node';

/** Converts between pixels of the page (y down) and design space; the canvas shows the visible part of it. */
export class Page {
  constructor(readonly canvas: HTMLCanvasElement) {}

  /** Pixels of the page for one unit. */
  get scale(): number {
    return this.canvas.getBoundingClientRect().width / engine.visible.width;
  }

  toDesign(x: number, y: number): Point {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    return {
      x: DESIGN.width / 2 + ((x - left) / width - 0.5) * engine.visible.width,
      y: DESIGN.height / 2 - ((y - top) / height - 0.5) * engine.visible.height,
    };
  }

  toPage(x: number, y: number): Point {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    return {
      x: left + ((x - DESIGN.width / 2) / engine.visible.width + 0.5) * width,
      y: top + (0.5 - (y - DESIGN.height / 2) / engine.visible.height) * height,
    };
  }
}
