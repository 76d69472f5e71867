import { drawPicture } from '#engine/art/picture';
import { assetPath, nameOf } from '#engine/asset';

/** A picture to draw: a file, or one drawn from its path. */
export class SpriteFrame {
  constructor(
    readonly path: string,
    public width: number,
    public height: number,
    /** Edges that keep their size when the picture is stretched: left, top, right, bottom. */
    readonly slice: readonly [number, number, number, number] | undefined,
    /** Address of a real file, or the text of an SVG. */
    readonly source: { url: string } | { svg: string },
  ) {}

  get name(): string {
    return nameOf(this.path);
  }
}

const files = new Map<string, string>();
const frames = new Map<string, SpriteFrame>();

/** "ui/a.png", "ui/a/spriteFrame" and "ui/a" name the same picture. */
export function picturePath(path: string): string {
  return path.replace(/\/spriteFrame$/, '').replace(/\.png$/i, '');
}

const missed = new Set<string>();

/** Real picture files, as `import.meta.glob` lists their addresses; they win over drawn ones. */
export function addPictureFiles(list: Record<string, string>): void {
  for (const file in list) files.set(assetPath(file), list[file]);
}

export function hasPicture(path: string): boolean {
  const key = picturePath(path);
  return frames.has(key) || files.has(key) || drawPicture(key) !== undefined;
}

/** The picture of a path, ready in the same call. One that no file and no rule knows leaves a line in the log. */
export function spriteFrame(path: string): SpriteFrame | undefined {
  const key = picturePath(path);
  const known = frames.get(key);
  if (known) return known;
  const url = files.get(key);
  const drawn = drawPicture(key);
  if (!url && !drawn) {
    if (!missed.has(key)) console.warn(`no picture "${path}"`);
    missed.add(key);
    return undefined;
  }
  // A file takes the place of the drawn picture, its size and edges too; alone it has its own once it is there.
  const { width = 0, height = 0, slice } = drawn ?? {};
  const frame = new SpriteFrame(key, width, height, slice, url ? { url } : drawn!);
  frames.set(key, frame);
  return frame;
}
