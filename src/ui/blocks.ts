import { editbox } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';

/** The game's colours. Text is dark on paper, and cream on the dark background, called night. */
export const colour = {
  ink: 0x14202c,
  night: 0x17324a,
  teal: 0x3d7f86,
  jade: 0x3fb6a0,
  gold: 0xf0b04a,
  straw: 0xffe29a,
  cream: 0xfff6e2,
  paper: 0xfbf4e3,
  brown: 0x4a3521,
  cinnabar: 0xc8452f,
  green: 0x2c8a4b,
  /** For numbers that went up or down, on dark backgrounds. */
  gain: 0x77f088,
  loss: 0xff7a66,
  /** Text on gold and jade buttons. */
  onGold: 0x5a2a12,
  onJade: 0x0f3b38,
} as const;

/** Stretches a node over the height of any screen, with these distances to the upper and lower edge. */
export const stretched = (top: number, bottom: number): Widget => part(Widget, { to: 'screen', top, bottom });
export const wholeScreen = (): Widget => part(Widget, { to: 'screen', left: 0, right: 0, top: 0, bottom: 0 });

export const darkOutline = { color: colour.ink, width: 3 } as const;
export const thinOutline = { color: colour.ink, width: 2 } as const;

/** The title font; small text is bold instead, because that font's thin lines would vanish. */
const titled = (fontSize: number) => ({ fontSize, ...(fontSize < 30 ? { bold: true } : { family: 'title' as const }) });

interface ButtonOptions extends Place {
  width?: number;
}

function textButton(look: string, letters: number, height: number, fontSize: number, usual: number) {
  return (name: string, text: string | number, options: ButtonOptions = {}, ...children: Node[]): Node => {
    const { width = usual, ...place } = options;
    return sprite(
      name,
      `ui/button/${look}`,
      { ...place, size: [width, height], with: [part(Button), ...[place.with ?? []].flat()] },
      label('text_btn', text, {
        at: [0, 5],
        size: [width - 32, fontSize * 1.3],
        ...titled(fontSize),
        color: letters,
      }),
      ...children,
    );
  };
}

/** For the main action, one per screen. */
export const goldButton = textButton('gold', colour.onGold, 88, 32, 200);
/** For all other actions. */
export const jadeButton = textButton('jade', colour.onJade, 88, 32, 200);
export const smallGoldButton = textButton('small/gold', colour.onGold, 64, 24, 140);
export const smallJadeButton = textButton('small/jade', colour.onJade, 64, 24, 140);

/** Larger ones for the bottom of screens with upgrades; `footButtons` places them. */
export const largeGoldButton = textButton('gold', colour.onGold, 104, 38, 284);
export const largeJadeButton = textButton('jade', colour.onJade, 92, 32, 264);

/** One, two or three buttons side by side, the gold one last or in the middle. */
export function footButtons(name: string, place: Place, ...buttons: Node[]): Node {
  const apart = buttons.length > 2 ? 226 : 320;
  for (const [i, button] of buttons.entries()) button.x = (i - (buttons.length - 1) / 2) * apart;
  return node(name, place, ...buttons);
}

/** Gives a text button another text. */
export function caption(button: Button, text: string | number): void {
  button.node.find('text_btn')!.getComponent(Label)!.text = text;
}

/** Gold for the main action, jade for any other, grey for what can't be done now. */
export function dress({ node }: Button, look: 'gold' | 'jade' | 'grey'): void {
  const ground = node.getComponent(Sprite)!;
  ground.picture = ground.frame!.path.replace(/\w+$/, look);
  if (look !== 'grey')
    node.find('text_btn')!.getComponent(Label)!.color = look === 'gold' ? colour.onGold : colour.onJade;
}

/** A text input. */
export function entryField(name: string, options: Parameters<typeof editbox>[1]): Node {
  return editbox(name, {
    picture: 'ui/input/field',
    fontSize: 26,
    color: colour.brown,
    placeholderColor: 0xa08d72,
    ...options,
  });
}

export function iconButton(name: string, picture: string, place: Place = {}, ...children: Node[]): Node {
  return sprite(name, picture, { ...place, with: [part(Button), ...[place.with ?? []].flat()] }, ...children);
}

