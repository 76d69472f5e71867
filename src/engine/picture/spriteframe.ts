import { assetPath, nameOf } from '#engine/asset';

type Slice = readonly [left: number, top: number, right: number, bottom: number];

/** A picture that the game draws itself. */
export interface Drawn {
  readonly width: number;
  readonly height: number;
  readonly slice?: Slice;
  /** The SVG, once all parts of the drawing are loaded. */
  whole(): Promise<string>;
}

/** `of` makes pictures that have no file; `common` lists the paths of those that most screens show. */
export const drawn = {
  of: (_path: string): Drawn | undefined => undefined,
  common: [] as readonly string[],
};

/** A picture to draw: a file, or one drawn from its path. */
export class SpriteFrame {
  constructor(
    readonly path: string,
    public width: number,
    public height: number,
    /** Edges that keep their size when the picture is stretched. */
    readonly slice: Slice | undefined,
    /** Address of a real file, or the drawing. */
    readonly source: { url: string } | Drawn,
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
  return frames.has(key) || files.has(key) || drawn.of(key) !== undefined;
}

/** The picture of a path, at once. An unknown path gives undefined and a warning in the console. */
export function spriteFrame(path: string): SpriteFrame | undefined {
  const key = picturePath(path);
  const known = frames.get(key);
  if (known) return known;
  const url = files.get(key);
  const drawing = drawn.of(key);
  if (!url && !drawing) {
    if (!missed.has(key)) console.warn(`no picture "${path}"`);
    missed.add(key);
    return undefined;
  }
  // A file that replaces a drawn picture gets its size and edges; any other gets its size when it is loaded.
  const { width = 0, height = 0, slice } = drawing ?? {};
  const frame = new SpriteFrame(key, width, height, slice, url ? { url } : drawing!);
  frames.set(key, frame);
  return frame;
}
