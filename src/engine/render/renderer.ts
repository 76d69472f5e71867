import { Container, DOMAdapter, extensions, Texture, WebGLRenderer } from 'pixi.js';
import { DESIGN, engine, type Sight } from '#engine/engine';
import { Change, changed, type Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { coverNode, isCovered } from '#engine/picture/cover';
import type { Sheet } from '#engine/picture/sheet';
import { Sprite } from '#engine/picture/sprite';
import { drawn } from '#engine/picture/spriteframe';
import { Swarm } from '#engine/picture/swarm';
import { Atlas } from '#engine/render/atlas';
import { StageBatcher, stageShader } from '#engine/render/batcher';
import { Beneath } from '#engine/render/beneath';
import { drawSkeleton, dressSkeleton, isDressed } from '#engine/render/drawskeleton';
import { drawSprite } from '#engine/render/drawsprite';
import { drawSwarm, SheetPictures } from '#engine/render/drawswarm';
import { drawText } from '#engine/render/drawtext';
import { Glyphs } from '#engine/render/glyphs';
import { cut } from '#engine/render/mask';
import { pageUploader } from '#engine/render/page';
import { Pictures } from '#engine/render/pictures';
import { StagePipe } from '#engine/render/pipe';
import { Region } from '#engine/render/region';
import { View } from '#engine/render/view';
import { Skeleton } from '#engine/skeleton/skeleton';
import { TextBase } from '#engine/text/textbase';
import type { FontLetters } from '#engine/text/textlayout';

extensions.add(StageBatcher, StagePipe, pageUploader);

/** Textures per batch: the shader chooses among them for every pixel, and phones are slow with many. */
const TEXTURES = 4;

/** Draws the engine's nodes. In each frame it only looks at nodes that have changed. */
export class Renderer {
  readonly #gl = new WebGLRenderer();
  readonly #world = new Container();
  readonly #atlas = new Atlas();
  readonly #pictures = new Pictures(this.#atlas);
  readonly #glyphs = new Glyphs(this.#atlas);
  readonly #beneath = new Beneath(this.#gl, this.#world);
  #sheets = new WeakMap<Sheet, SheetPictures>();
  /** Whether something visible has changed, and whether something beneath the open popup has. */
  #stale = true;
  #isBeneathStale = true;
  #warm = false;
  #age = 0;

  async start(canvas: HTMLCanvasElement): Promise<void> {
    const adapter = DOMAdapter.get();
    // PixiJS would open a second context just to ask for the shader precision, which is slow: it gets the first one.
    const asked = { getContext: () => this.#gl.gl };
    DOMAdapter.set({ ...adapter, createCanvas: () => asked as never });
    await this.#gl.init({
      canvas,
      background: '#14202c',
      antialias: false,
      powerPreference: 'high-performance',
      skipExtensionImports: true,
    });
    DOMAdapter.set(adapter);
    this.#gl.limits.maxBatchableTextures = TEXTURES;
    // Compiling takes phones a while, so it starts while they still wait for the fonts.
    this.#gl.shader.bind(stageShader(TEXTURES), true);
    // After a lost context all textures are gone.
    canvas.addEventListener('webglcontextrestored', () => this.#remake());
    this.#world.addChild(this.#view(engine.root));
    engine.draw = () => this.draw();
  }

  /** Size of the canvas in pixels. The design's middle stays in the middle of the screen. */
  resize(width: number, height: number): void {
    this.#gl.resize(width, height);
    engine.resize(width, height);
    const scale = width / engine.visible.width;
    this.#world.scale.set(scale);
    this.#world.position.set(width / 2 - (DESIGN.width / 2) * scale, height / 2 + (DESIGN.height / 2) * scale);
    this.#stale = this.#isBeneathStale = true;
  }

  /** Makes pictures and letters anew when the screen shows them at another size. */
  sharpen(): void {
    const resolution = this.#world.scale.x;
    if (resolution === this.#pictures.resolution) return;
    this.#pictures.resolution = this.#glyphs.resolution = resolution;
    this.#remake();
    if (this.#warm) this.warm();
  }

  /** Prepares the pictures that most popups and lists use. */
  warm(): void {
    this.#warm = true;
    void this.#pictures.prepare(drawn.common);
  }

  prepare({ pictures, letters }: Sight): void {
    void this.#pictures.prepare(pictures).then(() => this.#glyphs.prepare(letters));
  }

  /** Draws texts again because fonts are loaded; `known`: the letters that were there before. */
  rewrite(known?: readonly FontLetters[]): void {
    this.#glyphs.there = true;
    if (known) this.#glyphs.forget(known);
    else {
      this.#glyphs.clear();
      this.#sheets = new WeakMap();
    }
    this.#refresh();
  }

  #remake(): void {
    this.#beneath.free();
    this.#pictures.clear();
    this.#glyphs.clear();
    this.#atlas.clear();
    this.#sheets = new WeakMap();
    this.#refresh();
  }

  /** Frees textures of drawings that haven't been shown for a while: phones have little memory for them. */
  #tidy(): void {
    this.#refresh();
    this.#follow();
    const { texture } = this.#gl;
    // Drawings are moved on the graphics chip, so they must be there.
    this.#atlas.flush();
    for (const page of this.#atlas.pages) texture.initSource(page.source);
    const left = this.#atlas.tidy();
    for (const page of this.#atlas.pages) texture.initSource(page.source);
    for (const page of left) page.source.unload();
    this.#refresh();
    this.#follow();
  }

  /** Marks all nodes to be drawn again; those outside the tree follow when they come back. */
  #refresh(): void {
    this.#age++;
    refresh(engine.root, this.#age);
  }

  draw(): void {
    this.#follow();
    if (this.#atlas.isCrowded) this.#tidy();
    this.#atlas.flush();
    // Without a change the screen keeps the last frame.
    if (!this.#stale) return;
    this.#layBeneath();
    this.#stale = this.#isBeneathStale = false;
    this.#gl.render({ container: this.#world });
  }

  #layBeneath(): void {
    const cover = coverNode();
    if (!cover) this.#beneath.free();
    else if (this.#isBeneathStale) this.#beneath.hide();
    else this.#beneath.show(cover);
  }

  #follow(): void {
    const isOpen = coverNode() !== undefined;
    for (let i = 0; i < changed.count; i++) {
      const node = changed.items[i];
      const { changes, view } = node;
      node.changes = 0;
      // The node was hidden and shown again since the last frame: nothing has changed.
      if (changes === Change.shown && view?.visible === node.active) continue;
      // Changes of hidden nodes need no new frame.
      if (node.live || (changes & Change.shown && node.parent?.live)) {
        this.#stale = true;
        if (isOpen && !this.#isBeneathStale) this.#isBeneathStale = isCovered(node);
      }
      if (view) this.#change(node, view, changes);
      else if (changes & Change.shown && node.parent?.view) this.#children(node.parent, node.parent.view);
    }
    changed.clear();
  }

  /** The view of a node, created on first use. */
  #view(node: Node): View {
    if (node.view) {
      if (node.view.age !== this.#age) refresh(node, this.#age);
      return node.view;
    }
    const view = new View(node);
    node.view = view;
    view.age = this.#age;
    node.changes = 0;
    view.follow();
    const outer = this.#pictures.newcomer;
    this.#pictures.newcomer ??= view;
    this.#look(node, view);
    this.#children(node, view);
    this.#pictures.newcomer = outer;
    view.show();
    return view;
  }

  #change(node: Node, view: View, changes: number): void {
    if (changes & Change.place) view.follow();
    const { skeleton, swarm } = view;
    const isKnown = swarm !== undefined || (skeleton !== undefined && isDressed(view, skeleton));
    if (changes & Change.pose && isKnown && !(changes & Change.look)) {
      view.begin();
      if (skeleton) drawSkeleton(view, skeleton);
      if (swarm) this.#drawSwarm(view, node, swarm);
      view.finish();
    } else if (changes & (Change.look | Change.pose)) this.#look(node, view);
    if (changes & Change.children) this.#children(node, view);
    if (changes & Change.shown) view.show();
  }

  #look(node: Node, view: View): void {
    view.begin();
    view.skeleton = view.swarm = undefined;
    let clip: Clip | undefined;
    let drawn = 0;
    for (const component of node.components) {
      if (!component.enabled) continue;
      if (component instanceof Clip) clip = component;
      else if (component instanceof Sprite) drawSprite(view, node, component, this.#pictures);
      else if (component instanceof TextBase) {
        if (this.#glyphs.there) drawText(view, node, component, this.#glyphs);
      } else if (component instanceof Skeleton) {
        dressSkeleton(view, node, component, this.#pictures);
        drawSkeleton(view, component);
        view.skeleton = component;
      } else if (component instanceof Swarm) {
        this.#drawSwarm(view, node, component);
        view.swarm = component;
      } else continue;
      drawn++;
    }
    // A new pose can be drawn alone only if nothing else is drawn on the node.
    if (drawn > 1) view.skeleton = undefined;
    view.finish();
    if (clip || view.mask) cut(view, node, clip, white);
  }

  #drawSwarm(view: View, node: Node, swarm: Swarm): void {
    let pictures = this.#sheets.get(swarm.sheet);
    if (!pictures) {
      pictures = new SheetPictures(swarm.sheet, this.#pictures.resolution);
      this.#sheets.set(swarm.sheet, pictures);
    }
    if (view.sheet !== pictures) {
      view.sheet = pictures;
      view.layers.length = 0;
    }
    pictures.dress(node);
    drawSwarm(view, swarm);
  }

  /** Hidden nodes get their view when they are first shown. */
  #children(node: Node, view: View): void {
    const shown = view.children as View[];
    let at = view.mask ? 1 : 0;
    for (let i = shown.length - 1; i >= at; i--) if (shown[i].owner?.parent !== node) view.removeChildAt(i);
    for (const child of node.children) {
      if (!child.active && !child.view) continue;
      const next = this.#view(child);
      if (shown[at] !== next) view.addChildAt(next, at);
      at++;
    }
  }
}

const white = new Region(Texture.WHITE);

function refresh(node: Node, age: number): void {
  if (node.view) {
    node.view.age = age;
    node.view.layers.length = 0;
  }
  node.mark(Change.look);
  for (const child of node.children) refresh(child, age);
}
