import { type Container, RenderTexture, type WebGLRenderer } from 'pixi.js';
import { DESIGN, engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { paint } from '#engine/render/quads';
import { Region } from '#engine/render/region';
import { View } from '#engine/render/view';

/** Draws all that is beneath a popup into one picture, and shows that for as long as only the popup changes. */
export class Beneath {
  #cover: Node | undefined;
  #texture: RenderTexture | undefined;
  #hidden: readonly View[] = [];
  readonly #picture = new View();

  constructor(
    readonly gl: WebGLRenderer,
    readonly world: Container,
  ) {}

  /** Shows the picture in place of the views beneath the popup, and draws it first if there is none yet. */
  show(cover: Node): void {
    if (cover === this.#cover) return;
    this.hide();
    const { gl, world } = this;
    const { width, height } = gl;
    const { below, above } = around(cover.view!, world);
    if (this.#texture?.width !== width || this.#texture.height !== height) {
      this.#texture?.destroy(true);
      this.#texture = RenderTexture.create({ width, height });
    }
    for (const view of above) view.visible = false;
    gl.render({ container: world, target: this.#texture, clearColor: gl.background.color });
    for (const view of above) view.show();
    for (const view of below) view.visible = false;
    this.#place(new Region(this.#texture));
    this.#hidden = below;
    this.#cover = cover;
  }

  /** Shows the views themselves again, because one of them has changed. */
  hide(): void {
    if (!this.#cover) return;
    this.#cover = undefined;
    this.world.removeChild(this.#picture);
    for (const view of this.#hidden) view.show();
    this.#hidden = [];
  }

  /** Frees the picture when no popup is open. */
  free(): void {
    this.hide();
    this.#texture?.destroy(true);
    this.#texture = undefined;
  }

  #place(region: Region): void {
    const { width, height } = engine.visible;
    const left = (DESIGN.width - width) / 2;
    const top = (-DESIGN.height - height) / 2;
    const picture = this.#picture;
    picture.begin();
    picture.quads(region).rect(left, top, left + width, top + height, region, paint(0xffffff), 0);
    picture.finish();
    this.world.addChildAt(picture, 0);
  }
}

/** `below`: all that is drawn before a view; `above`: the view and all after it. Its parents are in neither. */
function around(view: View, world: Container): { below: View[]; above: View[] } {
  const below: View[] = [];
  const above = [view];
  for (let inner = view; inner.parent && inner.parent !== world; inner = inner.parent as View) {
    const beside = inner.parent.children as View[];
    const at = beside.indexOf(inner);
    below.push(...beside.slice(0, at));
    above.push(...beside.slice(at + 1));
  }
  return { below, above };
}
