import { type Drawn, drawn } from '#engine/picture/spriteframe';
import { bars } from './bars';
import { buttons } from './buttons';
import { cards } from './cards';
import { effects } from './effects';
import { framePicture } from './frames';
import { bustDrawing, faceDrawing, heroDrawing } from './heroes';
import { iconDrawing } from './icon';
import { snoutDrawing } from './living/snout';
import { marks, plateDrawing } from './marks';
import { whole } from './outlines';
import type { Drawing } from './paint';
import { panels } from './panels';
import { places } from './places';
import { podium } from './podium';
import { ranks } from './ranks';
import { relicDrawing } from './relics';
import { rewards } from './rewards';
import { rim } from './rim';
import { bannerDrawing, scenes } from './scenes';
import { slots } from './slots';
import { weaponDrawing } from './weapons';

export interface Picture extends Drawn {
  /** The whole drawing as SVG, made when it is read. */
  readonly svg: string;
}

const drawings = {
  ...slots,
  ...buttons,
  ...panels,
  ...bars,
  ...marks,
  ...scenes,
  ...effects,
  ...cards,
  ...places,
  ...rewards,
  ...podium,
  ...ranks,
};

export type PicturePath = keyof typeof drawings;

/** Every picture of the interface. */
export const picturePaths = Object.keys(drawings) as PicturePath[];

/** Pictures of popups and lists, without the large ones that fill screens and cards. */
const COMMON = /^ui\/(?!scene|tile|card|front|banner|logo)/;

const known = new Map<string, Picture>();

/** The picture that belongs to a path, or undefined when no rule knows it. */
export function drawPicture(path: string): Picture | undefined {
  const picture = known.get(path) ?? find(path.replace(/\/spriteFrame$/, '').replace(/\.png$/, ''));
  if (picture) known.set(path, picture);
  return picture;
}

drawn.of = drawPicture;
drawn.common = picturePaths.filter((path) => COMMON.test(path));

function find(path: string): Picture | undefined {
  const frame = framePicture(path);
  if (frame) return drawPicture(frame);
  const isRim = path.startsWith('rim/');
  const drawing = drawingOf(isRim ? path.slice(4) : path);
  return drawing && new DrawnPicture(isRim ? rim(drawing) : drawing);
}

type Rule = (path: string) => Drawing | undefined;

const owned = new Map<string, Record<string, Drawing | undefined>>();

const rules: Rule[] = [
  (path) => drawings[path as PicturePath],
  (path) => owned.get(path.slice(0, path.indexOf('/')))?.[path.slice(path.indexOf('/') + 1)],
  heroDrawing,
  faceDrawing,
  snoutDrawing,
  bustDrawing,
  bannerDrawing,
  weaponDrawing,
  plateDrawing,
  relicDrawing,
  iconDrawing,
];

/** Adds the drawings of a module that is loaded later. */
export const addPictures = (rule: Rule) => rules.unshift(rule);

/**
 * Registers the pictures that only one feature has, in its `pictures.ts`:
 * `export const pictures = ownPictures('wheel', { disc })`. Then `pictures.disc` is the path "wheel/disc".
 */
export function ownPictures<Name extends string>(
  folder: string,
  drawings: Record<Name, Drawing>,
): Record<Name, string> {
  if (owned.has(folder)) throw new Error(`two features call their pictures "${folder}"`);
  owned.set(folder, drawings);
  const paths = Object.keys(drawings).map((name) => [name, `${folder}/${name}`]);
  return Object.fromEntries(paths);
}

function drawingOf(path: string): Drawing | undefined {
  for (const rule of rules) {
    const drawing = rule(path);
    if (drawing) return drawing;
  }
}

class DrawnPicture implements Picture {
  constructor(private readonly drawing: Drawing) {}

  get width() {
    return this.drawing.width;
  }

  get height() {
    return this.drawing.height;
  }

  get slice() {
    return this.drawing.slice;
  }

  get svg() {
    const { width, height } = this;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${this.drawing.draw()}</svg>`;
  }

  whole() {
    return whole(() => this.svg);
  }
}