/** A door at the side of a screen, 110 high: a picture with its name below. */
export const sideDoor = (name: string, picture: string, text: string | number, place: Place): Node =>
  node(
    name,
    { size: [110, 110], ...place, with: part(Button) },
    sprite('', picture, { at: [0, 14], size: [80, 80] }),
    nightText('', text, { at: [0, -42], fontSize: 23, bold: true }),
  );

type TextOptions = Parameters<typeof label>[2];

/** `size`: diameter. */
export const helpButton = (at: readonly [number, number], size: number): Node =>
  iconButton(
    'btn_help',
    'ui/disc/1',
    { at, size: [size, size] },
    label('', '?', { at: [0, 1], fontSize: 0.56 * size, bold: true }),
  );

export function paperText(name: string, text: string | number, options: TextOptions = {}): Node {
  return label(name, text, { color: colour.brown, ...options });
}

/** Shown instead of an empty list, with a panda above it. */
export function emptyText(
  name: string,
  text: string | number,
  { at: [x, y] = [0, 0], ...options }: TextOptions = {},
): Node {
  const made = paperText(name, text, { at: [x, y - 66], fontSize: 27, ...options });
  made.add(sprite('', 'icon/animal/panda', { at: [0, 104], size: [150, 150] }));
  return made;
}

/** A text on a dark background or over a scene. */
export function nightText(name: string, text: string | number, options: TextOptions = {}): Node {
  return label(name, text, { color: colour.cream, outline: darkOutline, ...options });
}

/** The same in the title font. */
export function heading(name: string, text: string | number, options: TextOptions = {}): Node {
  return nightText(name, text, { ...titled(options?.fontSize ?? 40), ...options });
}

/** The title of a section on paper. */
export function paperTitle(name: string, text: string | number, place: Place = {}): Node {
  const title = paperText(name, text, { size: [210, 42], family: 'title', fontSize: 30 });
  return sprite('', 'ui/title/line', { ...place, size: [440, 36] }, title);
}

/** A word on a coloured tag; `look`: a quality's colour. */
export function tag(
  name: string,
  look: number,
  text: string | number,
  { fontSize = 20, ...place }: Place & { fontSize?: number } = {},
): Node {
  const word = label('text', text, { fontSize, bold: true, color: colour.cream });
  return sprite(name, `ui/tag/${look}`, { size: [64, 32], ...place }, word);
}

/** A stamp on something that is done, like a row of rewards; `letters`: name of its text node. */
export function stamp(name: string, text: string | number, place: Place = {}, letters = ''): Node {
  const words = label(letters, text, { size: [120, 40], fontSize: 29, bold: true, color: colour.cinnabar });
  return sprite(name, 'ui/stamp', { angle: 8, ...place }, words);
}

/** A progress bar, 0 to 1. */
export function bar(
  name: string,
  look: 'jade' | 'gold' | 'red' | 'blue' | 'green' | 'purple',
  place: Place & { width?: number; height?: number } = {},
  ...children: Node[]
): Node {
  const { width = 240, height = 24, ...rest } = place;
  return sprite(
    name,
    'ui/bar/back',
    { ...rest, size: [width, height], with: part(ProgressBar) },
    sprite('bar', `ui/bar/${look}`, { at: [4 - width / 2, 0], anchor: [0, 0.5], size: [width - 8, height - 8] }),
    ...children,
  );
}

/** px; no notch is higher. */
const NOTCH = 160;
/** Continues a bar at the top or bottom, which keeps clear of the notch, to the screen's edge; `y`: where it starts. */
export const barEnd = (end: 'top' | 'bottom', y = 0): Node =>
  sprite('', `ui/bar/${end}/end`, { at: [0, end === 'top' ? y + NOTCH / 2 : y - NOTCH / 2], size: [2600, NOTCH] });

/** A lighter sheet inside a paper popup. */
export function sheet(name: string, size: readonly [number, number], place: Place = {}, ...children: Node[]): Node {
  return sprite(name, 'ui/panel/inner', { ...place, size }, ...children);
}
