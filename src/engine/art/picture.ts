import { bars } from './bars';
import { buttons } from './buttons';
import { cards } from './cards';
import { effects } from './effects';
import { framePicture } from './frames';
import { bustDrawing, faceDrawing, heroDrawing } from './heroes';
import { iconDrawing } from './icon';
import { lottery } from './lottery';
import { marks, plateDrawing } from './marks';
import { mountain } from './mountain';
import type { Drawing } from './paint';
import { panels } from './panels';
import { places } from './places';
import { podium } from './podium';
import { relicDrawing } from './relics';
import { rewards } from './rewards';
import { rim } from './rim';
import { bannerDrawing, scenes } from './scenes';
import { slots } from './slots';
import { tower } from './tower';
import { weaponDrawing } from './weapons';
import { wheel } from './wheel';

export interface Picture {
  readonly width: number;
  readonly height: number;
  /** The whole drawing as SVG, made when it is read. */
  readonly svg: string;
  /** Left, top, right and bottom edges that keep their size when the picture is stretched. */
  readonly slice?: [left: number, top: number, right: number, bottom: number];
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
  ...mountain,
  ...rewards,
  ...wheel,
  ...lottery,
  ...tower,
  ...podium,
};

export type PicturePath = keyof typeof drawings;

/** Every picture of the interface. */
export const picturePaths = Object.keys(drawings) as PicturePath[];

const known = new Map<string, Picture | undefined>();

/** The picture that belongs to a path, or undefined when no rule knows it. */
export function drawPicture(path: string): Picture | undefined {
  if (!known.has(path)) known.set(path, find(path.replace(/\/spriteFrame$/, '').replace(/\.png$/, '')));
  return known.get(path);
}

function find(path: string): Picture | undefined {
  const frame = framePicture(path);
  if (frame) return drawPicture(frame);
  const isRim = path.startsWith('rim/');
  const drawing = drawingOf(isRim ? path.slice(4) : path);
  return drawing && new DrawnPicture(isRim ? rim(drawing) : drawing);
}

type Rule = (path: string) => Drawing | undefined;

const rules: Rule[] = [
  (path) => drawings[path as PicturePath],
  heroDrawing,
  faceDrawing,
  bustDrawing,
  bannerDrawing,
  weaponDrawing,
  plateDrawing,
  relicDrawing,
  iconDrawing,
];

/** For kits that arrive later. */
export const addPictures = (rule: Rule) => rules.unshift(rule);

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
}
