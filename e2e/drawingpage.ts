// Runs in the page: builds small scenes and returns the colours that the screen shows.

import { ownPictures } from '#art/picture';
import { engine } from '#engine/engine';
import { Change, type Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import { Cover } from '#engine/picture/cover';
import { Sheet } from '#engine/picture/sheet';
import { Sprite } from '#engine/picture/sprite';
import { addPictureFiles } from '#engine/picture/spriteframe';
import { Swarm } from '#engine/picture/swarm';
import { label, node, part, richtext, sprite } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { TextBase } from '#engine/text/textbase';

const square = `<svg xmlns="http://www.w3.org/2000/svg" width="20" height="20"><path fill="#fff" d="M0 0h20v20H0z"/></svg>`;
addPictureFiles({ white: `data:image/svg+xml,${encodeURIComponent(square)}`, broken: 'data:image/png;base64,AAAA' });

const canvas = document.body.appendChild(document.createElement('canvas'));
const renderer = new Renderer();
await renderer.start(canvas);
renderer.resize(72, 128);
renderer.sharpen();
renderer.rewrite();

const RED = 0xff0000;
const GREEN = 0x00ff00;
const BLUE = 0x0000ff;

const box = (color: number, x: number, y: number, size: number, ...children: Node[]) =>
  sprite('box', 'white', { at: [x, y], size: [size, size], color }, ...children);

/** The colour at a point of the scene, measured from the middle of the screen. Something has to change, or nothing is drawn. */
function at(x: number, y: number, changing = engine.root): string {
  changing.mark(Change.look);
  engine.frame(0);
  const gl = canvas.getContext('webgl2')!;
  const pixel = new Uint8Array(4);
  gl.readPixels(36 + x / 10, 64 + y / 10, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  return [...pixel.slice(0, 3)].map((value) => (value > 200 ? 'f' : value > 90 ? '8' : '0')).join('');
}

function show(...children: Node[]): void {
  engine.run(node('scene', { at: [360, 640] }, ...children));
}

/** Waits until pictures are decoded. */
async function shown(): Promise<void> {
  while (at(0, 0) === '000') await new Promise((done) => setTimeout(done, 20));
}

show(box(GREEN, 0, 0, 100));
await shown();

export function order() {
  const [red, green] = [box(RED, 0, 0, 200), box(GREEN, 50, 50, 200)];
  show(red, green);
  const colours = [at(0, 0), at(-90, -90), at(140, 140)];
  red.siblingIndex = 1;
  colours.push(at(0, 0));
  red.active = false;
  colours.push(at(0, 0));
  red.active = true;
  green.add(red);
  green.opacity = 128;
  colours.push(at(50, 50));
  green.destroy();
  colours.push(at(0, 0));
  return colours;
}

export function turning() {
  const arm = box(BLUE, 200, 0, 60);
  const joint = node('joint', { angle: 90 }, arm);
  show(joint);
  const colours = [at(0, 200), at(200, 0)];
  joint.scaleX = -1;
  colours.push(at(0, -200));
  return colours;
}

export function clips() {
  const clip = part(Clip);
  const window = node('window', { size: [100, 100], with: clip }, box(RED, 0, 0, 300));
  show(window);
  const colours = [at(0, 0), at(100, 0)];
  clip.inverted = true;
  colours.push(at(0, 0), at(100, 0));
  clip.enabled = false;
  colours.push(at(0, 0));
  return colours;
}

export function hidden() {
  const green = box(GREEN, 0, 0, 100);
  green.active = false;
  const holder = node('holder', {}, green, box(RED, 0, 0, 40));
  show(holder);
  const colours = [at(0, 0), at(40, 0)];
  green.active = true;
  colours.push(at(0, 0), at(40, 0));
  // Switched twice in one frame, it looks as before.
  green.active = false;
  green.active = true;
  colours.push(at(40, 0));
  green.active = false;
  at(0, 0);
  green.active = true;
  green.active = false;
  return [...colours, at(40, 0)];
}

/** While only the popup changes, one picture stands for all that lies beneath it. */
export function beneath() {
  const below = box(RED, 0, 0, 200);
  const popup = node('popup', { with: part(Cover) }, box(BLUE, 50, 50, 100));
  show(node('view', {}, below), node('popups', {}, popup), box(GREEN, -50, -50, 60));
  const look = () => [at(-50, 50, popup), at(50, 50, popup), at(-50, -50, popup), `${below.view!.parent!.visible}`];
  look();
  const colours = look();
  below.getComponent(Sprite)!.color = GREEN;
  colours.push(at(-90, 0, popup), ...look());
  popup.active = false;
  return [...colours, ...look()];
}

export function effects() {
  const thing = box(RED, 0, 0, 100);
  show(thing);
  return (['flash', 'far'] as const).map((effect) => {
    thing.getComponent(Sprite)!.effect = effect;
    return at(0, 0);
  });
}

/** The paper's picture isn't decoded yet: the popup stays hidden until then. */
export async function firstSight() {
  const paper = sprite('paper', 'ui/card/3', { at: [100, 0], size: [100, 100], effect: 'flash' });
  show(node('popup', {}, paper, box(GREEN, 0, 0, 40)));
  const colours = [at(0, 0)];
  await shown();
  colours.push(at(0, 0), at(100, 0));
  return colours;
}

/** Drawings that are asked for together keep their own gradients. */
export async function siblings() {
  show(sprite('one', 'ui/button/grey', { at: [0, 0] }), sprite('other', 'ui/button/jade', { at: [0, 200] }));
  await shown();
  return [at(0, 0), at(0, 200)];
}

/** Some browsers freeze over a very high image, so pictures that are requested together come in several. */
export async function lengths() {
  const { decode } = HTMLImageElement.prototype;
  const heights: number[] = [];
  HTMLImageElement.prototype.decode = function () {
    heights.push(Number(/ height="(\d+)"/.exec(decodeURIComponent(this.src))![1]));
    return decode.call(this);
  };
  show(...['grass', 'sand', 'snow', 'stone', 'ember'].map((kind) => sprite(kind, `ui/tile/${kind}`)));
  await shown();
  HTMLImageElement.prototype.decode = decode;
  // A busy machine makes even more of them.
  return [heights.length > 1 ? 'several' : 'one', Math.max(...heights) < 2000 ? 'short' : 'long'];
}

/** A shrunk text uses the letters of its full size at every width; an outline may have any width. */
export function letters() {
  const pen = CanvasRenderingContext2D.prototype;
  const { fillText } = pen;
  let drawn = 0;
  pen.fillText = function (...parameters) {
    drawn++;
    fillText.apply(this, parameters);
  };
  const text = label('text', 'abc', { size: [30, 40], fontSize: 30 });
  const seen: string[] = [];
  show(text);
  for (const width of [30, 20]) {
    text.width = width;
    text.getComponent(TextBase)!.refresh();
    drawn = 0;
    at(0, 0);
    seen.push(`drawn ${drawn}`);
  }
  // The rest of the font is loaded: until now the "c" came from another font.
  renderer.rewrite([{ family: 'Tornwake Text', weight: '400', letters: 'ab' }]);
  drawn = 0;
  at(0, 0);
  seen.push(`drawn ${drawn}`);
  pen.fillText = fillText;
  show(richtext('text', '<outline color=#ff0000 width=999999>●</outline>', { fontSize: 100, color: RED }));
  return [...seen, at(0, 0)];
}

/** Many drawings are shown one after another: visible ones stay as they are, the textures of the others are freed. */
export function crowded() {
  const { prototype } = WebGL2RenderingContext;
  const { deleteTexture } = prototype;
  let gone = 0;
  prototype.deleteTexture = function (texture) {
    gone++;
    deleteTexture.call(this, texture);
  };
  const letter = label('letter', '█', { at: [0, 200], fontSize: 200, color: GREEN });
  const away = label('away', '█', { at: [0, -200], fontSize: 200, color: BLUE });
  show(box(RED, 0, 0, 100), letter, away);
  const colours = [at(0, 0), at(0, 200)];
  away.remove();
  const newcomers = new Set<string>();
  for (let i = 0; i < 32; i++) {
    // Letters that every machine has, each time of another size.
    const large = engine.scene!.add(label('large', 'ABCDEFGH', { at: [9e5, 0], fontSize: 8000 + 10 * i }));
    const small = engine.scene!.add(label('small', '█', { at: [200, 0], fontSize: 100 + i, color: BLUE }));
    newcomers.add(at(200, 0));
    large.destroy();
    small.destroy();
  }
  engine.scene!.add(away);
  colours.push(at(0, 0), at(0, 200), at(0, -200), ...newcomers, gone ? 'given back' : 'kept');
  prototype.deleteTexture = deleteTexture;
  return colours;
}

/** A picture that can't be decoded is named, and what lies around it shows. */
export async function broken() {
  const { error } = console;
  const said: string[] = [];
  console.error = (text: string) => said.push(text);
  const drawing = (svg: string) => ({ width: 100, height: 100, draw: () => svg });
  const { torn, green } = ownPictures('tests', {
    torn: drawing('<g>'),
    green: drawing('<path fill="#0f0" d="M0 0h100v100H0z"/>'),
  });
  show(sprite('file', 'broken', { size: [100, 100] }), sprite('torn', torn), sprite('green', green));
  await shown();
  while (said.length < 2) await new Promise((done) => setTimeout(done, 20));
  console.error = error;
  return [at(0, 0), ...said.sort()];
}

/** The phone is turned and turned back, while two swarms of one sheet don't change. */
export async function turnedPhone() {
  const sheet = new Sheet();
  const square = (color: number, x: number) => {
    const made = node('swarm', { with: part(Swarm, { sheet }) });
    made.getComponent(Swarm)!.put(sheet.picture('white'), x, 0, 5, 5, 0, color);
    return made;
  };
  show(square(RED, 0), square(GREEN, 150));
  await shown();
  const colours = [at(0, 0), at(150, 0)];
  for (const [width, height] of [
    [128, 72],
    [72, 128],
  ]) {
    renderer.resize(width, height);
    renderer.sharpen();
  }
  await shown();
  return [...colours, at(0, 0), at(150, 0)];
}

/** The screen's size changes again before its pictures are decoded: those that nobody will see are not drawn. */
export async function hastyTurn() {
  const green = box(GREEN, 0, 0, 100);
  show(green);
  const { prototype } = CanvasRenderingContext2D;
  const { getImageData } = prototype;
  const first = new Promise<string>((made) => {
    prototype.getImageData = function (...place: Parameters<typeof getImageData>) {
      made(`${place[2]} px`);
      return getImageData.apply(this, place);
    };
  });
  for (const [height, size] of [
    [1280, 100],
    [128, 10],
  ]) {
    green.setSize(size, size);
    renderer.resize((height / 16) * 9, height);
    renderer.sharpen();
    engine.frame(0);
  }
  const seen = await first;
  prototype.getImageData = getImageData;
  return [seen];
}

export async function lostChip() {
  show(box(GREEN, 0, 0, 100));
  const colours = [at(0, 0)];
  const chip = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  chip.loseContext();
  await new Promise((done) => setTimeout(done, 50));
  chip.restoreContext();
  await new Promise((done) => canvas.addEventListener('webglcontextrestored', done, { once: true }));
  await shown();
  colours.push(at(0, 0));
  return colours;
}
